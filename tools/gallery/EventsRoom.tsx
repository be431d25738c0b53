import { seasonSpring, seasonSummer } from "../../src/content/events/ids";
import { SeasonalEventMenu } from "../../src/views/events/SeasonalEventMenu";
import { Exhibit, nowhere } from "./Exhibit";

/** The menu in the colours of the events that the game's winter doesn't show, as high as on a page. */
export function EventsRoom() {
  return (
    <Exhibit title="SeasonalEventMenu" wide>
      {([seasonSpring, seasonSummer] as const).map((season) => (
        <div key={season} style={{ height: "calc(91 * var(--h))" }}>
          <SeasonalEventMenu season={season} start={nowhere} />
        </div>
      ))}
    </Exhibit>
  );
}
