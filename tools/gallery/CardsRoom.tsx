import { OpenCards } from "../../src/app/Cards";
import { enchantedItemId } from "../../src/catalogue/itemMatches";
import * as items from "../../src/content/items/ids";
import type { ItemId } from "../../src/content/items/types";
import * as progression from "../../src/content/progression/ids";
import type { ItemCardOptions } from "../../src/state/pages/cards";
import { openItemCard } from "../../src/state/pages/openItemCard";
import { openCard } from "../../src/state/pages/pages";
import { IconTextButton } from "../../src/ui/buttons/IconTextButton";
import { Exhibit } from "./Exhibit";

const full = { showSources: true, showRequiredLevel: true, offerGoToLocation: true };

/** One of each kind of item, as different screens open its card. */
const cards: Readonly<Record<string, readonly [item: ItemId, ItemCardOptions?]>> = {
  Resource: [items.ironOre, full],
  Find: [items.ancientCoin, { showInventoryCount: true }],
  Sword: [enchantedItemId(items.enchantWeaponProspectorsPerception, items.ceremonialSword)],
  Armour: [items.mirroredMask],
  Ring: [items.lunarRing],
  Tool: [items.dreamAxe],
  Lantern: [items.royalLantern, { showInventoryCount: true }],
  Burner: [items.arborbiter],
  Potion: [items.attackPotion],
  Running: [items.hasteTea, { showInventoryCount: true }],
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
  return (
    <>
      <Exhibit title="ItemDetailsCard, LetterOverlay">
        {Object.entries(cards).map(([name, [item, options]]) => (
          <IconTextButton key={name} text={name} onTap={() => openItemCard(item, options)} />
        ))}
        <IconTextButton text="Letter" onTap={() => openCard("LetterOverlay", items.goldenLetter)} />
      </Exhibit>
      <OpenCards />
    </>
  );
}
