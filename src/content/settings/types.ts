export interface LanguageOption {
  /** What those who speak it call it. */
  readonly nativeName: string;
  /** The language and a country, such as "pt_BR". */
  readonly locale: string;
  readonly flagImage: string;
}
