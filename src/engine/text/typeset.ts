import type { Size } from '../base/geometry';
import type { Picture } from '../draw/Drawing';
import { isOneLetter, mayBreak } from './breaks';
import type { TextLook } from './look';
import { widthOf } from './measure';

/** An inline picture. It takes its space even before it is loaded. */
export interface Inset extends Size {
  picture: Picture | null;
}

/** A run to lay out: text in one style, or one inline picture. */
export interface TextRun {
  text: string;
  look: TextLook;
  inset?: Inset;
  /** What a tap on it reports. */
  link?: string;
}

/** The letter that stands for an inset. */
export const INSET_CHARACTER = '\ufffc';

interface Part {
  from: TextRun;
  text: string;
}

/** A part at its place in the line. */
export interface Piece extends Part {
  x: number;
  width: number;
  /** The share of its natural width that it is drawn with. */
  squeeze: number;
}

interface Line {
  pieces: Piece[];
  top: number;
  width: number;
  height: number;
}

export interface Typeset extends Size {
  lines: Line[];
}

export interface TypesetOptions {
  /** Lines break where they would be wider. */
  room: number;
  /** The least height of a line; 0 takes it from the letters. */
  lineHeight: number;
  /** Space between two lines. */
  leading: number;
  /** What is more is cut off and ends in "…"; 0 is no limit. */
  maxLines: number;
  /** A wider text is drawn narrower, but not lower; 0 is no limit. */
  maxWidth: number;
}

/** The height of a line for each unit of the font size. */
const NATURAL_HEIGHT = 1.2;
/** Tolerance for sums of widths. */
const CLOSE = 0.01;

const widthOfPart = ({ from, text }: Part): number =>
  from.inset ? from.inset.width : widthOf(text, from.look.fontSize, from.look.bold);

const widthOfAll = (parts: readonly Part[]): number => parts.reduce((sum, part) => sum + widthOfPart(part), 0);

function append(line: Part[], { from, text }: Part): void {
  const last = line.at(-1);
  if (last?.from === from && !from.inset) last.text += text;
  else line.push({ from, text });
}

function paragraphs(flow: readonly TextRun[]): Part[][] {
  const all: Part[][] = [[]];
  for (const from of flow)
    from.text.split(/\r?\n/).forEach((text, i) => {
      if (i) all.push([]);
      if (text) all.at(-1)!.push({ from, text });
    });
  return all;
}

/** Groups letters that stay together. */
function groups(parts: readonly Part[], apart: (before: string, after: string) => boolean): Part[][] {
  const all: Part[][] = [];
  let before = '';
  for (const { from, text } of parts)
    for (const letter of text) {
      if (!before || apart(before, letter)) all.push([]);
      append(all.at(-1)!, { from, text: letter });
      before = letter;
    }
  return all;
}

const anywhere = (before: string, after: string): boolean => !isOneLetter(before, after);

/** Spaces at the end of a line hang over it. */
function withoutSpaces(parts: readonly Part[]): Part[] {
  const last = parts.at(-1);
  return last ? [...parts.slice(0, -1), { from: last.from, text: last.text.trimEnd() }] : [];
}

function breakLines(paragraph: Part[], room: number): Part[][] {
  if (widthOfAll(paragraph) <= room + CLOSE) return [paragraph];
  const lines: Part[][] = [[]];
  let x = 0;
  const put = (group: Part[], whole: boolean): void => {
    const needs = widthOfAll(withoutSpaces(group));
    if (x > 0 && x + needs > room + CLOSE) {
      lines.push([]);
      x = 0;
    }
    if (whole && needs > room) {
      for (const letter of groups(group, anywhere)) put(letter, false);
      return;
    }
    for (const part of group) append(lines.at(-1)!, part);
    x += widthOfAll(group);
  };
  for (const word of groups(paragraph, mayBreak)) put(word, true);
  return lines.map(withoutSpaces);
}

/** Ends a line in "…", removing as many letters as needed. */
function cutShort(line: readonly Part[], room: number): Part[] {
  const letters = groups(line, anywhere);
  const last = line.at(-1);
  if (!last) return [];
  const dots = { from: { ...last.from, inset: undefined }, text: '…' };
  let width = widthOfAll(line) + widthOfPart(dots);
  while (letters.length && width > room + CLOSE) width -= widthOfAll(letters.pop()!);
  const short: Part[] = [];
  for (const part of letters.flat()) append(short, part);
  return [...short, dots];
}

/** Breaks the runs into lines and measures them. */
export function typeset(flow: readonly TextRun[], options: TypesetOptions): Typeset {
  const { room, lineHeight, leading, maxLines, maxWidth } = options;
  const set: Typeset = { lines: [], width: 0, height: 0 };
  if (!flow.some(({ text }) => text)) return set;
  const heightOf = ({ look, inset }: TextRun): number =>
    Math.max(inset?.height ?? 0, lineHeight || look.fontSize * NATURAL_HEIGHT);

  let lines = paragraphs(flow).flatMap(paragraph => breakLines(paragraph, room));
  if (maxLines && lines.length > maxLines) {
    lines = lines.slice(0, maxLines);
    lines.push(cutShort(lines.pop()!, room));
  }
  // All lines alike, or the last letters of a broken name would look larger.
  const squeeze = maxWidth > 0 ? Math.min(1, maxWidth / Math.max(...lines.map(widthOfAll))) : 1;
  for (const parts of lines) {
    const line: Line = { pieces: [], top: set.height + (set.lines.length ? leading : 0), width: 0, height: 0 };
    for (const part of parts) {
      const width = widthOfPart(part) * squeeze;
      line.pieces.push({ ...part, x: line.width, width, squeeze });
      line.width += width;
      line.height = Math.max(line.height, heightOf(part.from));
    }
    line.height ||= heightOf(flow[0]);
    set.lines.push(line);
    set.width = Math.max(set.width, line.width);
    set.height = line.top + line.height;
  }
  return set;
}
