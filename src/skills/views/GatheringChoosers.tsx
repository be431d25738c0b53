import {
  closeChoosers,
  getShowsSwitcherSetting,
  getSlotWithOpenChooser,
  getSpotWithOpenChooser,
} from "../../player/activity/openChooser";
import { skillForId } from "../../player/levels/skills";
import { EquipmentChooser } from "../../ui/overlays/EquipmentChooser";
import { useGame } from "../../ui/useGame";
import { spotOfChooser } from "../page/pressSwitcher";
import { selectSpot, shownSpot } from "../page/shownSpots";
import type { GatheringPage } from "../types";
import { SpotChooser } from "./SpotChooser";
import { SwitcherSetting } from "./SwitcherSetting";

/** The menus that can lie over a page: of its spots, of what their button does, and of tools. */
export function GatheringChoosers({ page }: { readonly page: GatheringPage }) {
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
          onEquipped={closeChoosers}
          onClose={closeChoosers}
        />
      )}
      {isSpotChooserOpen && showsSetting && <SwitcherSetting skill={page.skill} onClose={closeChoosers} />}
      {isSpotChooserOpen && !showsSetting && (
        <SpotChooser
          spots={page.spots}
          selected={shown}
          columns={page.chooserColumns}
          onChoose={(spot) => selectSpot(page, spot)}
          onClose={closeChoosers}
        />
      )}
    </>
  );
}
