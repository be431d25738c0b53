import { session } from "../../state/valueTable";

/** One plays against the bear; two share the phone and have it to themselves. */
export const [getNumBearGamePlayers, setNumBearGamePlayers] = session(1);
