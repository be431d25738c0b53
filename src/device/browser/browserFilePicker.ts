import type { FilePicker, PickedFile } from "../filePicker";

/** Held while the player chooses: a browser may drop an element that nobody refers to. */
let openInput: HTMLInputElement | undefined;

export const browserFilePicker: FilePicker = {
  pick: () =>
    new Promise<PickedFile | undefined>((resolve) => {
      const input = document.createElement("input");
      input.type = "file";
      input.addEventListener("change", () => resolve(input.files?.[0]));
      input.addEventListener("cancel", () => resolve(undefined));
      openInput = input;
      openInput.click();
    }),
};
