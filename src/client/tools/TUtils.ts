const LINK = /<clk=(.*?)>(.*?)<\/clk>/g;
const COLOUR = /<color=(.*?)>(.*?)<\/color>/;
const PICTURE = /\[img\](.*?)\[\/img\]/g;

/** An attribute whose value may hold quotes. */
const attribute = (name: string, value: string): string => ` ${name}='${value.replaceAll("'", '&apos;')}'`;

/** Turns the markup of notices and agreements into rich text. */
export const TUtils = {
  setRichHtml(element: { content: string }, text: string): string {
    element.content = TUtils.toHtml(text);
    return element.content;
  },

  toHtml(text: string): string {
    const tags = TUtils.parseImgRich(TUtils.parseColorRich(TUtils.parseClickRich(text)));
    return tags.replace(/\r\n|\r|\n/g, '<br>');
  },

  parseClickRich: (text: string): string =>
    text.replace(LINK, (_, link, words) => `<span${attribute('href', link)}>${words}</span>`),

  /** Replaces one tag at a time, outermost first: colours may be nested. */
  parseColorRich(text: string): string {
    let out = text;
    for (let tag = COLOUR.exec(out); tag; tag = COLOUR.exec(out)) {
      const [all, colour, words] = tag;
      const code = colour.includes('#') ? colour.slice(0, 7) : `#${colour.slice(0, 6)}`;
      out = out.replace(all, () => `<span${attribute('color', code)}>${words}</span>`);
    }
    return out;
  },

  /** A picture may say its size: "[img]x.png#40#30[/img]". */
  parseImgRich: (text: string): string =>
    text.replace(PICTURE, (_, picture) => {
      const [src, width, height] = picture.split('#');
      const size = (width ? attribute('width', width) : '') + (height ? attribute('height', height) : '');
      return `<img${attribute('src', src)}${size}></img>`;
    }),

  objectLength: (record: object): number => Object.keys(record).length,

  /** A whole number from min to max, both included. */
  random: (min: number, max: number): number => Math.floor(Math.random() * (max - min + 1)) + min,
};
