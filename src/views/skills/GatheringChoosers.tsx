import type { RefObject } from "react";
import type { GatheringPage } from "../../content/skills/types";
import {
  closeChoosers,
  getShowsSwitcherSetting,
  getSlotWithOpenChooser,
  getSpotWithOpenChooser,
} from "../../player/activity/openChooser";
import { skillForId } from "../../player/levels/skills";
import { spotOfChooser } from "../../rules/skills/page/pressSwitcher";
import { selectSpot, shownSpot } from "../../rules/skills/page/shownSpots";
import { EquipmentChooser } from "../../ui/overlays/EquipmentChooser";
import { useGame } from "../../ui/useGame";
import { SpotChooser } from "./SpotChooser";
import { SwitcherSetting } from "./SwitcherSetting";

interface GatheringChoosersProps {
  readonly page: GatheringPage;
  readonly above: RefObject<HTMLElement | null>;
}

/** The menus that can lie over a page: of its spots, of what their button does, and of tools. */
export function GatheringChoosers({ page, above }: GatheringChoosersProps) {
  const isSpotChooserOpen = useGame(() => getSpotWithOpenChooser() === spotOfChooser(page));
  const isToolChooserOpen = useGame(() => getSlotWithOpenChooser() === page.tool.slot);
  const showsSetting = useGame(getShowsSwitcherSetting);
  const shown = useGame(() => shownSpot(page).id);
  return (
    <>
      {isToolChooserOpen && (
        <EquipmentChooser
          slot={page.tool.slot}
          colour={skillForId(page.skill)?.colour ?? ""}
          above={above}
          onEquipped={closeChoosers}
          onClose={closeChoosers}
        />
      )}
      {isSpotChooserOpen && showsSetting && (
        <SwitcherSetting skill={page.skill} above={above} onClose={closeChoosers} />
      )}
      {isSpotChooserOpen && !showsSetting && (
        <SpotChooser
          spots={page.spots}
          selected={shown}
          columns={page.chooserColumns}
          above={above}
          onChoose={(spot) => selectSpot(page, spot)}
          onClose={closeChoosers}
        />
      )}
    </>
  );
}
