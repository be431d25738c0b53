import type { ComponentType } from "react";
import type { CardName, CardSubjects, ScreenCall } from "../state/pages/cards";
import { type LateView, lateView } from "./lateView";

type CardModules = {
  readonly [Name in CardName]: () => Promise<{
    readonly [View in Name]: ComponentType<{ readonly subject: CardSubjects[Name] }>;
  }>;
};

/** What opens a card gives it the subject that its view expects: both are held to the same table. */
type CardView = LateView<{ readonly subject: ScreenCall["subject"] }>;

export function cardViews(modules: CardModules) {
  const views = Object.entries(modules).map(([name, fetchModule]) => {
    const fetchView = async () => (await fetchModule())[name as never] as CardView;
    return [name, lateView(fetchView)];
  });
  return Object.fromEntries(views) as { readonly [Name in CardName]: CardView };
}
