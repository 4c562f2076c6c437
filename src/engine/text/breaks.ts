/** Combining characters, which take no space: accents, joiners, variation selectors. */
const JOINING = /^(?:\p{M}|[\u200b-\u200d\u2060\ufeff]|[\u{1f3fb}-\u{1f3ff}])$/u;
const JOINER = '\u200d';

/** Characters that never begin a line. */
const CLOSING = new Set(
  '!%),.:;?]}·°’”‰′″℃…—～、。〃々〉》」』】〕〗〞！％），．：；？］｝ー・ぁぃぅぇぉっゃゅょァィゥェォッャュョ',
);
/** Characters that never end a line. */
const OPENING = new Set('([{$£¥‘“〈《「『【〔〖〝（［｛＄￡￥');
/** Quotes may open or close, so a line breaks on neither side. */
const QUOTES = new Set('"\'');
const SPACES = new Set(' \t');

/** Whether a letter takes no room of its own. */
export const isJoining = (letter: string): boolean => letter > '\u02ff' && JOINING.test(letter);

/**
 * Whether a letter is full-width. In a Chinese font that is everything from the dashes and quotation marks upwards,
 * except the half-width forms.
 */
export function isWide(letter: string): boolean {
  const code = letter.codePointAt(0)!;
  return code >= 0x2010 && (code < 0xff61 || code > 0xffdc);
}

/** Whether two characters make one letter. */
export const isOneLetter = (before: string, after: string): boolean => isJoining(after) || before === JOINER;

/**
 * Whether a line may end between two letters: between Chinese characters and after spaces, never before
 * closing punctuation or inside words and numbers.
 */
export function mayBreak(before: string, after: string): boolean {
  if (SPACES.has(after) || isOneLetter(before, after)) return false;
  if (SPACES.has(before)) return true;
  if (CLOSING.has(after) || OPENING.has(before) || QUOTES.has(before) || QUOTES.has(after)) return false;
  return isWide(before) || isWide(after);
}
