import type { FileSharing, OutgoingFile, OutgoingMessage } from "../fileSharing";
import { isIPhone, isOnHomeScreenOfIPhone } from "./iphone";

export const browserFileSharing: FileSharing = {
  async share(files, message) {
    const isShared = await shareWithAnotherApp(files, message);
    if (isShared !== undefined) return isShared;
    for (const file of files) download(file);
    if (message.recipients.length > 0) composeMail(message);
    return true;
  },
};

/** Nothing where there is no share sheet, or the player closed it: they get the files all the same. */
async function shareWithAnotherApp(files: readonly OutgoingFile[], { subject }: OutgoingMessage) {
  const parcel: ShareData = { files: files.map(passableFile) };
  // An iPhone makes a text of its own of it, which some apps take in place of the file.
  if (!isIPhone) parcel.title = subject;
  const onPhone = matchMedia("(pointer: coarse)").matches;
  if (!onPhone || files.length === 0 || !navigator.canShare?.(parcel)) return undefined;
  try {
    await navigator.share(parcel);
    return true;
  } catch (error) {
    // On an iPhone's home screen a download covers the game, and nothing leads back. So there is none for who closes the
    // sheet, nor for a second tap while it opens.
    const isSheetThere = /^(Abort|InvalidState)Error$/.test((error as DOMException).name);
    return isOnHomeScreenOfIPhone && isSheetThere ? false : undefined;
  }
}

/** `navigator.share` refuses files with unknown endings, such as ".data". */
function passableFile({ name, content }: OutgoingFile) {
  return typeof content === "string"
    ? new File([content], `${name}.txt`, { type: "text/plain" })
    : new File([content], name, { type: content.type });
}

function download({ name, content }: OutgoingFile) {
  const link = document.createElement("a");
  link.href = URL.createObjectURL(new Blob([content], { type: "application/octet-stream" }));
  link.download = name;
  link.click();
  // The browser reads the `Blob` only after this turn.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}

function composeMail({ subject, body, recipients }: OutgoingMessage) {
  const to = recipients.map(encodeURIComponent).join(",");
  const link = document.createElement("a");
  link.href = `mailto:${to}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`;
  link.click();
}
