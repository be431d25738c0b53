import type { CodeScanner } from "../codeScanner";

export const browserCodeScanner: CodeScanner = {
  async scan(view, found) {
    // Few players ever need the decoder.
    const { frameLoop, QRCanvas, rearCamera } = await import("qr/dom.js");
    const camera = await rearCamera(view);
    const canvas = new QRCanvas();
    let isReading = false;
    const readFrame = async () => {
      if (isReading) return;
      isReading = true;
      // As the camera sees it: the view's own shape would stretch the code.
      const text = await camera.readFrame(canvas, true).catch(() => undefined);
      isReading = false;
      if (typeof text === "string") found(text);
    };
    const cancel = frameLoop(() => void readFrame());
    return () => {
      cancel();
      camera.stop();
    };
  },
};
