import { skillForId } from "../../progression/skills";
import { EquipmentChooser } from "../../ui/EquipmentChooser";
import { SpotChooser } from "../../ui/SpotChooser";
import { SwitcherSetting } from "../../ui/SwitcherSetting";
import { useGame } from "../../ui/useGame";
import {
  closeChoosers,
  getShowsSwitcherSetting,
  getSlotWithOpenChooser,
  getSpotWithOpenChooser,
} from "../openChooser";
import { spotOfChooser } from "../pressSwitcher";
import { selectSpot, shownSpot } from "../shownSpots";
import type { GatheringPage } from "../types";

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
