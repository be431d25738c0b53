import * as items from "../../src/items/data/ids";
import { nonCombatSkills } from "../../src/progression/data/skills";
import { ItemCountChip } from "../../src/ui/ItemCountChip";
import { LockableImage } from "../../src/ui/LockableImage";
import { Picture } from "../../src/ui/Picture";
import { Exhibit } from "./Exhibit";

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
