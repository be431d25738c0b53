/*
 * Shows a card naming a music track that is ready to be unlocked, and unlocks it when the button
 * is tapped. The track is looked up by the identifier handed in. The tap records the unlock first
 * and then closes the card.
 */
import { musicTracks } from "../../content/audio/musicTracks";
import { unlockAudioTrack, unlockedMusicTracks } from "../../rules/audio/music";
import { closeCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { HelpOverlay } from "../../ui/overlays/HelpOverlay";
import { useGame } from "../../ui/useGame";
import styles from "./AudioTrackUnlockedNotice.module.css";

/** Tells of the tune with the subject's identifier; only its button gives it, so that nobody misses it. */
export function AudioTrackUnlockedNotice({ subject }: { readonly subject: number }) {
  // The track isn't unlocked before the button is tapped, so the list doesn't count it yet: with 3
  // tracks unlocked the title says 4.
  const number = useGame(unlockedMusicTracks).length + 1;
  const track = musicTracks.find(({ id }) => id === subject);
  // An identifier that matches no track shows nothing.
  if (!track) return null;
  const title = translateText("Unlocked Track {}", number);
  const take = () => {
    unlockAudioTrack(track.id);
    closeCard("AudioTrackUnlockedNotice");
  };
  return (
    <HelpOverlay label={title} onOk={take}>
      <div className={styles.card}>
        <h2 className={styles.title}>{title}</h2>
        <p className={styles.track} style={{ background: track.lightShade, borderColor: track.colour }}>
          {translateText(track.title)}
        </p>
        <p className={styles.note}>{translateText("* change selected audio track in the settings menu")}</p>
      </div>
    </HelpOverlay>
  );
}
