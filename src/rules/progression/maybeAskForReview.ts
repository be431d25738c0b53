import { dayMillis } from "../../device/clock";
import { device } from "../../device/device";
import { session } from "../../state/sessionValues";
import { getGameStartMillis } from "../../state/values";

/** Nobody can judge the game earlier. */
const threeDays = 3 * dayMillis;

const [wasReviewAsked, setReviewAsked] = session(false);

/** With a new level, players who know the game may be asked what they think of it; once while it runs. */
export async function maybeAskForReview() {
  if (device.clock.now() - getGameStartMillis() <= threeDays) return;
  try {
    // Several levels can come at once, and the store takes its time.
    if (!(await device.storeReview.isAvailable()) || wasReviewAsked()) return;
    setReviewAsked(true);
    await device.storeReview.ask();
  } catch (error) {
    console.error(error);
  }
}
