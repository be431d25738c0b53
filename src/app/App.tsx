import { type ComponentType, useInsertionEffect } from "react";
import { currentLanguage } from "../rules/settings/language";
import { GameFrame } from "../ui/GameFrame";
import { useGame } from "../ui/useGame";
import { FirstQuestions } from "../views/help/FirstQuestions";
import { getStage, getStartStatus, isBeforeGame } from "./stage";

interface AppProps {
  /** All but what a new player reads first, once it has arrived. */
  readonly Game?: ComponentType;
}

export function App({ Game }: AppProps) {
  // Draws the whole game anew in another language.
  const language = useGame(currentLanguage);
  // Letters and line heights follow from `lang`, so it comes before any view measures itself. While the game starts,
  // `index.html` has told already what it will speak.
  const isStarting = useGame(getStage) === "loading";
  useInsertionEffect(() => {
    if (!isStarting) document.documentElement.lang = language.locale.replace("_", "-");
  }, [isStarting, language]);
  const status = useGame(getStartStatus);
  return (
    <GameFrame>
      {useGame(isBeforeGame) && <FirstQuestions status={status} />}
      {Game && <Game />}
    </GameFrame>
  );
}
