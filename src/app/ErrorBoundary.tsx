import { Component, type ReactNode } from "react";
import { BuildErrorPanel } from "./BuildErrorPanel";

interface Props {
  /** The page on show: an error is forgotten when another one takes its place. */
  readonly about?: string;
  readonly children: ReactNode;
  /** Places the panel that tells of an error, if not where the children were. */
  readonly lay?: (panel: ReactNode) => ReactNode;
}

/** Keeps the rest of the game in play when one part of it can't be drawn. */
export class ErrorBoundary extends Component<Props, { error?: Error; about?: string }> {
  override state: { error?: Error; about?: string } = { about: this.props.about };

  static getDerivedStateFromError(error: unknown) {
    return { error: error instanceof Error ? error : new Error(String(error)) };
  }

  static getDerivedStateFromProps(props: Props, state: { about?: string }) {
    return props.about === state.about ? null : { about: props.about, error: undefined };
  }

  override render() {
    const { children, lay = (panel) => panel } = this.props;
    return this.state.error ? lay(<BuildErrorPanel error={this.state.error} />) : children;
  }
}
