import { expect, test } from "vitest";
import { isPageZoomed } from "./sizes";

test.each([
  { window: "a quarter of the screen", page: [960, 430], outer: [960, 517], isZoomed: false },
  { window: "a quarter, in Firefox", page: [960, 435], outer: [960, 520], isZoomed: false },
  { window: "one with broad edges and many bars", page: [500, 430], outer: [516, 570], isZoomed: false },
  { window: "one that doesn't tell its size", page: [960, 430], outer: [0, 0], isZoomed: false },
  { window: "a panel beside the page", page: [560, 430], outer: [960, 517], isZoomed: false },
  { window: "developer tools below the page", page: [960, 300], outer: [960, 800], isZoomed: false },
  { window: "a step that nobody notices", page: [873, 391], outer: [960, 517], isZoomed: false },
  { window: "125 %", page: [768, 344], outer: [960, 517], isZoomed: true },
  { window: "200 %", page: [640, 360], outer: [1280, 807], isZoomed: true },
  { window: "200 % and a panel", page: [280, 215], outer: [960, 517], isZoomed: true },
  { window: "200 %, in Firefox", page: [480, 218], outer: [480, 260], screenHeight: 540, isZoomed: true },
])("$window: zoomed is $isZoomed", ({ page, outer, screenHeight = 1080, isZoomed }) => {
  const [innerWidth = 0, innerHeight = 0] = page;
  const [outerWidth = 0, outerHeight = 0] = outer;
  const screen = { height: screenHeight };
  expect(isPageZoomed({ innerWidth, innerHeight, outerWidth, outerHeight, screen })).toBe(isZoomed);
});
