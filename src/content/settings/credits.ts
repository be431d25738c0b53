export interface Credit {
  /** Whose work it is, what it is called and under which licence it may be used. */
  readonly names: string;
  readonly address: string;
}

/** The works of others that the game's pictures, letters and music are made with. */
export const credits: readonly Credit[] = [
  {
    names: "Game Icons by Lorc, Delapouite, Skoll, sbed and others (CC BY 3.0, recoloured)",
    address: "https://game-icons.net/about.html",
  },
  {
    names: "Fluent Emoji by Microsoft Corporation (MIT)",
    address: "https://github.com/microsoft/fluentui-emoji",
  },
  { names: "Circle Flags by HatScripts (MIT)", address: "https://github.com/HatScripts/circle-flags" },
  {
    names: "Material Design Icons by Austin Andrews and the Pictogrammers (Apache 2.0)",
    address: "https://pictogrammers.com/library/mdi/",
  },
  { names: "Chivo by Omnibus-Type (OFL 1.1)", address: "https://github.com/Omnibus-Type/Chivo" },
  {
    names: "Pirata One by Rodrigo Fuenzalida, Nicolas Massi (OFL 1.1)",
    address: "https://fonts.google.com/specimen/Pirata+One",
  },
  {
    names: "MuseScore General by S. Christian Collins, Frank Wen, Michael Cowgill (MIT)",
    address: "https://ftp.osuosl.org/pub/musescore/soundfont/MuseScore_General/",
  },
];
