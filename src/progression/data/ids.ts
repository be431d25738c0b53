/**
 * The id that ties a skill's definition to its uses; being 0, it is falsy.
 */
export const woodcuttingSkill = 0;
