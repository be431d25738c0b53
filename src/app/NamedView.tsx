import type { ComponentType } from "react";
import type { ScreenCall } from "../shell/pages";
import { ErrorBoundary } from "../ui/ErrorBoundary";
import { namedViews } from "./screens";

/** Shows what a screen call names; a name that isn't in the table shows nothing. */
export function NamedView({ call: { name, subject } }: { readonly call: ScreenCall }) {
  // What opens a view by its name gives it the subject that it expects.
  const View = namedViews[name] as ComponentType<{ readonly subject?: ScreenCall["subject"] }> | undefined;
  if (!View) return null;
  return (
    <ErrorBoundary about={`${name} ${subject}`}>
      <View subject={subject} />
    </ErrorBoundary>
  );
}
