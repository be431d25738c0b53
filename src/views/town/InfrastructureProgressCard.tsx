/*
 * Lays out a town building as a recipe line: what it takes on one side, and on the other the tier
 * standing now, an arrow and the building aimed at. The progress percentage steers the right side.
 * Below 100 all three are shown; from 100 on, only the goal remains, with a tick. Tapping a
 * building opens its item card.
 */
import { getItemDisplayName } from "../../catalogue/itemNames";
import { findRecipeByOutput } from "../../catalogue/recipeLookup";
import type { TownBuilding } from "../../content/items/types";
import { communitySkill } from "../../content/progression/ids";
import { allInfrastructureProjects } from "../../content/town/projects";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import { getRecipeInputs } from "../../player/knowledge/recipeAmounts";
import { skillForId } from "../../player/levels/skills";
import { getShowingInventory } from "../../rules/skills/page/openStationPage";
import { previousTownBuilding, townBuildingProgressPercent } from "../../rules/town/infrastructure";
import { openItemCard } from "../../state/pages/openItemCard";
import { percentText } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { legibleColour } from "../../ui/legibleColour";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import { Reagents } from "../recipes/RecipeCostPanel";
import { RecipeLine } from "../recipes/RecipeLine";
import styles from "./InfrastructureProgressCard.module.css";

/** What a town building takes, what stands in its place now, and how far the town is. */
export function InfrastructureProgressCard({ building }: { readonly building: TownBuilding }) {
  const percent = useGame(() => townBuildingProgressPercent(building));
  // An empty list makes the line's takes false, so no empty reagent row is drawn.
  const inputs = useGame(() => inputsOf(building));
  const showingInventory = useGame(getShowingInventory);
  // The grey stands in when the community skill is not found or has no colour.
  const colour = legibleColour(skillForId(communitySkill)?.colour ?? "#444444");
  return (
    <RecipeLine
      name={getItemDisplayName(building)}
      takes={
        inputs.length > 0 && (
          <Reagents
            amounts={inputs.slice(0, chipsShown)}
            showingInventory={showingInventory}
            colour={colour}
          />
        )
      }
      makes={
        <>
          {percent < 100 && (
            <>
              <PresentTier building={building} />
              <Sign name="arrow" className={styles.arrow} />
            </>
          )}
          <Goal building={building} percent={percent} />
        </>
      }
    />
  );
}

/**
 * Further inputs are dropped from the line without a hint: a recipe with three shows its first
 * two.
 */
const chipsShown = 2;

/**
 * A building without a recipe gives an empty list, which the card treats like a recipe that needs
 * nothing.
 */
function inputsOf({ id }: TownBuilding) {
  const recipe = findRecipeByOutput(id);
  return recipe ? getRecipeInputs(recipe) : [];
}

/**
 * Rendered only while the goal is below 100 percent.
 */
function PresentTier({ building }: { readonly building: TownBuilding }) {
  const project = allInfrastructureProjects.find(({ id }) => id === building.infrastructure);
  const tier = previousTownBuilding(building);
  const projectName = translateText(project?.name ?? "");
  // With no earlier tier there is no item card to open, so the project's own picture stands in a
  // plain span rather than a button, labelled as having none.
  if (!tier) {
    return (
      <span className={styles.building}>
        <Picture
          name={project?.image ?? ""}
          label={translateText("Current {}: {}", projectName, translateText("none¦building"))}
          className={styles.picture}
        />
      </span>
    );
  }
  // An earlier tier is an item of its own, so it can be tapped, and its tick marks it as built.
  return (
    <button
      type="button"
      className={styles.building}
      aria-label={translateText("Current {}: {}", projectName, getItemDisplayName(tier))}
      onClick={() => openItemCard(tier.id)}
    >
      <Picture name={getItemImageFile(tier)} className={styles.picture} />
      <Sign name="tick" className={styles.done} />
    </button>
  );
}

function Goal({ building, percent }: { readonly building: TownBuilding; readonly percent: number }) {
  const name = getItemDisplayName(building);
  // The counterpart of the card's test for less than 100: the tick appears here exactly when the
  // present tier and arrow go away, even if the percentage passes 100.
  const isDone = percent >= 100;
  return (
    <button
      type="button"
      className={styles.building}
      aria-label={
        isDone
          ? translateText("{}: completed", name)
          : translateText("Progress towards {}: {}%", name, percent)
      }
      onClick={() => openItemCard(building.id)}
    >
      <Picture name={getItemImageFile(building)} className={styles.picture} />
      {isDone ? (
        <Sign name="tick" className={styles.done} />
      ) : (
        <b className={styles.percent}>{percentText(percent)}</b>
      )}
    </button>
  );
}
