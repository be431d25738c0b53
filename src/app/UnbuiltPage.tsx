import { pageTitle } from "../navigation/pageTitle";
import { getCurrentPage } from "../state/pages";
import { translateText } from "../text/translate";
import { HelpOverlay } from "../ui/overlays/HelpOverlay";
import { Picture } from "../ui/pictures/Picture";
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

/** Stands for what is opened over a page and isn't written yet. */
export function UnbuiltCard({ onClose }: { readonly onClose: () => void }) {
  const text = translateText("This place isn't open yet.");
  return (
    <HelpOverlay label={text} onOk={onClose} onBackdropTap={onClose}>
      <p className={styles.card}>{text}</p>
    </HelpOverlay>
  );
}
