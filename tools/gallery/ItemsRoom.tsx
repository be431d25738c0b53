import { enchantedItemId } from "../../src/catalogue/itemMatches";
import * as items from "../../src/content/items/ids";
import type { ItemAmount } from "../../src/content/items/types";
import { miningSkill } from "../../src/content/progression/ids";
import { nonCombatSkills } from "../../src/content/progression/skills";
import { ItemCountChip } from "../../src/ui/pictures/ItemCountChip";
import { LockableImage } from "../../src/ui/pictures/LockableImage";
import { Picture } from "../../src/ui/pictures/Picture";
import { InventoryItemTile } from "../../src/views/inventory/bags/InventoryItemTile";
import { QuestTaskLine } from "../../src/views/town/quests/QuestTaskLine";
import { Exhibit, nowhere } from "./Exhibit";

const tiles: readonly ItemAmount[] = [
  [items.copperOre, 700],
  [items.goldBar, 12_345],
  [items.azuriteOre, 0],
  [enchantedItemId(items.enchantHelmHealthI, items.goldHelm), 1],
  [items.hasteTea, 2],
];

export function ItemsRoom() {
  return (
    <>
      <Exhibit title="ItemCountChip: plain, cost, locked, glowing, shortened">
        <ItemCountChip item={items.copperBar} count={700} />
        <ItemCountChip item={items.copperBar} count={3} prefix="-" />
        <ItemCountChip item={items.klyniteBar} count={0} locked />
        <ItemCountChip item={items.goldBar} count={12} levelGlow />
        <ItemCountChip item={items.goldBar} count={1_234_567} abbreviateCount />
        <ItemCountChip item={items.goldBar} count={1234} compactLowCount />
      </Exhibit>
      <Exhibit title="ItemCountChip in each skill's colour">
        {nonCombatSkills.map(({ id, colour }) => (
          <ItemCountChip key={id} item={items.ironBar} count={42} tileColour={colour} />
        ))}
      </Exhibit>
      <Exhibit title="InventoryItemTile: plain, chosen, empty, enchanted, running and bookmarked">
        {tiles.map((stack, index) => (
          <InventoryItemTile
            key={stack[0]}
            stack={stack}
            size="calc(9 * var(--h))"
            selected={index === 1 || undefined}
            onTap={nowhere}
            onLongPress={nowhere}
          />
        ))}
      </Exhibit>
      <Exhibit title="QuestTaskLine" wide>
        <div style={{ padding: "0 calc(3 * var(--w))" }}>
          <QuestTaskLine task={{ sign: miningSkill, text: "Mine copper ore" }} />
          <QuestTaskLine
            task={{ sign: "equipment", text: "Equip a weapon and some food on the equipment tab" }}
          />
        </div>
      </Exhibit>
      <Exhibit title="LockableImage: open and locked">
        {[false, true].map((locked) => (
          <LockableImage key={String(locked)} locked={locked}>
            <Picture name="gold_bar.png" label="Gold Bar" className="sample" />
          </LockableImage>
        ))}
      </Exhibit>
    </>
  );
}
