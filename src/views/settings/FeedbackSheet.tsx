/*
 * Collects the player's words and a screenshot and sends both as a report. The text is kept as a
 * draft outside the component, so it outlives the sheet: a tap on the backdrop keeps it for the
 * next time, while cancelling or a successful report empties it. The screenshot is asked for once,
 * on opening, and the sheet carries the mark that leaves it out of the picture.
 */
import { useEffect, useState } from "react";
import { leftOutOfScreenshot } from "../../device/reports";
import {
  feedbackHasRecipient,
  getFeedbackDraft,
  sendFeedbackReport,
  setFeedbackDraft,
  takeScreenshot,
} from "../../rules/settings/feedback";
import { closeCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { LoadingSpinner } from "../../ui/bars/LoadingSpinner";
import { ConfirmCancelButtons } from "../../ui/overlays/ConfirmCancelDialog";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import styles from "./FeedbackSheet.module.css";

/** The player writes what is wrong or missing; a picture of the game goes with it. */
export function FeedbackSheet() {
  const [isSending, setIsSending] = useState(false);
  // "pending" shows the spinner and a Blob the preview. With undefined there is no picture to
  // come, and the preview disappears altogether.
  const [screenshot, setScreenshot] = useState<Blob | "pending" | undefined>("pending");
  useEffect(() => {
    void takeScreenshot().then(setScreenshot);
  }, []);
  // A report sent while the screenshot is still pending goes out without one, as sending doesn't
  // wait for it.
  const picture = screenshot === "pending" ? undefined : screenshot;
  const close = () => closeCard("FeedbackSheet");
  // Serves both cancelling and a successful report, since either is done with the draft.
  const end = () => {
    setFeedbackDraft("");
    close();
  };
  const send = async () => {
    // Until this is taken back the backdrop doesn't react, so the sheet can't be closed in the
    // middle of sending.
    setIsSending(true);
    // After a failure the sheet stays open with its draft, and the buttons are freed for another
    // try.
    if (await sendFeedbackReport(getFeedbackDraft(), picture)) end();
    setIsSending(false);
  };
  return (
    <div {...leftOutOfScreenshot}>
      <HelpOverlayFrame label={translateText("Feedback")} onBackdropTap={isSending ? undefined : close}>
        <HelpCard dark>
          <label className={styles.label}>
            {translateText("What's wrong or missing?")}
            <textarea
              className={styles.comment}
              rows={6}
              defaultValue={getFeedbackDraft()}
              onChange={(event) => setFeedbackDraft(event.target.value)}
            />
          </label>
          {screenshot && (
            <div className={styles.preview}>
              {picture ? <ScreenshotPreview screenshot={picture} /> : <LoadingSpinner />}
            </div>
          )}
          {!feedbackHasRecipient() && (
            <p className={styles.note}>
              {translateText("You get your report as a file, to pass on as you like.")}
            </p>
          )}
        </HelpCard>
        <ConfirmCancelButtons busy={isSending} onConfirm={send} onCancel={end} />
      </HelpOverlayFrame>
    </div>
  );
}

function ScreenshotPreview({ screenshot }: { readonly screenshot: Blob }) {
  // Undefined at the first render, because the address is only made in the effect afterwards.
  const [address, setAddress] = useState<string>();
  useEffect(() => {
    const url = URL.createObjectURL(screenshot);
    setAddress(url);
    // An object URL keeps its blob in memory until it is revoked, so it is given back when the
    // picture changes or the preview goes.
    return () => URL.revokeObjectURL(url);
  }, [screenshot]);
  return <img src={address} alt={translateText("Screenshot of the game")} />;
}
