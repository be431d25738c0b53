import { itemFoundInSkills } from "../../content/items/foundInSkills";
import { dreamChestI, dreamCrystal, royalCloth } from "../../content/items/ids";
import { biomeCoreItems } from "../../content/items/itemSets";
import type { ItemDefinition } from "../../content/items/types";
import type { SkillId } from "../../content/progression/types";
import { tradePartnerShadowBroker } from "../../content/town/ids";
import { allTradePartners } from "../../content/town/trading/partners";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { skillDisplayName } from "../../player/levels/skills";
import { translateText } from "../../text/translate";
import { isDroppedByAnyEnemy } from "../combat/enemyDrops";
import { chip, type InfoOptions, type InfoRule, skillIcon } from "./infoParts";

/** A place where an item can be found: its picture, its name, and what is said in place of a mere list. */
interface Source {
  readonly image: string;
  readonly place: string;
  readonly spoken: string;
}

function skillSource(skill: SkillId): Source {
  const place = skillDisplayName(skill);
  return { image: skillIcon(skill), place, spoken: translateText("Can be found: {}", place) };
}

function combatSource(): Source {
  return {
    image: "crossed_swords.png",
    place: translateText("Combat"),
    spoken: translateText("Can be found in combat"),
  };
}

function specialSources({ id }: ItemDefinition, { showSources }: InfoOptions): readonly Source[] {
  if (id === dreamCrystal) {
    const place = translateText("Dream Chests");
    const spoken = translateText("Can be found in Dream Chests");
    return [{ image: pictureOfItem(dreamChestI), place, spoken }];
  }
  if (id === royalCloth) {
    const broker = allTradePartners.find((partner) => partner.id === tradePartnerShadowBroker);
    const place = translateText(broker?.name ?? "");
    return [
      { image: broker?.faceImage ?? "", place, spoken: translateText("Can be found trading with {}", place) },
    ];
  }
  if (!biomeCoreItems.includes(id)) return [];
  const offerings = {
    image: "offering.png",
    place: translateText("Offerings (rare)"),
    spoken: translateText("Can be found as a rare drop when generating cores through offerings."),
  };
  return showSources ? [offerings] : [combatSource(), offerings];
}

function sourcesOf(item: ItemDefinition, options: InfoOptions): readonly Source[] {
  const found = itemFoundInSkills.get(item.id) ?? [];
  const own = options.showSources && item.skill !== undefined ? [item.skill] : [];
  return [
    ...[...new Set([...found, ...own])].map(skillSource),
    ...(options.showSources && isDroppedByAnyEnemy(item.id) ? [combatSource()] : []),
    ...specialSources(item, options),
  ];
}

export const sourceInfo: InfoRule = (item, options) => {
  const sources = sourcesOf(item, options);
  if (sources.length === 0) return undefined;
  return {
    chips: [chip("", "maps.png"), ...sources.map(({ image }) => chip("", image, { isJoined: true }))],
    spoken: sources.map(({ spoken }) => spoken),
    places: sources.map(({ place }) => place),
  };
};

export const requiredLevelInfo: InfoRule = (item, { showRequiredLevel }) => {
  if (!showRequiredLevel) return undefined;
  const level = resourceUnlockLevel(item.id);
  const text = translateText("Requires Level {}", level);
  return { chips: [chip(level, "skills_pixel_icon.png", { tone: "neutral" })], spoken: [text], told: [text] };
};
