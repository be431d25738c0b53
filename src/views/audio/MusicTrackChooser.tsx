/*
 * Lets the player pick one of the unlocked music tracks and turn the music on or off. The volume
 * switch, the selected track and the unlocked ones are read from the game state, and taps go
 * straight to the music rules, so the view keeps no state of its own. While the music is off, the
 * player loses its colours and the line with the current title, but the list still ticks the
 * selected track.
 */
import type { CSSProperties } from "react";
import type { MusicTrack } from "../../content/audio/types";
import {
  selectedMusicTrack,
  selectMusicTrack,
  toggleMusic,
  unlockedMusicTracks,
} from "../../rules/audio/music";
import { closeCard } from "../../state/pages/pages";
import { getMusicVolumeOn } from "../../state/values";
import { translateText } from "../../text/translate";
import { IconTextButton } from "../../ui/buttons/IconTextButton";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import styles from "./MusicTrackChooser.module.css";

/**
 * Hands a track's three colours to the style sheet as custom properties. The cast is needed
 * because React's CSSProperties type doesn't know names that begin with two dashes.
 */
function coloursOf({ colour, lightShade, darkShade }: MusicTrack) {
  return { "--colour": colour, "--light": lightShade, "--dark": darkShade } as CSSProperties;
}

export function MusicTrackChooser() {
  const isOn = useGame(getMusicVolumeOn);
  // Compared by identity with the entries of the list below, so both readers have to hand out the
  // same track objects; an equal copy would get no tick.
  const selected = useGame(selectedMusicTrack);
  const tracks = useGame(unlockedMusicTracks);
  return (
    <HelpOverlayFrame
      label={translateText("Change Music")}
      onBackdropTap={() => closeCard("MusicTrackChooser")}
    >
      <div className={styles.player} style={isOn ? coloursOf(selected) : undefined}>
        <div className={styles.header}>
          {isOn && (
            <p className={styles.current}>
              {translateText("Current audio track: {}", translateText(selected.title))}
            </p>
          )}
        </div>
        <div className={styles.tracks}>
          <h2 className={styles.heading}>{translateText("Available Tracks:")}</h2>
          {tracks.map((track) => (
            <button
              type="button"
              key={track.id}
              className={styles.track}
              style={coloursOf(track)}
              aria-current={track === selected || undefined}
              onClick={() => selectMusicTrack(track)}
            >
              {translateText(track.title)}
              {track === selected && <Sign name="tick" className={styles.tick} />}
            </button>
          ))}
          <IconTextButton
            className={styles.switch}
            sign={isOn ? "pause" : "start"}
            text={translateText(isOn ? "Turn music off" : "Turn music on")}
            textColour="#e69f00"
            colour={isOn ? selected.lightShade : undefined}
            onTap={toggleMusic}
          />
        </div>
      </div>
    </HelpOverlayFrame>
  );
}
