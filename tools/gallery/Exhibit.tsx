import type { ReactNode } from "react";

interface ExhibitProps {
  readonly title: string;
  readonly children: ReactNode;
  /** As wide as the screen, one below the other. */
  readonly wide?: boolean;
}

/** One shared view in its states. */
export function Exhibit({ title, children, wide = false }: ExhibitProps) {
  return (
    <section className="exhibit">
      <h2>{title}</h2>
      {wide ? children : <div className="row">{children}</div>}
    </section>
  );
}

/** For taps that lead nowhere in the gallery. */
export const nowhere = () => {};
