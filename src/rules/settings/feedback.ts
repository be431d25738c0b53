import { appVersion } from "../../device/build";
import { randomBelow } from "../../device/chance";
import { device } from "../../device/device";
import { showMessage } from "../../state/notices";
import { closeCard, openCard } from "../../state/pages/pages";
import { session } from "../../state/sessionValues";
import { translateText } from "../../text/translate";

const attachmentName = "osrel_wilds_feedback";

const reportNumbers = 999_999_999;

/** What the player has written so far; a sheet that was closed by mistake opens with it again. */
export const [getFeedbackDraft, setFeedbackDraft] = session("");

/** The menu closes first: the report is about what was under it. */
export function openFeedbackSheet() {
  closeCard("SettingsMenu");
  openCard("FeedbackSheet");
}

/** What the player sees; nothing where the page can't be photographed. */
export function takeScreenshot() {
  return device.reports.takeScreenshot().catch(() => undefined);
}

/** Whether reports reach the makers of the game; else they are the player's, to pass on. */
export function feedbackHasRecipient() {
  return device.reports.hasRecipient;
}

/** Hands the report over as files: a build without a recipient must not pretend to have one. */
async function keepReport(comment: string, screenshot?: Blob) {
  const support = device.links.addressOf("support");
  const text = `${comment}\n\n${translateText("Version: {}", appVersion)}\n`;
  const files = [
    { name: `${attachmentName}.txt`, content: new Blob([text], { type: "text/plain" }) },
    ...(screenshot ? [{ name: `${attachmentName}.png`, content: screenshot }] : []),
  ];
  return device.fileSharing.share(files, {
    subject: `Osrel Wilds - ${translateText("Feedback")}`,
    body: comment,
    recipients: support ? [support] : [],
  });
}

/** True once the report is on its way; else the player can go on writing. */
export async function sendFeedbackReport(comment: string, screenshot?: Blob) {
  try {
    if (feedbackHasRecipient()) {
      await device.reports.send({ id: randomBelow(reportNumbers, device.chance), comment, screenshot });
      return true;
    }
    return await keepReport(comment, screenshot);
  } catch (error) {
    console.error(error);
    showMessage(translateText("there was an error"));
    return false;
  }
}
