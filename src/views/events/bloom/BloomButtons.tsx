/*
 * Draws one row of buttons that has two lives: three perks until one is chosen, then the actions
 * which the selected team members bring. Both lists are brought to one shape, so the same markup
 * draws either, and an undefined count of uses tells a perk from an action. A stored setting
 * decides whether the buttons show words or icons, and the switch at the end of the row changes
 * it.
 */
import { bloomFestivalEvent } from "../../../content/events/ids";
import {
  armedBloomAction,
  type BloomAction,
  bloomActions,
  chooseRerollPerk,
  chooseStartAnywherePerk,
  chooseThreeStarsPerk,
  toggleBloomActionMode,
} from "../../../rules/events/bloom/bloomFestival";
import { isTeamMemberSelected } from "../../../rules/events/seasonalEvents";
import {
  getHasChosenBloomFestivalPerk,
  getShowBloomFestivalActionHelp,
  setShowBloomFestivalActionHelp,
} from "../../../state/values";
import { translateText } from "../../../text/translate";
import { ToggleSwitch } from "../../../ui/buttons/ToggleSwitch";
import { fittingSize } from "../../../ui/fittingSize";
import { Sign } from "../../../ui/pictures/Sign";
import { VectorImage } from "../../../ui/pictures/VectorImage";
import { useGame } from "../../../ui/useGame";
import styles from "./BloomButtons.module.css";

/**
 * The text is also the button's React key, so texts within one list must differ.
 */
const perks = [
  { text: "Re-roll the board", icon: <Sign name="reroll" />, choose: chooseRerollPerk },
  { text: "Start from any space", icon: <Sign name="anywhere" />, choose: chooseStartAnywherePerk },
  { text: "Gain 3 stars", icon: "3★", choose: chooseThreeStarsPerk },
];

/**
 * The mapped type asks for a face for each BloomAction, so a new action without one fails the type
 * check. The colour is used for the number of uses alone.
 */
const faces: { readonly [Action in BloomAction]: { text: string; icon: React.ReactNode; colour: string } } = {
  freeMove: { text: "Start from any space", icon: <Sign name="anywhere" />, colour: "#ffea71" },
  addFiveStars: {
    text: "+5★ to any flower",
    icon: <VectorImage name="five-stars.svg" />,
    colour: "#ffea71",
  },
  extendBloom: { text: "Extend a bloom", icon: <VectorImage name="flower.svg" />, colour: "#33ff33" },
  clearFlower: {
    text: "Instantly clear a flower",
    icon: <VectorImage name="plants.svg" />,
    colour: "#ff8a8a",
  },
};

/** The perk of this festival, and then what the team can do. The row keeps its height without either. */
export function BloomButtons() {
  const hasPerk = useGame(getHasChosenBloomFestivalPerk);
  const inWords = useGame(getShowBloomFestivalActionHelp);
  const armed = useGame(armedBloomAction);
  // Keeps the order of bloomActions, not that in which the team was chosen. The uses are read
  // inside the selector, together with the team.
  const offered = useGame(() =>
    bloomActions
      .filter(({ member }) => isTeamMemberSelected(bloomFestivalEvent, member))
      .map(({ action, getUses }) => ({ action, uses: getUses() })),
  );
  // Perks get uses: undefined, which leaves out the number and aria-pressed. An action with 0 uses
  // is different: it still shows its 0 and is marked as spent. Without a fitting team member the
  // list is empty, and the switch goes as well.
  const buttons = hasPerk
    ? offered.map(({ action, uses }) => ({
        ...faces[action],
        uses,
        isArmed: action === armed,
        // Tapping the armed action goes through the same toggle as tapping another one; isArmed
        // affects the look and aria-pressed, not the tap.
        choose: () => toggleBloomActionMode(action),
      }))
    : perks.map((perk) => ({ ...perk, uses: undefined, colour: undefined, isArmed: false }));
  // One size is worked out from all the texts together, so the buttons match. They are translated
  // first, as their length depends on the language.
  const fontSize = fittingSize(13, 20.5, ...buttons.map(({ text }) => translateText(text)));
  return (
    <div className={styles.row}>
      {buttons.map(({ text, icon, colour, uses, isArmed, choose }) => (
        <button
          key={text}
          type="button"
          className={styles.button}
          data-perk={uses === undefined || undefined}
          data-spent={uses === 0 || undefined}
          aria-label={uses === undefined ? translateText(text) : `${translateText(text)}: ${uses}`}
          aria-pressed={uses === undefined ? undefined : isArmed}
          onClick={choose}
        >
          {inWords ? (
            <span className={styles.text} style={{ fontSize }}>
              {translateText(text)}
            </span>
          ) : (
            <span className={styles.icon}>{icon}</span>
          )}
          {uses !== undefined && (
            <b className={styles.uses} style={{ color: colour }}>
              {uses}
            </b>
          )}
        </button>
      ))}
      {buttons.length > 0 && (
        <ToggleSwitch
          label={translateText("Show texts on buttons")}
          value={inWords}
          onChanged={setShowBloomFestivalActionHelp}
        >
          <Sign name="help" size="calc(2 * var(--h))" />
        </ToggleSwitch>
      )}
    </div>
  );
}
