import * as items from "../../src/items/data/ids";
import { enchantedItemId } from "../../src/items/itemMatches";
import { type ItemCardOptions, openItemCard } from "../../src/items/openItemCard";
import { OpenedItemCard } from "../../src/items/views/ItemDetailsCard";
import * as progression from "../../src/progression/data/ids";
import { getOpenCards } from "../../src/shell/pages";
import { IconTextButton } from "../../src/ui/IconTextButton";
import { useGame } from "../../src/ui/useGame";
import { Exhibit } from "./Exhibit";

const full = { showSources: true, showRequiredLevel: true, offerGoToLocation: true };

/** One of each kind of item, as different screens open its card. */
const cards: Readonly<Record<string, readonly [item: number, ItemCardOptions?]>> = {
  Resource: [items.ironOre, full],
  Find: [items.ancientCoin, { showInventoryCount: true }],
  Sword: [enchantedItemId(items.enchantWeaponProspectorsPerception, items.ceremonialSword)],
  Armour: [items.mirroredMask],
  Ring: [items.lunarRing],
  Tool: [items.dreamAxe],
  Lantern: [items.royalLantern, { showInventoryCount: true }],
  Burner: [items.arborbiter],
  Potion: [items.attackPotion],
  Writ: [items.writOfFishing],
  Enchantment: [items.enchantHelmCriticalHitI, full],
  Recipe: [items.prospectorsPerceptionRecipeItem],
  Broken: [items.ornateLockboxLocked],
  Building: [items.cedarDock],
  Event: [items.teaTime],
  Knowledge: [items.shadowBrokerKnowledge],
  Chest: [items.royalChest],
  Pet: [progression.petJane],
};

export function CardsRoom() {
  const open = useGame(getOpenCards);
  return (
    <>
      <Exhibit title="ItemDetailsCard">
        {Object.entries(cards).map(([name, [item, options]]) => (
          <IconTextButton key={name} text={name} onTap={() => openItemCard(item, options)} />
        ))}
      </Exhibit>
      {open.map(({ subject = -1 }) => (
        <OpenedItemCard key={subject} subject={subject} />
      ))}
    </>
  );
}
