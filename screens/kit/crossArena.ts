import {
  caption,
  column,
  fixedPage,
  frame,
  group,
  image,
  list,
  type Part,
  type Place,
  part,
  row,
  swords,
  view,
} from './index';
import { backdrop } from './pictures';

export const CROSS = 'app/view/jjc/cross/';
export const PICTURES = 'pack/jjcCross/';

export const ATHLETE = { lbl_name: '芝士就是力量', lbl_power: '386.24万', lbl_server: 'S.12' };

/** A full screen over one of the arena's backgrounds. `children` stand in the lowest 1334 units, `foot` on the stage. */
export const crossPage = (
  name: string,
  background: string,
  children: Part[],
  foot: Part[] = [],
  timelines?: Place['timelines'],
): Part => view(`${CROSS}${name}`, [backdrop(`bg/${background}.jpg`), fixedPage(children), ...foot], timelines);

export const iconButton = (name: string, picture: string, text: string, place: Place): Part =>
  group(name, { width: 104, height: 108, mouseEnabled: true, pressed: true, ...place }, [
    image({ src: `${PICTURES}${picture}.png`, width: 88, height: 88, centerX: 0 }),
    caption({ text, fontSize: 22, centerX: 0, bottom: 0 }),
  ]);

/** Name, server and power below a figure. `showAthlete` fills them. */
export const namePlate = (y: number, more: Part[] = []): Part =>
  frame('rowNight', { width: 216, height: 84 + 30 * more.length, centerX: 0, y }, [
    column({ centerX: 0, y: 10, gap: 2, align: 'center' }, [
      caption('lbl_name', { fontSize: 24 }),
      row({ gap: 4 }, [
        caption('lbl_server', { fontSize: 19, color: '#9fd0ff' }),
        swords(24),
        caption('lbl_power', { fontSize: 20, color: '#ffe9a8' }),
      ]),
      ...more,
    ]),
  ]);

/** The list of a popup, above a foot of this height. */
export const rowsOf = (
  cell: string,
  emptyText: string,
  bottom: number,
  emptyKind: 'ranks' | 'records' = 'ranks',
  top = 56,
): Part => list('list', { cell: `${CROSS}${cell}`, emptyText, emptyKind, gapY: 6, left: 30, right: 30, top, bottom });

// --- Brackets ------------------------------------------------------------------------------

export const playerCard = (name: string, place: Place): Part => part(`${CROSS}JJCCrossPlayerView`, name, place);

export const resultButton = (name: string, x: number, y: number): Part =>
  image(name, { src: 'pack/jjc/replay.png', width: 56, height: 56, x: x - 28, y: y - 28, pressed: true });

type Point = readonly [x: number, y: number];
const LINE = 6;

/** The way from one place of a bracket to the next: across, then up or down. The named node is its lit form. */
export function path(name: string, [x1, y1]: Point, [x2, y2]: Point): Part[] {
  const lines = (picture: string) =>
    [
      { x: Math.min(x1, x2), y: y1, width: Math.abs(x2 - x1) + LINE, height: LINE },
      { x: x2, y: Math.min(y1, y2), width: LINE, height: Math.abs(y2 - y1) + LINE },
    ].map(({ x, y, ...size }) =>
      image({ src: `${PICTURES}${picture}.png`, x: x - LINE / 2, y: y - LINE / 2, ...size }),
    );
  return [group(lines('line')), group(name, { visible: false }, lines('line_lit'))];
}
