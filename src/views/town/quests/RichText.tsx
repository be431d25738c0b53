/** "<i>" leans, "<ib>" leans and is bold. Anything else that looks like a tag is text. */
const marked = /<(ib?)>(.*?)<\/\1>/gs;

/** A text in the player's language that marks some of its words; each translation says which. */
export function RichText({ text }: { readonly text: string }) {
  const parts = [];
  let end = 0;
  for (const match of text.matchAll(marked)) {
    const [whole, mark, words] = match;
    parts.push(text.slice(end, match.index));
    parts.push(<i key={match.index}>{mark === "ib" ? <b>{words}</b> : words}</i>);
    end = match.index + whole.length;
  }
  return [...parts, text.slice(end)];
}
