export interface Language {
  /** The name of its list of common words. */
  common: string;
  /** The word list of a text recogniser: all words that are accepted. */
  list?: string;
  dictionary?: string;
  /** Debian's packages with both. */
  packages: readonly string[];
  /** A word as it stands on the board. */
  letters: RegExp;
  /** Letters that keep their marks; all others lose them, as in the crosswords of the country. */
  marked?: string;
  /** Letters that are written as others. */
  same?: Readonly<Record<string, string>>;
  /** Whether the dictionary's own entries are the basic forms of words. */
  hasBasicForms?: boolean;
}

const latin = /^[a-z]+$/;

/** Languages whose words are laid from single letters. */
export const alphabets: Readonly<Record<string, Language>> = {
  en: {
    common: 'english',
    dictionary: 'en_US',
    packages: ['wamerican', 'wbritish', 'hunspell-en-us'],
    letters: latin,
    hasBasicForms: true,
  },
  es: {
    common: 'spanish',
    list: 'spa',
    dictionary: 'es_ES',
    packages: ['tesseract-ocr-spa', 'hunspell-es'],
    letters: /^[a-zñ]+$/,
    marked: 'ñ',
    hasBasicForms: true,
  },
  de: {
    common: 'german',
    list: 'deu',
    dictionary: 'de_DE',
    packages: ['tesseract-ocr-deu', 'hunspell-de-de'],
    letters: /^[a-zäöü]+$/,
    marked: 'äöü',
    hasBasicForms: true,
  },
  pt: {
    common: 'portuguese',
    list: 'por',
    dictionary: 'pt_PT',
    packages: ['tesseract-ocr-por', 'hunspell-pt-pt'],
    letters: latin,
    hasBasicForms: true,
  },
  it: {
    common: 'italian',
    list: 'ita',
    dictionary: 'it_IT',
    packages: ['tesseract-ocr-ita', 'hunspell-it'],
    letters: latin,
    hasBasicForms: true,
  },
  fr: {
    common: 'french',
    list: 'fra',
    dictionary: 'fr',
    packages: ['tesseract-ocr-fra', 'hunspell-fr-classical'],
    letters: latin,
    same: { œ: 'oe', æ: 'ae' },
    hasBasicForms: true,
  },
  ru: {
    common: 'russian',
    list: 'rus',
    dictionary: 'ru_RU',
    packages: ['tesseract-ocr-rus', 'hunspell-ru'],
    letters: /^[а-я]+$/,
    marked: 'й',
    hasBasicForms: true,
  },
  tr: {
    common: 'turkish',
    list: 'tur',
    dictionary: 'tr_TR',
    packages: ['tesseract-ocr-tur', 'hunspell-tr'],
    letters: /^[a-zçğıöşü]+$/,
    marked: 'çğöşü',
    hasBasicForms: true,
  },
  pl: {
    common: 'polish',
    list: 'pol',
    dictionary: 'pl_PL',
    packages: ['tesseract-ocr-pol', 'hunspell-pl'],
    letters: /^[a-ząćęłńóśźż]+$/,
    marked: 'ąćęńóśźż',
    hasBasicForms: true,
  },
  cs: {
    common: 'czech',
    list: 'ces',
    dictionary: 'cs_CZ',
    packages: ['tesseract-ocr-ces', 'hunspell-cs'],
    letters: /^[a-záčďéěíňóřšťúůýž]+$/,
    marked: 'áčďéěíňóřšťúůýž',
    hasBasicForms: true,
  },
  id: {
    common: 'indonesian',
    list: 'ind',
    dictionary: 'id_ID',
    packages: ['tesseract-ocr-ind', 'hunspell-id'],
    letters: latin,
    hasBasicForms: true,
  },
  ms: {
    common: 'indonesian',
    list: 'msa',
    // There is none for Malay: of its list, what Indonesian knows too.
    dictionary: 'id_ID',
    packages: ['tesseract-ocr-msa', 'hunspell-id'],
    letters: latin,
    hasBasicForms: true,
  },
  he: {
    common: 'hebrew',
    list: 'heb',
    dictionary: 'he_IL',
    packages: ['tesseract-ocr-heb', 'hunspell-he'],
    letters: /^[א-ת]+$/,
    same: { ך: 'כ', ם: 'מ', ן: 'נ', ף: 'פ', ץ: 'צ' },
  },
  ar: {
    common: 'arabic',
    list: 'ara',
    dictionary: 'ar',
    packages: ['tesseract-ocr-ara', 'hunspell-ar'],
    letters: /^[ء-ي]+$/,
    marked: 'ؤئ',
  },
  vi: {
    common: 'vietnamese',
    list: 'vie',
    dictionary: 'vi_VN',
    packages: ['tesseract-ocr-vie', 'hunspell-vi'],
    letters: latin,
    same: { đ: 'd' },
  },
};

/** How a word is written on the board. */
export function spell({ marked = '', same = {} }: Language, word: string): string {
  return Array.from(word.normalize('NFC'), letter => {
    if (marked.includes(letter)) return letter;
    return same[letter] ?? letter.normalize('NFD').replace(/\p{M}/gu, '');
  }).join('');
}
