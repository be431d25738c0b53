/*
 * Covers the game with a title page that holds a sound switch and the start button. It acts as a
 * modal dialog, and a tap on start hands over to pressStartGame; nothing here closes the page
 * itself.
 */
import { useRef } from "react";
import { toggleAllSound } from "../../rules/audio/music";
import { pressStartGame } from "../../rules/pages/startNewGame";
import { getMusicVolumeOn } from "../../state/values";
import { tones } from "../../text/colours";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { useModalFrame } from "../../ui/overlays/useModalFrame";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import styles from "./StartScreen.module.css";
import { TitlePage } from "./TitlePage";

/** The first thing that a new player sees of the game; the rooms behind it wait. */
export function StartScreen() {
  const frame = useRef<HTMLDivElement>(null);
  // The music setting speaks for all sound here: the sign and the ON or OFF follow it, while a tap
  // calls toggleAllSound.
  const hasMusic = useGame(getMusicVolumeOn);
  useModalFrame(frame);
  // Used twice, as the button's label and as the text below it. The visible text is hidden from
  // screen readers so that they don't read it twice.
  const start = translateText("Start Game");
  return (
    <TitlePage role="dialog" aria-modal aria-label="Osrel Wilds" tabIndex={-1} ref={frame}>
      <div className={styles.settings}>
        <h2 className={styles.heading}>{translateText("Settings")}</h2>
        <button type="button" className={styles.sound} onClick={toggleAllSound}>
          <span className={styles.soundSign}>
            <Sign name={hasMusic ? "sound" : "soundOff"} />
          </span>
          {translateText("Volume: {}", translateText(hasMusic ? "ON" : "OFF"))}
        </button>
      </div>
      <div className={styles.start}>
        <LabeledIconButton
          sign="start"
          label={start}
          pressedColour="#aa66ff"
          glowColour={tones.good}
          scale={1.5}
          signScale={1.5}
          onTap={pressStartGame}
        />
        <span aria-hidden>{start}</span>
      </div>
    </TitlePage>
  );
}
