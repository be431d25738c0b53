import { type CSSProperties, type ReactNode, useState } from "react";
import { currentLanguage } from "../../src/rules/settings/language";
import frame from "../../src/ui/GameFrame.module.css";
import { setUsableScreenSize } from "../../src/ui/sizes";
import { toneProperties } from "../../src/ui/toneProperties";
import { useGame } from "../../src/ui/useGame";
import "./gallery.css";
import { AssistiveRoom } from "./AssistiveRoom";
import { BarsRoom } from "./BarsRoom";
import { ButtonsRoom } from "./ButtonsRoom";
import { CardsRoom } from "./CardsRoom";
import { DialogsRoom } from "./DialogsRoom";
import { EventsRoom } from "./EventsRoom";
import { HelpsRoom } from "./HelpsRoom";
import { ItemsRoom } from "./ItemsRoom";
import { PagesRoom } from "./PagesRoom";
import { PanelsRoom } from "./PanelsRoom";
import { ScreenRoom } from "./ScreenRoom";

/** Each room is a page of its own, under its name behind the address's "#". */
const rooms: Readonly<Record<string, () => ReactNode>> = {
  screen: () => <ScreenRoom />,
  pages: () => <PagesRoom />,
  buttons: () => <ButtonsRoom />,
  bars: () => <BarsRoom />,
  items: () => <ItemsRoom />,
  cards: () => <CardsRoom />,
  helps: () => <HelpsRoom />,
  panels: () => <PanelsRoom />,
  events: () => <EventsRoom />,
  dialogs: () => <DialogsRoom />,
  assistive: () => <AssistiveRoom />,
};

export function Gallery() {
  const [{ innerWidth, innerHeight }] = useState(() => window);
  setUsableScreenSize(innerWidth, innerHeight);
  // Drawn from here, every text changes with the language.
  useGame(currentLanguage);
  const sizes = {
    "--w": `${innerWidth / 100}px`,
    "--h": `${innerHeight / 100}px`,
    "--t": `${innerHeight / 600}px`,
    height: "auto",
    ...toneProperties,
  } as CSSProperties;
  const name = window.location.hash.slice(1);
  return (
    <main className={frame.content} style={sizes}>
      <h1 className="only-spoken">{name || "Shared views"}</h1>
      {rooms[name]?.() ?? Object.keys(rooms).map((room) => <GalleryDoor key={room} room={room} />)}
    </main>
  );
}

function GalleryDoor({ room }: { readonly room: string }) {
  return (
    <p>
      <a href={`#${room}`} onClick={() => setTimeout(() => window.location.reload())}>
        {room}
      </a>
    </p>
  );
}
