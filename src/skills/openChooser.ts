import { sessionOfGame } from "../state/valueTable";

/** The place whose menu of spots or recipes lies open on its page. */
export const [getSpotWithOpenChooser, setSpotWithOpenChooser] = sessionOfGame<number | undefined>(undefined);

export function toggleChooser(spot: number) {
  setSpotWithOpenChooser(getSpotWithOpenChooser() === spot ? undefined : spot);
}
