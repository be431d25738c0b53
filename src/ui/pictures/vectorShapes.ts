/** Holds all vector images, each a group of one shape with the image's name. */
export const vectorsFile = `${import.meta.env.BASE_URL}assets/vectors.svg`;

interface Shape {
  readonly d: string;
  readonly fillRule?: "evenodd";
}

const shapes = new Map<string, Shape>();

/** Reads all shapes at once. With `<use>`, the browser reads the whole file for each page that shows an image. */
export async function fetchVectorShapes() {
  if (shapes.size > 0) return;
  const text = await (await fetch(vectorsFile)).text();
  const file = new DOMParser().parseFromString(text, "image/svg+xml");
  for (const shape of file.getElementsByTagName("path")) {
    const fillRule = shape.getAttribute("fill-rule") === "evenodd" ? "evenodd" : undefined;
    shapes.set(shape.parentElement?.id ?? "", { d: shape.getAttribute("d") ?? "", fillRule });
  }
}

/** The shape of an image, once it was read. */
export function shapeOfVector(name: string) {
  return shapes.get(name);
}
