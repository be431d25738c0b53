/** A project of the town; its tiers are the town buildings among the items. */
export interface TownInfrastructure {
  readonly id: number;
  readonly name: string;
  /** The picture before the first tier is built. */
  readonly image: string;
}
