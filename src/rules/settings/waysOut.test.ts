/*
 * Checks two ways out of the game, opened links and feedback reports, against an in-memory phone
 * that records what leaves it. Each test starts from a freshly opened game, and the feedback test
 * then changes the phone's abilities step by step, so its parts depend on their order.
 */
import { beforeEach, expect, test } from "vitest";
import { type MemoryDevice, memoryDevice } from "../../device/memoryDevice";
import { takeNotices } from "../../state/notices";
import { openGame } from "../engine";
import { sendFeedbackReport } from "./feedback";
import { openLinkOrFail } from "./links";

let phone: MemoryDevice;

beforeEach(async () => {
  phone = memoryDevice();
  await openGame(phone);
  // Drops the notices left by opening the game, since the tests compare exact lists and counts.
  takeNotices();
});

test("links lead to pages and mails, and to nothing that could run", () => {
  const safe = ["https://example.com/a?b=c", "http://example.com", "mailto:help@example.com"];
  const unsafe = ["javascript:alert(1)", "data:text/html,<script>", "file:///etc/passwd", "mailto", ""];
  for (const address of [...safe, ...unsafe]) openLinkOrFail(address);
  // The order counts too, and below each refused address must leave exactly one notice.
  expect(phone.links.opened).toEqual(safe);
  expect(takeNotices()).toHaveLength(unsafe.length);
});

test("feedback reaches the makers, or else stays with the player; one that is refused can be sent again", async () => {
  expect(await sendFeedbackReport("Too green")).toBe(true);
  expect(phone.reports.sent).toMatchObject([{ comment: "Too green" }]);

  phone.reports.send = () => Promise.reject(new Error("refused"));
  expect(await sendFeedbackReport("Too green")).toBe(false);
  expect(takeNotices()).toMatchObject([{ text: "there was an error" }]);

  // Without a recipient the report goes to file sharing instead, text first and the picture
  // second.
  phone.reports.hasRecipient = false;
  expect(await sendFeedbackReport("Too green", new Blob())).toBe(true);
  const files = phone.fileSharing.shared[0]?.files ?? [];
  expect(files.map(({ name }) => name)).toEqual(["osrel_wilds_feedback.txt", "osrel_wilds_feedback.png"]);
  expect(await new Response(files[0]?.content).text()).toContain("Too green");

  // A player who declines to share gets false but no error notice.
  phone.fileSharing.isPlayerWilling = false;
  expect(await sendFeedbackReport("Too green")).toBe(false);
  expect(takeNotices()).toEqual([]);
});
