import { findRecipeByOutput } from "../../catalogue/recipeLookup";
import type { RecipeDefinition } from "../../content/recipes/types";
import { allInfrastructureProjects } from "../../content/town/projects";
import { nextInfrastructureTier } from "../../rules/town/infrastructure";
import styles from "./InfrastructureGrid.module.css";
import { ProjectTile } from "./ProjectTile";

interface InfrastructureGridProps {
  /** Gets what the project is to build next, reached or not. */
  readonly onChoose: (recipe: RecipeDefinition) => void;
}

/** The town's projects, each with what it is to build next. */
export function InfrastructureGrid({ onChoose }: InfrastructureGridProps) {
  const choose = (project: number) => {
    const recipe = findRecipeByOutput(nextInfrastructureTier(project).id);
    if (recipe) onChoose(recipe);
  };
  return (
    <div className={styles.grid}>
      {allInfrastructureProjects.map((project) => (
        <ProjectTile key={project.id} project={project} onTap={() => choose(project.id)} />
      ))}
    </div>
  );
}
