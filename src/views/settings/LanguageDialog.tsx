/*
 * Shows LanguageChoice as a card and closes it by its name.
 */
import { closeCard } from "../../state/pages/pages";
import { LanguageChoice } from "./LanguageChoice";

export function LanguageDialog() {
  return <LanguageChoice onClose={() => closeCard("LanguageDialog")} />;
}
