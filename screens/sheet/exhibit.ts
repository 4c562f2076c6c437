import { group } from '../kit/boxes';
import { type Part, type Place, part } from '../kit/node';
import { frame } from '../kit/pictures';
import type { Sample } from '../kit/sample';
import { caption, note } from '../kit/texts';
import { view } from '../kit/windows';

/** A component's own file. */
interface Screen {
  default: Part;
  sample?: Sample;
}

/** An element of the sheet, with its size. */
interface Exhibit {
  width: number;
  height: number;
  /** Its parts at a place of the sheet; samples for them are added to the given ones. */
  put(x: number, y: number, samples: Sample): Part[];
}

const nameOf = ({ type }: Part): string => type.slice(type.lastIndexOf('/') + 1);

const WIDTH = 2050;
const EDGE = 25;
const NAME = 24;
const WORDS = 22;
const GAP = 12;
/** Crests and red points reach beyond the size of what they adorn. */
const ROOM = 12;

/** Lays exhibits out in wrapping lines. */
function flow(all: readonly Exhibit[], width: number, gap: number): Exhibit {
  const places: { x: number; y: number }[] = [];
  let x = 0;
  let y = 0;
  let line = 0;
  let widest = 0;
  for (const one of all) {
    if (x && x + one.width > width) [x, y, line] = [0, y + line + gap, 0];
    places.push({ x, y });
    x += one.width + gap;
    line = Math.max(line, one.height);
    widest = Math.max(widest, x - gap);
  }
  const put: Exhibit['put'] = (left, top, samples) =>
    all.flatMap((one, i) => one.put(left + places[i].x, top + places[i].y, samples));
  return { width: widest, height: y + line, put };
}

const sizeOf = ({ props = {} }: Part, scale: number): { width: number; height: number } => ({
  width: Number(props.width ?? 750) * Number(props.scaleX ?? 1) * scale,
  height: Number(props.height ?? 1334) * Number(props.scaleY ?? 1) * scale,
});

let serial = 0;

export interface Look {
  /** Shows it smaller. */
  scale?: number;
  /** Properties of the component itself. */
  place?: Place;
  /** How broad a line of its states may be. */
  line?: number;
  /** What it needs beside its own size. */
  room?: { left?: number; right?: number; top?: number };
  /** It stands on parchment. */
  onPaper?: boolean;
}

/** A component in each of its states. What they are called stands below them. */
export function exhibit(screen: Screen, states: Record<string, Sample> = {}, look: Look = {}): Exhibit {
  const { scale = 1, place = {}, line = WIDTH - 2 * EDGE, onPaper = false } = look;
  const { left = onPaper ? 10 : 0, right = left, top = 0 } = look.room ?? {};
  const { type, props } = screen.default;
  const { width, height } = sizeOf({ type, props: { ...props, ...place } as Part['props'] }, scale);
  const all = Object.keys(states).length ? Object.entries(states) : [['', screen.sample ?? {}] as const];
  const words = all.some(([word]) => word) ? WORDS : 0;
  const ones = all.map(([word, sample]): Exhibit => {
    const name = `exhibit${serial++}`;
    const put: Exhibit['put'] = (x, y, samples) => {
      samples[name] = sample;
      const own = {
        x: x + left,
        y: y + top,
        width: width / scale,
        height: height / scale,
        scaleX: scale,
        scaleY: scale,
      };
      const under = { x, y: y + top + height + 3, width: width + left + right, height: WORDS };
      return [
        ...(onPaper ? [frame('row', { x, y: y - 6, width: width + left + right, height: height + 12 })] : []),
        group(own, [part(type, name, place)]),
        ...(word ? [group(under, [note({ text: word, fontSize: 16, centerX: 0 })])] : []),
      ];
    };
    return { width: width + left + right, height: top + height + words, put };
  });
  const inside = flow(ones, line, GAP);
  const put: Exhibit['put'] = (x, y, samples) => [
    caption({ text: nameOf(screen.default), fontSize: 16, color: 'note', x, y }),
    ...inside.put(x, y + NAME + ROOM, samples),
  ];
  return { width: Math.max(inside.width, nameOf(screen.default).length * 9), height: inside.height + NAME + ROOM, put };
}

const HEAD = 52;

/** What code makes without a screen of its own. */
export const made = (type: string, size: Required<Pick<Place, 'width' | 'height'>>, states: Record<string, Sample>) =>
  exhibit({ default: part(type, size) }, states, { place: size });

const KINDS = { prop: 2, gear: 3, relic: 4, crystal: 5, gold: 6, gems: 7, hero: 1, rune: 17, spirit: 19 } as const;
/** Something to own, as icons and costs take it. */
export const goods = (kind: keyof typeof KINDS, id: number, num: number): Sample => ({
  setItemJSON: { attr: KINDS[kind], id, num },
});

/** A sheet of everything, one shelf below the other: the screen, and what its parts show. */
export function sheet(shelves: Record<string, readonly Exhibit[]>): Required<Screen> {
  const sample: Sample = {};
  const parts: Part[] = [];
  let y = EDGE;
  for (const [title, exhibits] of Object.entries(shelves)) {
    const shelf = flow(exhibits, WIDTH - 2 * EDGE, 26);
    parts.push(
      caption({ text: title, fontSize: 28, color: 'gold', x: EDGE, y }),
      frame('bar', {
        x: EDGE + 30 * title.length + 20,
        y: y + 16,
        width: WIDTH - 2 * EDGE - 30 * title.length - 20,
        height: 3,
        alpha: 0.5,
      }),
      ...shelf.put(EDGE, y + HEAD, sample),
    );
    y += HEAD + shelf.height + 34;
  }
  const ground = frame('night', { x: -30, y: -30, width: WIDTH + 60, height: y + 60 });
  return { default: { ...view('View', [ground, ...parts]), props: { width: WIDTH, height: y } }, sample };
}
