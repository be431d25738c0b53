import type { ScreenCall } from "../state/cards";
import { cardKey } from "../state/pages";
import { translateText } from "../text/translate";
import { ErrorBoundary } from "../ui/ErrorBoundary";
import { HelpOverlayFrame } from "../ui/overlays/HelpOverlayFrame";
import { namedViews } from "./screens";

interface NamedViewProps {
  readonly call: ScreenCall;
  /** Gets rid of a view that can't be drawn; all others close themselves. */
  readonly onClose: () => void;
}

/** Shows what a screen call names. */
export function NamedView({ call, onClose }: NamedViewProps) {
  const View = namedViews[call.name];
  return (
    <ErrorBoundary
      about={cardKey(call)}
      lay={(panel) => (
        <HelpOverlayFrame label={translateText("there was an error")} onBackdropTap={onClose}>
          {panel}
        </HelpOverlayFrame>
      )}
    >
      <View subject={call.subject} />
    </ErrorBoundary>
  );
}
