import { session } from "../../../state/sessionValues";

/** 1 plays against the computer; 2 share the phone, and the navigation bar makes room for their board. */
export const [getNumBearGamePlayers, setNumBearGamePlayers] = session(1);
