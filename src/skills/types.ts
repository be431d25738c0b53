/** A place where the one running activity can take place. */
export interface Spot {
  readonly id: number;
  readonly name: string;
  readonly imageKey: string;
}

/** A spot that yields one resource, as for woodcutting and mining. */
export interface SingleResourceSpot extends Spot {
  readonly skill: number;
  readonly resource: number;
}
