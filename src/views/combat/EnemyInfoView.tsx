import { type CSSProperties, useState } from "react";
import { enemyById } from "../../catalogue/enemies";
import { itemForId } from "../../catalogue/itemLookup";
import { nameOfItem } from "../../catalogue/itemNames";
import type { EnemyId } from "../../content/combat/types";
import { seaweed } from "../../content/items/ids";
import { woodlandArtItems } from "../../content/items/itemSets";
import type { ItemId } from "../../content/items/types";
import { itemLevelColour } from "../../player/knowledge/itemLevelColours";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import {
  combatInsight,
  enemyDropRarity,
  hasOtherEnemies,
  journalItems,
  listedDrops,
  stepEnemy,
} from "../../rules/combat/enemyInfo";
import { closeCard } from "../../state/pages/pages";
import { fractionAsPercentText, percentText } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { CaptionedImage } from "../../ui/pictures/CaptionedImage";
import { LockableImage } from "../../ui/pictures/LockableImage";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import { DropChance, DropRow } from "../inventory/sheet/DropRow";
import { ItemDetails } from "../items/ItemDetails";
import styles from "./EnemyInfoView.module.css";

type ListedDrop = ReturnType<typeof listedDrops>[number];

/** What an enemy leaves behind, and what else the player has learned of it. */
export function EnemyInfoView({ subject: opened }: { readonly subject: EnemyId }) {
  const [shown, setShown] = useState(opened);
  const [chosen, setChosen] = useState<ListedDrop>();
  const drops = useGame(() => listedDrops(shown));
  const hasOthers = useGame(() => hasOtherEnemies(opened, shown));
  const name = translateText(enemyById(shown)?.name ?? "");
  const go = (step: 1 | -1) => setShown(stepEnemy(opened, shown, step));
  return (
    <HelpOverlayFrame
      label={name}
      onBackdropTap={() => closeCard("EnemyInfoView")}
      extraLayers={
        <>
          {hasOthers && (
            <div className={styles.arrows}>
              <LabeledIconButton
                sign="previous"
                label={translateText("Previous enemy")}
                margins={[0, 0]}
                onTap={() => go(-1)}
              />
              <LabeledIconButton
                sign="next"
                label={translateText("Next enemy")}
                margins={[0, 0]}
                onTap={() => go(1)}
              />
            </div>
          )}
          {chosen && <DropDetails drop={chosen} onClose={() => setChosen(undefined)} />}
        </>
      }
    >
      <HelpCard dark title={name} className={styles.card}>
        <div>
          {drops.map((drop, index) => (
            <EnemyDropRow key={`${shown} ${index}`} drop={drop} onTap={() => setChosen(drop)} />
          ))}
        </div>
      </HelpCard>
      <div className={styles.panels}>
        <CombatInsightPanel enemy={shown} />
        <JournalItemsPanel enemy={shown} />
      </div>
      <span className={styles.end} />
    </HelpOverlayFrame>
  );
}

interface EnemyDropRowProps {
  readonly drop: ListedDrop;
  readonly onTap: () => void;
}

function EnemyDropRow({ drop: { drop, share }, onTap }: EnemyDropRowProps) {
  const [id, count] = drop ?? [undefined, 1];
  return (
    <DropRow
      {...lookOf(id)}
      item={id ?? seaweed}
      count={count}
      rarity={enemyDropRarity(share)}
      onTap={onTap}
    />
  );
}

/** Which piece of woodland art it is stays open until the player has it. */
function lookOf(id: ItemId | undefined) {
  const item = itemForId(id);
  if (!item) return { picture: "nil.png", name: translateText("No drop") };
  if (woodlandArtItems.includes(item.id)) {
    return { picture: "woodland_art.png", name: translateText("Woodland Art") };
  }
  return { picture: getItemImageFile(item), name: nameOfItem(id) };
}

interface DropDetailsProps {
  readonly drop: ListedDrop;
  readonly onClose: () => void;
}

function DropDetails({ drop: { drop, share }, onClose }: DropDetailsProps) {
  const chance = (
    <DropChance colour={enemyDropRarity(share).colour} chance={percentText(fractionAsPercentText(share))} />
  );
  if (drop) return <ItemDetails item={drop[0]} concealWoodlandArt onClose={onClose} extraContent={chance} />;
  const { picture, name } = lookOf(undefined);
  return (
    <HelpOverlayFrame label={name} onBackdropTap={onClose}>
      <div className={styles.nothing}>
        {name}
        <Picture name={picture} className={styles.nil} />
      </div>
      {chance}
    </HelpOverlayFrame>
  );
}

/** Both sides' hardest hit and accuracy, for who has learned to see them. */
function CombatInsightPanel({ enemy }: { readonly enemy: EnemyId }) {
  const insight = useGame(() => combatInsight(enemy));
  if (!insight) return null;
  const sides = [
    [
      { label: "Max Hit", picture: "max_hit_icon_player.png", value: String(insight.maxHit) },
      { label: "Accuracy", picture: "accuracy_icon_player.png", value: percentText(insight.accuracy) },
    ],
    [
      { label: "Enemy Max Hit", picture: "max_hit_icon_enemy.png", value: String(insight.enemyMaxHit) },
      {
        label: "Enemy Accuracy",
        picture: "accuracy_icon_enemy.png",
        value: percentText(insight.enemyAccuracy),
      },
    ],
  ] as const;
  return (
    <div className={`${styles.panel} ${styles.insight}`}>
      {sides.map((figures) => (
        <div key={figures[0].label} className={styles.side}>
          {figures.map(({ label, picture, value }) => (
            <CaptionedImage
              key={label}
              picture={picture}
              caption={value}
              label={translateText(label)}
              size={4}
              fontSize={16}
            />
          ))}
        </div>
      ))}
    </div>
  );
}

/** What the enemy has for the journal's quests. */
function JournalItemsPanel({ enemy }: { readonly enemy: EnemyId }) {
  const { items, areAllDone } = useGame(() => journalItems(enemy));
  if (items.length === 0) return null;
  return (
    <LockableImage locked={areAllDone}>
      <div className={`${styles.panel} ${styles.journal}`}>
        <h3 className={styles.title}>{translateText("Journal Items")}</h3>
        {items.map(({ item, isFound }) => (
          <div key={item} className={styles.journalItem}>
            <Sign
              name={isFound ? "checked" : "unchecked"}
              className={isFound ? styles.found : styles.missing}
            />
            <Picture name={lookOf(item).picture} className={styles.picture} />
            <span
              className={styles.journalName}
              style={{ "--level": itemLevelColour(item, "bright") } as CSSProperties}
            >
              {nameOfItem(item)}
            </span>
            {isFound && <span className="only-spoken">{translateText("completed")}</span>}
          </div>
        ))}
      </div>
    </LockableImage>
  );
}
