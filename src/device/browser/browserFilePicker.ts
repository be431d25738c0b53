import type { FilePicker, PickedFile } from "../filePicker";

/** Stands in the page while the player chooses: some iPhones tell nothing of the file otherwise. */
let field: HTMLInputElement | undefined;

export const browserFilePicker: FilePicker = {
  pick: () =>
    new Promise<PickedFile | undefined>((resolve) => {
      // Older browsers don't tell that the player has changed their mind.
      field?.remove();
      const input = document.createElement("input");
      const end = () => {
        input.remove();
        resolve(input.files?.[0]);
      };
      input.type = "file";
      input.hidden = true;
      input.addEventListener("change", end);
      input.addEventListener("cancel", end);
      document.body.append(input);
      field = input;
      input.click();
    }),
};
