/*
 * Gives the same advice twice: in words for screen readers, with the names of the two menus, and
 * for the eye with signs in place of the names. Each version is kept from the other audience, so
 * nobody gets it double.
 */
import { homeScreenAdvice } from "../../rules/settings/homeScreen";
import { translateText } from "../../text/translate";
import { SignedText, signHere } from "../../ui/SignedText";

interface HomeScreenAdviceProps {
  readonly className?: string;
}

/** For players whose browser may delete the game. */
export function HomeScreenAdvice({ className }: HomeScreenAdviceProps) {
  return (
    <>
      <p className="only-spoken">
        {homeScreenAdvice(translateText("Settings Menu"), translateText("More Settings"))}
      </p>
      <p className={className} aria-hidden>
        <SignedText text={homeScreenAdvice(signHere, signHere)} signs={["settings", "moreSettings"]} />
      </p>
    </>
  );
}
