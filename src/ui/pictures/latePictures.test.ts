import { afterEach, expect, test, vi } from "vitest";
import { installDevice } from "../../device/device";
import { memoryDevice } from "../../device/memoryDevice";
import { waitForPicture } from "./latePictures";

afterEach(() => vi.unstubAllGlobals());

const answerWith = (status: number) => async () => ({ status, ok: status === 200, blob: async () => {} });

test.each<[answer: string, first: () => Promise<unknown>, arrivals: number]>([
  ["the picture", answerWith(200), 1],
  ["that the server is down", answerWith(503), 1],
  ["nothing, for the phone is offline", () => Promise.reject(new TypeError("Failed to fetch")), 1],
  ["that it isn't drawn yet", answerWith(404), 0],
])(
  "the page that is opened while a picture is asked for waits for it, too: the answer is %s",
  async (_, first, arrivals) => {
    const phone = memoryDevice();
    installDevice(phone);
    const [turned, opened] = [vi.fn(), vi.fn()];
    const leave = waitForPicture("axe.webp", turned);
    const ask = vi.fn(answerWith(200) as () => Promise<unknown>).mockImplementationOnce(() => {
      leave();
      waitForPicture("axe.webp", opened);
      return first();
    });
    vi.stubGlobal("fetch", ask);
    for (let times = 0; times < 3; times += 1) {
      phone.time.advance(3000);
      // The answer takes some turns.
      for (let turn = 0; turn < 9; turn += 1) await Promise.resolve();
    }
    expect([turned, opened].map(({ mock }) => mock.calls.length)).toEqual([0, arrivals]);
  },
);
