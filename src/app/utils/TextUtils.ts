import { TUtils } from '#client/tools/TUtils';
import { stringFormat, stringFormatArr } from '#core/config/stringFormat';
import { PathMgr } from '#core/utils/PathMgr';

/** The emoticons that a text can name by "[1]" to "[67]". */
export const Max_Emoticon_Num = 67;

const FULL_WIDTH: Record<string, string> = { '[': '［', ']': '］', '%': '％' };

/** More than four on one letter. Burmese words have up to four. */
const MANY_ACCENTS = /([\p{Mn}\p{Me}]{4})[\p{Mn}\p{Me}]+/gu;

const withSign = (colour: string): string => (colour.startsWith('#') ? colour : `#${colour}`);

const { setRichHtml, parseClickRich, parseColorRich, parseImgRich } = TUtils;

/** The markup of texts: "<color=ff0000>…</color>", "<clk=…>…</clk>", "[img]…[/img]". */
export const TextUtils = {
  /** Shows a text with its markup on a rich text, and gives back what that was given. */
  setRichHtml,
  parseClickRich,
  parseColorRich,
  parseImgRich,

  setColorString: (text: string | number, colour: string): string => `<color=${withSign(colour)}>${text}</color>`,

  stringFormat,
  stringFormatArr,

  /** The width of a text: one for each Latin letter, two for each Chinese one. */
  getStringTrueLength: (text: string): number => text.length + text.split('').filter(letter => letter > '\x80').length,

  /** The markup of a tappable link. */
  setClkFormat: (link: string | number, text: string | number, colour?: string): string =>
    `<clk=${link}>${colour ? `<color=${colour}>${text}</color>` : text}</clk>`,

  /** Turns the emoticons of a text into pictures. Other numbers in brackets are removed. */
  matchExpress: (text: string): string =>
    text.replace(/\[(\d+)\]/g, (_, number) => {
      const known = number >= 1 && number <= Max_Emoticon_Num;
      return known ? `[img]${PathMgr.getRes(`emoticon/emoticon_${Number(number)}.png`)}[/img]` : '';
    }),

  /**
   * What a player typed, as it may stand in a text with markup: chat lines, comments, notices, names. Only
   * emoticons keep their meaning. Every other square bracket becomes a full-width one, so no tag can form when a
   * later step removes or joins something. So does the sign of a placeholder. Line breaks become blanks.
   */
  fromPlayer: (text: string): string =>
    TextUtils.onOneLine(TextUtils.forSending(text)).replace(
      /\[\d+\]|[[\]]|%(?=[sd])/g,
      found => FULL_WIDTH[found] ?? found,
    ),

  /**
   * Line breaks become blanks, and accents that would pile up over other lines are left out. For what a player typed and
   * a plain label shows where others look, too.
   */
  onOneLine: (text: string): string => text.replace(/[\r\n]+/g, ' ').replace(MANY_ACCENTS, '$1'),

  /** What a player typed, as it is sent to the server. Not safe to show: that needs `fromPlayer`. */
  forSending: (text: string): string => TextUtils.delRichImg(TextUtils.delHtmlTag(text)),

  delHtmlTag: (text: string): string => text.replace(/[<>]/g, '*'),
  delRichImg: (text: string): string => text.replace(/\[\/?img\]/g, 'img'),
};
