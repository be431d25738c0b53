/**
 * Runs in a page of the made-up language: what is seen or spoken in English, what is cut, and what lies on another
 * text or under a picture. Each word of that language has an accent; names that stay may be given.
 */
export function textFaults(names: readonly string[]) {
  const faults = new Set<string>();
  const isShown = (element: Element) =>
    element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
    !element.closest("[inert]");

  const checkWords = (text: string | null, element: Element) => {
    if (!text || element.closest("#root [translate=no]")) return;
    const others = names.reduce((rest, name) => rest.replaceAll(name, ""), text).normalize("NFD");
    const words = others.match(/\p{L}[\p{L}\p{M}]+/gu) ?? [];
    if (words.some((word) => !word.includes("\u0301"))) faults.add(`English: ${text}`);
  };

  /** Whether the line is there to be read: not scrolled away, and not cut off for good. */
  const checkRoom = (line: DOMRect, text: string, element: Element) => {
    const isOutside = (box: DOMRect) =>
      line.left < box.left - 2 ||
      line.right > box.right + 2 ||
      line.top < box.top - 2 ||
      line.bottom > box.bottom + 2;
    for (let part: Element | null = element; part; part = part.parentElement) {
      const { overflowX, overflowY, position } = getComputedStyle(part);
      const isOpen = overflowX === "visible" && overflowY === "visible";
      if (!isOpen && isOutside(part.getBoundingClientRect())) {
        if (/auto|scroll/.test(overflowX + overflowY)) return false;
        faults.add(`cut: ${text}`);
        return false;
      }
      if (position === "fixed") break;
    }
    return true;
  };

  const isPainted = (element: Element) => {
    const { backgroundColor, backgroundImage } = getComputedStyle(element);
    const isFilled = backgroundColor !== "rgba(0, 0, 0, 0)" || backgroundImage !== "none";
    return (
      (isFilled || /^(img|svg)$/i.test(element.tagName)) && element.checkVisibility({ opacityProperty: true })
    );
  };

  const lines: { readonly line: DOMRect; readonly text: string; readonly element: Element }[] = [];
  const spoken = ["aria-label", "alt", "title", "placeholder", "aria-description", "aria-valuetext"];
  for (const element of document.querySelectorAll("#root *")) {
    if (!isShown(element)) continue;
    for (const attribute of spoken) checkWords(element.getAttribute(attribute), element);
    for (const node of element.childNodes) {
      const text = node.nodeType === Node.TEXT_NODE ? (node.nodeValue ?? "").trim() : "";
      if (text === "") continue;
      checkWords(text, element);
      if (element.closest(".only-spoken, [aria-live]")) continue;
      const range = document.createRange();
      range.selectNodeContents(node);
      for (const { x, y, width, height } of range.getClientRects()) {
        // Letters fill less than their line.
        const line = new DOMRect(x, y + 0.1 * height, width, 0.8 * height);
        if (width > 1 && checkRoom(line, text, element)) lines.push({ line, text, element });
      }
    }
  }

  // `elementsFromPoint` doesn't find what lets taps through.
  const style = document.head.appendChild(document.createElement("style"));
  style.textContent = "* { pointer-events: auto !important }";
  for (const [index, { line, text, element }] of lines.entries()) {
    const met = document.elementsFromPoint(line.x + line.width / 2, line.y + line.height / 2);
    const above = met.slice(
      0,
      met.findIndex((other) => other.contains(element) || element.contains(other)),
    );
    if (above.some(isPainted)) {
      faults.add(`covered: ${text}`);
      continue;
    }
    for (const other of lines.slice(index + 1)) {
      const width = Math.min(line.right, other.line.right) - Math.max(line.left, other.line.left);
      const height = Math.min(line.bottom, other.line.bottom) - Math.max(line.top, other.line.top);
      // The same word twice is its own outline.
      if (width > 2 && height > 1 && text !== other.text)
        faults.add(`on one another: ${text} / ${other.text}`);
    }
  }
  style.remove();
  return [...faults];
}
