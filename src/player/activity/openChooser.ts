import { sessionOfGame } from "../../state/sessionValues";

/** The place whose menu of spots or recipes lies open on its page. */
export const [getSpotWithOpenChooser, setSpotWithOpenChooser] = sessionOfGame<number | undefined>(undefined);

/** Whether the menu of spots shows the setting of the button that switches them, in place of the spots. */
export const [getShowsSwitcherSetting, setShowsSwitcherSetting] = sessionOfGame(false);

/** The slot for whose pieces of gear a menu lies open on the page. */
export const [getSlotWithOpenChooser, setSlotWithOpenChooser] = sessionOfGame<number | undefined>(undefined);

export function toggleChooser(spot: number) {
  setSpotWithOpenChooser(getSpotWithOpenChooser() === spot ? undefined : spot);
}

export function toggleSlotChooser(slot: number) {
  setSlotWithOpenChooser(getSlotWithOpenChooser() === slot ? undefined : slot);
}

/** Each page begins without a menu over it. */
export function closeChoosers() {
  setSpotWithOpenChooser(undefined);
  setSlotWithOpenChooser(undefined);
}
