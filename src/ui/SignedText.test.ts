import { createElement } from "react";
import { renderToStaticMarkup } from "react-dom/server";
import { expect, test } from "vitest";
import { SignedText, signHere } from "./SignedText";

test.each([
  [`Open it (${signHere}), then "${signHere}".`, "Open it [(*),] then &quot;[*&quot;.]"],
  [`開く（${signHere}）\n設定：${signHere}`, "開く[（*）]\n設定：[*]"],
  [`« ${signHere} »`, "« [*] »"],
])("a sign keeps what touches it, such as brackets: %s", (text, expected) => {
  // The same sign can come twice.
  const page = renderToStaticMarkup(createElement(SignedText, { text, signs: ["help", "help"] }));
  const lines = page.replaceAll(/<svg.*?<\/svg>/g, "*").replaceAll(/<span[^>]*>(.*?)<\/span>/g, "[$1]");
  expect(lines).toBe(expected);
});
