import { closeCard, getCurrentPage } from "../shell/pages";
import { pageTitle } from "../shell/pageTitle";
import { translateText } from "../text/translate";
import { HelpCard } from "../ui/HelpCard";
import { HelpOverlayFrame } from "../ui/HelpOverlayFrame";
import { IconTextButton } from "../ui/IconTextButton";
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
  return (
    <HelpOverlayFrame label={text} onBackdropTap={() => closeCard(name)}>
      <HelpCard>{text}</HelpCard>
      <IconTextButton text="  OK  " onTap={() => closeCard(name)} />
    </HelpOverlayFrame>
  );
}
