import { TUtils } from '#client/tools/TUtils';
import type { RichText } from '#engine';

const LINK = /<clk=(.*?)>(.*?)<\/clk>/g;
const PICTURE = /\[img\](.*?)\[\/img\]/g;

/** Link values and addresses come from servers and players: none may end its attribute. */
const quoted = (value: string): string => (value.includes("'") ? `"${value.replaceAll('"', '')}"` : `'${value}'`);

/** The markup of the game's texts: colours, links and pictures. */
export class TextUtils {
  /** Shows a marked-up text, and returns it as rich text. */
  static setRichHtml(element: Pick<RichText, 'content'>, text: string): string {
    element.content = TextUtils.toHtml(text);
    return element.content;
  }

  static toHtml(text: string): string {
    const tags = TextUtils.parseImgRich(TextUtils.parseColorRich(TextUtils.parseClickRich(text)));
    return tags.replace(/\r\n|\r|\n/g, '<br>');
  }

  static parseClickRich(text: string): string {
    return text.replace(LINK, (_, link: string, words: string) => `<span href=${quoted(link)}>${words}</span>`);
  }

  static parseColorRich(text: string): string {
    return TUtils.parseColorRich(text);
  }

  /** A picture may say its size: "gem.png#40#40". */
  static parseImgRich(text: string): string {
    return text.replace(PICTURE, (_, picture: string) => {
      const [src, width, height] = picture.split('#');
      const size = `${width ? ` width='${width}'` : ''}${height ? ` height='${height}'` : ''}`;
      return `<img src=${quoted(src)}${size}></img>`;
    });
  }

  static setColorString(text: string, colour: string): string {
    return `<color=${colour.startsWith('#') ? colour : `#${colour}`}>${text}</color>`;
  }

  /** A link, with a colour if one is given. */
  static setClkFormat(link: string, text: string, colour?: string): string {
    return `<clk=${link}>${colour ? `<color=${colour}>${text}</color>` : text}</clk>`;
  }
}
