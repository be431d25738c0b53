// biome-ignore-all format: a place is one line of a table.

import { axeSlot, basketSlot, pickaxeSlot } from "../inventory/ids";
import {
  alchemySkill, carpentrySkill, communitySkill, cookingSkill, craftingSkill, enchantingSkill, fishingSkill, gatheringSkill, miningSkill,
  smithingSkill, woodcuttingSkill,
} from "../progression/ids";
import type { SkillId } from "../progression/types";
import {
  alchemyAnnexStation, azuriteSpot, basaltSpot, buildingBlockStation, cedarSpot, cooksCampStation, copperSpot, craftCornerStation,
  delyPlainsSpot, elderwoodSpot, enchantEnclaveStation, forestForgeStation, goldSpot, hemlockSpot, ironSpot, klikamukWoodsSpot,
  klipCreekSpot, klyniteSpot, lemoloRiverSpot, mapleSpot, mistyMireSpot, mukraMeadowSpot, nicasClearingSpot, oakSpot,
  pechughBayFishingSpot, pechughBayGatheringSpot, redFirSpot, ruinedCourtSpot, sandelieStraitSpot, silverSpot, tenasPondSpot,
  toketieFallsSpot, townCenterStation, townOrchardSpot, townWeirSpot,
} from "./ids";
import type { SceneAtWork, ScenePoint, SceneTool } from "./types";

/**
 * One object serves crafting, smithing and community work, so a change to it shows at the Craft
 * Corner, the Forest Forge and the Town Center alike. Their scenes are hit at quite different
 * points, [292, 346], [471, 497] and [470, 572], and the same reach has to suit all three. The
 * grip is the pair that the axe and the pickaxe have, while size and reach are its own. It names
 * no slot, unlike the axe, the pickaxe and the basket. It has to stand above sceneTools, which
 * reads it while the module loads; below it, loading would throw.
 */
const hammer: SceneTool = { picture: "plain_hammer", motion: "hammer", size: [146, 146], grip: [0.31, 0.88], reach: [-95, 16] };

/** What each skill works with. Tools with a handle are all drawn alike. */
export const sceneTools: { readonly [skill: SkillId]: SceneTool } = {
  [woodcuttingSkill]: { picture: "plain_axe", slot: axeSlot, motion: "chop", size: [165, 165], grip: [0.31, 0.88], reach: [-70, -23] },
  [miningSkill]: { picture: "plain_pickaxe", slot: pickaxeSlot, motion: "mine", size: [185, 185], grip: [0.31, 0.88], reach: [-113, -64] },
  [fishingSkill]: { picture: "fishing_rod", restsWithout: "fishing_line", motion: "fish", size: [360, 400], grip: [0.889, 0.962], reach: [-240, -185] },
  [gatheringSkill]: { picture: "plain_basket", slot: basketSlot, motion: "pick", size: [150, 150], grip: [0.5, 0.94], reach: [0, -74] },
  [craftingSkill]: hammer,
  [smithingSkill]: hammer,
  [communitySkill]: hammer,
  [cookingSkill]: { picture: "plain_ladle", motion: "stir", size: [156, 156], grip: [0.7, 0.75], reach: [0, 0] },
  [alchemySkill]: { picture: "plain_spoon", motion: "stir", size: [150, 150], grip: [0.7, 0.75], reach: [0, 0] },
  [carpentrySkill]: { picture: "hand_saw", motion: "saw", size: [196, 196], grip: [0.55, 0.5], reach: [0, 0] },
  [enchantingSkill]: { picture: "strong_core", motion: "hover", size: [128, 128], grip: [0.5, 0.5], reach: [0, 0] },
};

/**
 * The corners of a rectangle from x 20 to 410 and y 540 to 700, so 390 wide and 160 high, given in
 * order around its edge. Larger y lies lower in the picture, as the trees show, whose feet have a
 * greater y than their tops. Every gathering spot takes this outline by way of basket, so moving a
 * corner moves it in eight scenes. The type is stated because inference would make this
 * number[][], and the "as const" on basket does not reach into an array that is merely referred
 * to.
 */
const plants: readonly ScenePoint[] = [[20, 540], [410, 540], [410, 700], [20, 700]];
/**
 * What the eight gathering spots have in common. It has no colours, so each spot adds its own
 * after the spread. The order matters, since the later property wins: Pechugh Bay writes bits:
 * "drops" after the spread and so replaces "leaves", but written before it the drops would be
 * lost. The hit lies 94 to the right of the outline's edge at 410, while the foot is inside it, 10
 * above the lower edge. "as const" keeps words such as "hop" as exact types; without it they would
 * widen to string. A wrong word here is reported only in the table below.
 */
const basket = { hit: [504, 616], outline: plants, foot: [212, 690], answer: "hop", bits: "leaves" } as const;
/**
 * Complete as it stands, colours included, so six of the seven fishing spots use this very object
 * and a change here reaches them all. The Town Weir spreads it and then sets its own hit, [330,
 * 590] in place of [320, 505], which is 10 further right and 85 lower; its answer, bits and
 * colours still come from here. A fishing scene has neither outline nor foot, so code that reads
 * scenes cannot count on them. It also gives two colours where the other scenes give three, so a
 * fixed count would not hold.
 */
const float = { hit: [320, 505], answer: "ripple", bits: "drops", colours: ["#ffffff", "#c8f0ff"] } as const;

/** Where the tool meets what it works on, and how that answers. */
export const scenesAtWork: { readonly [place: number]: SceneAtWork } = {
  [hemlockSpot]: { hit: [338, 586], outline: [[325, 62], [398, 340], [470, 560], [352, 572], [352, 622], [298, 622], [298, 572], [180, 560], [252, 340]], foot: [325, 616], answer: "sway", bits: "chips", colours: ["#f0cfa0", "#d9b083", "#8fcf9a"] },
  [redFirSpot]: { hit: [313, 590], outline: [[300, 18], [360, 300], [412, 560], [325, 575], [325, 622], [275, 622], [275, 575], [188, 560], [240, 300]], foot: [300, 616], answer: "sway", bits: "chips", colours: ["#ffc8a0", "#e8a27c", "#b0543a"] },
  [oakSpot]: { hit: [331, 562], outline: [[305, 75], [440, 130], [535, 220], [540, 330], [430, 390], [345, 400], [365, 625], [245, 625], [265, 400], [170, 390], [70, 330], [75, 220], [170, 130]], foot: [305, 616], answer: "sway", bits: "chips", colours: ["#f4d08a", "#e0b46a", "#9ad050"] },
  [mapleSpot]: { hit: [322, 564], outline: [[300, 60], [440, 120], [530, 215], [535, 320], [420, 385], [335, 400], [350, 625], [250, 625], [265, 400], [180, 385], [65, 320], [70, 215], [160, 120]], foot: [300, 618], answer: "sway", bits: "chips", colours: ["#ffe0a8", "#f5cf95", "#ff8a3a"] },
  [cedarSpot]: { hit: [333, 545], outline: [[300, -30], [420, 180], [525, 400], [360, 420], [375, 630], [225, 630], [240, 420], [75, 400], [180, 180]], foot: [300, 624], answer: "sway", bits: "chips", colours: ["#ffc0a8", "#e8a08a", "#a0584a"] },
  [elderwoodSpot]: { hit: [336, 556], outline: [[300, 40], [460, 100], [565, 210], [560, 330], [430, 400], [350, 420], [375, 630], [225, 630], [250, 420], [170, 400], [40, 330], [35, 210], [140, 100]], foot: [300, 624], answer: "sway", bits: "sparks", colours: ["#c8fff0", "#8ffff0", "#ffffff"] },
  [copperSpot]: { hit: [325, 506], outline: [[67, 549], [126, 416], [230, 359], [344, 430], [393, 549], [420, 658], [40, 658]], foot: [230, 640], answer: "jolt", bits: "sparks", colours: ["#ffbf91", "#fff0c0", "#cf6f3c"] },
  [ironSpot]: { hit: [286, 484], isMirrored: true, outline: [[178, 545], [240, 405], [350, 345], [470, 420], [522, 545], [550, 660], [150, 660]], foot: [350, 640], answer: "jolt", bits: "sparks", colours: ["#e8ecf4", "#ffe8a0", "#a8adba"] },
  [silverSpot]: { hit: [352, 482], outline: [[118, 545], [180, 405], [290, 345], [410, 420], [462, 545], [490, 660], [90, 660]], foot: [290, 640], answer: "jolt", bits: "sparks", colours: ["#ffffff", "#cfe0ff", "#fff6d0"] },
  [azuriteSpot]: { hit: [356, 468], outline: [[137, 529], [196, 396], [300, 339], [414, 410], [463, 529], [490, 638], [110, 638]], foot: [300, 620], answer: "jolt", bits: "sparks", colours: ["#8fd0ff", "#ffffff", "#4f9aff"] },
  [goldSpot]: { hit: [272, 520], outline: [[22, 562], [79, 433], [180, 378], [290, 447], [338, 562], [364, 668], [0, 668]], foot: [180, 650], answer: "jolt", bits: "sparks", colours: ["#fff0a0", "#ffd24a", "#ffffff"] },
  [basaltSpot]: { hit: [352, 482], outline: [[118, 545], [180, 405], [290, 345], [410, 420], [462, 545], [490, 660], [90, 660]], foot: [290, 640], answer: "jolt", bits: "sparks", colours: ["#ffb04a", "#fff0a0", "#ff6a2a"] },
  [klyniteSpot]: { hit: [354, 494], outline: [[137, 554], [196, 421], [300, 364], [414, 436], [463, 554], [490, 664], [110, 664]], foot: [300, 645], answer: "jolt", bits: "sparks", colours: ["#ffa8f4", "#ffffff", "#ff5af0"] },

  [tenasPondSpot]: float,
  [klipCreekSpot]: float,
  [lemoloRiverSpot]: float,
  [pechughBayFishingSpot]: float,
  [toketieFallsSpot]: float,
  [sandelieStraitSpot]: float,
  [townWeirSpot]: { ...float, hit: [330, 590] },

  [klikamukWoodsSpot]: { ...basket, colours: ["#a8e070", "#5f9a3a", "#ffffff"] },
  [nicasClearingSpot]: { ...basket, colours: ["#c58af0", "#a8e070", "#ffffff"] },
  [mukraMeadowSpot]: { ...basket, colours: ["#ffd24a", "#a8e070", "#ff8fd0"] },
  [delyPlainsSpot]: { ...basket, colours: ["#ffe08a", "#d8a83a", "#8fb0ff"] },
  [pechughBayGatheringSpot]: { ...basket, bits: "drops", colours: ["#fff0d0", "#e0b878", "#ffffff"] },
  [mistyMireSpot]: { ...basket, colours: ["#8fc8b0", "#b8fff0", "#ff8a5a"] },
  [ruinedCourtSpot]: { ...basket, colours: ["#b89ad8", "#e08fff", "#6a5a8a"] },
  [townOrchardSpot]: { ...basket, colours: ["#a8e070", "#5f9a3a", "#ffffff"] },

  [craftCornerStation]: { hit: [292, 346], outline: [[220, 310], [362, 310], [362, 441], [220, 441]], foot: [290, 441], answer: "hop", bits: "sparks", colours: ["#fff0c0", "#ffbf91", "#ffffff"] },
  [forestForgeStation]: { hit: [471, 497], outline: [[385, 480], [560, 480], [560, 640], [385, 640]], foot: [470, 640], answer: "jolt", bits: "sparks", colours: ["#fff2a0", "#ffb02e", "#ff6a1f"] },
  [cooksCampStation]: { hit: [354, 478], surface: 441, outline: [[258, 405], [406, 405], [406, 542], [258, 542]], foot: [332, 408], answer: "swing", bits: "drops", colours: ["#fff2d0", "#ffc87a", "#ffffff"] },
  [alchemyAnnexStation]: { hit: [300, 398], surface: 376, outline: [[185, 345], [415, 345], [415, 486], [185, 486]], foot: [300, 480], answer: "jolt", bits: "drops", colours: ["#b8ffd0", "#3fd07a", "#ffffff"] },
  [buildingBlockStation]: { hit: [436, 544], surface: 561, outline: [[312, 540], [560, 540], [560, 572], [312, 572]], foot: [440, 572], answer: "hop", bits: "chips", colours: ["#fff0c8", "#f0c890", "#c08a52"] },
  [enchantEnclaveStation]: { hit: [300, 431], outline: [[230, 482], [370, 482], [370, 610], [230, 610]], foot: [300, 610], answer: "jolt", bits: "sparks", colours: ["#ffd0ff", "#ff7ae8", "#ffffff"] },
  [townCenterStation]: { hit: [470, 572], outline: [[388, 566], [592, 566], [592, 594], [388, 594]], foot: [490, 592], answer: "hop", bits: "chips", colours: ["#fff0c8", "#f0c890", "#c08a52"] },
};
