/**
 * Read-only facts about one skill: its identifier, name, colour and icon file.
 */
export interface SkillDefinition {
  readonly id: number;
  readonly name: string;
  readonly colour: string;
  readonly iconFile: string;
}
