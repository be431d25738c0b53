import type { ReactNode } from "react";
import type { ScreenCall } from "../state/pages/cards";
import { cardKey } from "../state/pages/pages";
import { translateText } from "../text/translate";
import { HelpOverlayFrame } from "../ui/overlays/HelpOverlayFrame";
import { onItsWayText } from "./BeingFetched";
import { ErrorBoundary } from "./ErrorBoundary";
import { LayMeanwhile } from "./lateView";
import { namedViews } from "./screens";

interface NamedViewProps {
  readonly call: ScreenCall;
  /** Gets rid of a view that can't be drawn; all others close themselves. */
  readonly onClose: () => void;
}

/** Shows what a screen call names. */
export function NamedView({ call, onClose }: NamedViewProps) {
  const View = namedViews[call.name];
  const layUnder = (label: string) => (panel: ReactNode) => (
    <HelpOverlayFrame label={label} onBackdropTap={onClose}>
      {panel}
    </HelpOverlayFrame>
  );
  return (
    <ErrorBoundary about={cardKey(call)} lay={layUnder(translateText("there was an error"))}>
      <LayMeanwhile value={layUnder(onItsWayText())}>
        <View subject={call.subject} />
      </LayMeanwhile>
    </ErrorBoundary>
  );
}
