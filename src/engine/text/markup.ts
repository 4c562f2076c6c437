/** The style of a run of marked-up text. */
interface Styled {
  color?: string;
  bold?: boolean;
  link?: string;
}

/** Words, or a picture in their place. */
export interface MarkupRun extends Styled {
  text: string;
  picture?: { address: string; width?: number; height?: number };
}

type Attributes = Record<string, string>;

interface Token {
  kind: 'text' | 'span' | 'end' | 'picture';
  text: string;
  attributes: Attributes;
}

const TAG = /<(span|img|br)((?:\s+\w+(?:\s*=\s*(?:'[^']*'|"[^"]*"))?)*)\s*\/?>|<\/span\s*>/gi;
const ATTRIBUTE = /(\w+)(?:\s*=\s*(?:'([^']*)'|"([^"]*)"))?/g;
const PICTURE_END = /^<\/img\s*>/i;
/** A plain address below the game's resources: no scheme, no host, no way up. */
const OWN_RESOURCE = /^(?:[\w-]+\/)*[^\s/\\:%?#]+\.\w+$/;

function readAttributes(text = ''): Attributes {
  const found: Attributes = {};
  for (const [, name, single, double] of text.matchAll(ATTRIBUTE))
    found[name.toLowerCase()] = (single ?? double ?? '').replaceAll('&apos;', "'");
  return found;
}

function tokens(markup: string): Token[] {
  const found: Token[] = [];
  let from = 0;
  const add = (kind: Token['kind'], text: string, attributes: Attributes = {}) =>
    found.push({ kind, text, attributes });
  for (const { 0: tag, 1: name, 2: attributes, index } of markup.matchAll(TAG)) {
    if (index > from) add('text', markup.slice(from, index));
    from = index + tag.length;
    const kind = name?.toLowerCase();
    if (!kind) add('end', tag);
    else if (kind === 'br') add('text', '\n');
    else if (kind === 'span') add('span', tag, readAttributes(attributes));
    else {
      add('picture', tag, readAttributes(attributes));
      from += PICTURE_END.exec(markup.slice(from, from + 16))?.[0].length ?? 0;
    }
  }
  if (from < markup.length) add('text', markup.slice(from));
  return found;
}

/** Turns unmatched tags, and pictures without an address, into plain text. */
function disarm(found: Token[]): void {
  const open: Token[] = [];
  for (const token of found) {
    if (token.kind === 'span') open.push(token);
    else if (token.kind === 'end' && !open.pop()) token.kind = 'text';
    else if (token.kind === 'picture' && !token.attributes.src) token.kind = 'text';
  }
  for (const token of open) token.kind = 'text';
}

/** Merges adjacent text tokens, so that a broken tag between them does not split the letters. */
function joined(found: readonly Token[]): Token[] {
  const joint: Token[] = [];
  for (const token of found) {
    const last = joint.at(-1);
    if (token.kind === 'text' && last?.kind === 'text') last.text += token.text;
    else joint.push(token);
  }
  return joint;
}

function styleOf({ color, bold, href }: Attributes, around: Styled): Styled {
  return {
    color: color || around.color,
    bold: bold === undefined ? around.bold : bold !== 'false',
    link: href || around.link,
  };
}

const sizeOf = (text: string | undefined): number | undefined => Number.parseFloat(text ?? '') || undefined;

/**
 * Reads `<span color='#..' href='..' bold>…</span>`, `<br>` and `<img src='..' width='' height=''></img>`.
 * Anything else is text. A picture that is not one of the game's own resources is left out.
 * A quote inside a value is written `&apos;`.
 */
export function readMarkup(markup: string): MarkupRun[] {
  const found = tokens(markup);
  disarm(found);
  const styles: Styled[] = [{}];
  const stretches: MarkupRun[] = [];
  for (const { kind, text, attributes } of joined(found)) {
    const style = styles.at(-1)!;
    if (kind === 'span') styles.push(styleOf(attributes, style));
    else if (kind === 'end') styles.pop();
    else if (kind === 'text') stretches.push({ ...style, text });
    else if (OWN_RESOURCE.test(attributes.src)) {
      const { src, width, height } = attributes;
      stretches.push({ ...style, text: '', picture: { address: src, width: sizeOf(width), height: sizeOf(height) } });
    }
  }
  return stretches;
}
