/** Marks that change the letter before them and take no room: accents, joiners, variation selectors. */
const JOINING = /^(?:\p{M}|[\u200b-\u200d\u2060\ufeff]|[\u{1f3fb}-\u{1f3ff}])$/u;
const JOINER = '\u200d';

/** They never begin a line. */
const CLOSING = new Set(
  '!%),.:;?]}·°’”‰′″℃…—～、。〃々〉》」』】〕〗〞！％），．：；？］｝ー・ぁぃぅぇぉっゃゅょァィゥェォッャュョ',
);
/** They never end one. */
const OPENING = new Set('([{$£¥‘“〈《「『【〔〖〝（［｛＄￡￥');
/** They may open or close, so that neither side is safe. */
const QUOTES = new Set('"\'');
const SPACES = new Set(' \t');

/** Whether a letter takes no room of its own. */
export const isJoining = (letter: string): boolean => letter > '\u02ff' && JOINING.test(letter);

/**
 * Whether a letter fills a whole square. A Chinese font draws everything so from the dashes and
 * quotation marks upwards, but for the half-width forms.
 */
export function isWide(letter: string): boolean {
  const code = letter.codePointAt(0)!;
  return code >= 0x2010 && (code < 0xff61 || code > 0xffdc);
}

/** Whether two characters make one letter. */
export const areOne = (before: string, after: string): boolean => isJoining(after) || before === JOINER;

/**
 * Whether a line may end between two letters: between Chinese characters and after spaces, never before
 * closing punctuation or inside words and numbers.
 */
export function mayBreak(before: string, after: string): boolean {
  if (SPACES.has(after) || areOne(before, after)) return false;
  if (SPACES.has(before)) return true;
  if (CLOSING.has(after) || OPENING.has(before) || QUOTES.has(before) || QUOTES.has(after)) return false;
  return isWide(before) || isWide(after);
}
