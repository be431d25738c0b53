import { musicTrackBearSong } from "../../src/audio/data/ids";
import { openScreenHelp } from "../../src/help/openScreenHelp";
import { helpCards } from "../../src/help/views/helpCards";
import { silverBar } from "../../src/items/data/ids";
import { openCard } from "../../src/state/pages";
import type { AppState } from "../../src/state/types";
import { IconTextButton } from "../../src/ui/buttons/IconTextButton";
import { OpenCards } from "./CardsRoom";
import { Exhibit } from "./Exhibit";

const pages: readonly AppState[] = ["combat", "trading", "bear_game", "carpentry"];
const { ScreenHelpOverlay, AudioTrackUnlockedNotice, ItemNoteOverlay, ...helps } = helpCards;

export function HelpsRoom() {
  return (
    <>
      <Exhibit title={ScreenHelpOverlay.name}>
        {pages.map((page) => (
          <IconTextButton key={page} text={page} onTap={() => openScreenHelp(page)} />
        ))}
      </Exhibit>
      <Exhibit title="Helps">
        {(Object.keys(helps) as (keyof typeof helps)[]).map((name) => (
          <IconTextButton key={name} text={name} onTap={() => openCard(name)} />
        ))}
        <IconTextButton
          text="AudioTrackUnlockedNotice"
          onTap={() => openCard("AudioTrackUnlockedNotice", musicTrackBearSong)}
        />
        <IconTextButton text="ItemNoteOverlay" onTap={() => openCard("ItemNoteOverlay", silverBar)} />
      </Exhibit>
      <OpenCards />
    </>
  );
}
