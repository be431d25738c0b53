import { closeCard, getCurrentPage } from "../shell/pages";
import { pageTitle } from "../shell/pageTitle";
import { translateText } from "../text/translate";
import { HelpOverlay } from "../ui/HelpOverlay";
import { Picture } from "../ui/Picture";
import { useGame } from "../ui/useGame";
import { pagePicture } from "./pagePictures";
import styles from "./UnbuiltPage.module.css";

/** Stands for a page whose room isn't furnished yet. */
export function UnbuiltPage() {
  const page = useGame(getCurrentPage);
  return (
    <section className={styles.page}>
      <Picture name={pagePicture(page)} className={styles.picture} />
      <h1 className={styles.title}>{pageTitle(page)}</h1>
      <p className={styles.text}>{translateText("This place isn't open yet.")}</p>
    </section>
  );
}

/** Stands for a card that nobody has written yet. */
export function UnbuiltCard({ name }: { readonly name: string }) {
  const text = translateText("This place isn't open yet.");
  const close = () => closeCard(name);
  return (
    <HelpOverlay label={text} onOk={close} onBackdropTap={close}>
      {text}
    </HelpOverlay>
  );
}
