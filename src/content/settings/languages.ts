import type { LanguageOption } from "./types";

/** In the order in which the player chooses among them. English comes first: all texts begin there. */
export const supportedLanguages: readonly [LanguageOption, ...LanguageOption[]] = [
  { nativeName: "English", locale: "en_US", flagImage: "flag-united-kingdom.png" },
  { nativeName: "Español", locale: "es_ES", flagImage: "flag-spain.png" },
  { nativeName: "Français", locale: "fr_FR", flagImage: "flag-france.png" },
  { nativeName: "Deutsch", locale: "de_DE", flagImage: "flag-germany.png" },
  { nativeName: "Italiano", locale: "it_IT", flagImage: "flag-italy.png" },
  { nativeName: "Português", locale: "pt_BR", flagImage: "flag-brazil.png" },
  { nativeName: "Nederlands", locale: "nl_NL", flagImage: "flag-netherlands.png" },
  { nativeName: "Svenska", locale: "sv_SE", flagImage: "flag-sweden.png" },
  { nativeName: "Polski", locale: "pl_PL", flagImage: "flag-poland.png" },
  { nativeName: "Čeština", locale: "cs_CZ", flagImage: "flag-czech.png" },
  { nativeName: "Română", locale: "ro_RO", flagImage: "flag-romania.png" },
  { nativeName: "Türkçe", locale: "tr_TR", flagImage: "flag-turkey.png" },
  { nativeName: "Українська", locale: "uk_UA", flagImage: "flag-ukraine.png" },
  { nativeName: "Русский", locale: "ru_RU", flagImage: "flag-russia.png" },
  { nativeName: "हिन्दी", locale: "hi_IN", flagImage: "flag-india.png" },
  { nativeName: "ไทย", locale: "th_TH", flagImage: "flag-thailand.png" },
  { nativeName: "Tiếng Việt", locale: "vi_VN", flagImage: "flag-vietnam.png" },
  { nativeName: "日本語", locale: "ja_JP", flagImage: "flag-japan.png" },
  { nativeName: "한국어", locale: "ko_KR", flagImage: "flag-korea.png" },
  { nativeName: "中文", locale: "zh_CN", flagImage: "flag-china.png" },
  { nativeName: "繁體中文", locale: "zh_TW", flagImage: "flag-taiwan.png" },
];
