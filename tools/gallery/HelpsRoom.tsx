import { OpenCards } from "../../src/app/Cards";
import { musicTrackBearSong } from "../../src/content/audio/ids";
import type { PageWithHelp } from "../../src/content/help/destinationHelp";
import { silverBar } from "../../src/content/items/ids";
import { type FirstHelpName, firstHelps } from "../../src/rules/help/firstHelps";
import { openScreenHelp } from "../../src/rules/help/openScreenHelp";
import type { PlainCardName } from "../../src/state/pages/cards";
import { openCard } from "../../src/state/pages/pages";
import { IconTextButton } from "../../src/ui/buttons/IconTextButton";
import { Exhibit } from "./Exhibit";

const pages: readonly PageWithHelp[] = ["combat", "trading", "bear_game", "carpentry"];
const helps: readonly PlainCardName[] = [
  ...(Object.keys(firstHelps) as FirstHelpName[]),
  "CombatStatsOverlay",
  "CriticalStrikesCard",
  "DiscoveriesScreen",
  "EchoUnlockedNotice",
  "GoldItemsNotice",
  "HelpScreensMenu",
  "RegionComparisonOverlay",
  "StatsScreenHelpOverlay",
  "SwitcherButtonHelpOverlay",
  "TomesCard",
];

export function HelpsRoom() {
  return (
    <>
      <Exhibit title="ScreenHelpOverlay">
        {pages.map((page) => (
          <IconTextButton key={page} text={page} onTap={() => openScreenHelp(page)} />
        ))}
      </Exhibit>
      <Exhibit title="Helps">
        {helps.map((name) => (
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
