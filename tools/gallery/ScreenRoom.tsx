import * as items from "../../src/content/items/ids";
import { woodcuttingSkill } from "../../src/content/progression/ids";
import { woodcuttingSpots } from "../../src/content/skills/spots";
import type { GatheringPlace } from "../../src/player/activity/activeSpot";
import { formatXpRate } from "../../src/rules/skills/xpRates";
import { PageHeader } from "../../src/ui/bars/PageHeader";
import { CategoryTab } from "../../src/ui/buttons/CategoryTab";
import { ItemCountChip } from "../../src/ui/pictures/ItemCountChip";
import { ActivityControlBar } from "../../src/views/skills/ActivityControlBar";
import { BirdFlight } from "../../src/views/skills/BirdFlight";
import { SkillPageFoot } from "../../src/views/skills/SkillPage";
import { SpotBanner } from "../../src/views/skills/SpotBanner";
import { nowhere } from "./Exhibit";

const colour = "#338855";

/** How the views of a skill's screen fit together above the navigation. */
export function ScreenRoom() {
  const spot = woodcuttingSpots[0] as GatheringPlace;
  return (
    <div className="screen">
      <PageHeader title="Woodcutting" colour={colour} onHelp={nowhere} />
      <SpotBanner name={spot.name} picture={spot.imageKey}>
        <BirdFlight colours={{ black: 1 }} />
      </SpotBanner>
      <SkillPageFoot
        skill={woodcuttingSkill}
        rateText={formatXpRate(spot)}
        work={{ name: spot.name, brings: [items.hemlockLogs] }}
        unlock={{ item: items.ironAxe, level: 15 }}
        tab={<CategoryTab picture="azurite_axe.png" label="Axe" colour={colour} onTap={nowhere} />}
        recipe={<ItemCountChip item={items.hemlockLogs} count={1240} tileColour={colour} upright />}
        buttons={
          <ActivityControlBar
            colour={colour}
            running
            startLabel="Start woodcutting"
            stopLabel="Stop woodcutting"
            chooserLabel="Switch woodcutting spots"
            fixedHeight={false}
            noLeftInset
            onStart={nowhere}
            onChoose={nowhere}
          />
        }
      />
    </div>
  );
}
