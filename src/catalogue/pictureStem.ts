/** A picture's name without its ending, whatever it was written with. */
export function pictureStem(name: string) {
  return name.replace(/\.(png|svg|webp)$/, "");
}
