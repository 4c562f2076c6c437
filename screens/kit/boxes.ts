import type { EmptyKind } from '#formats/emptyKinds';
import { type Args, type Ground, type Part, type Place, part, read } from './node';
import { frame } from './pictures';
import type { TextOptions } from './texts';

/** A container whose children position themselves. */
export const group = (...args: Args<Place>): Part => part('Node', ...args);

export interface BoxOptions extends Place {
  /** Between two children: 8 within a group, 12 between groups. */
  gap?: number;
  /** Alignment across the box; without it each child keeps its own position. */
  align?: 'start' | 'center' | 'end';
}

/** Children side by side. A hidden one gives up its place. */
export function row(...args: Args<BoxOptions>): Part {
  const { name, options, children } = read(args);
  return part('Row', name, { gap: 8, align: 'center', ...options }, children);
}

/** Children below each other. A hidden one gives up its place. */
export function column(...args: Args<BoxOptions>): Part {
  const { name, options, children } = read(args);
  return part('Column', name, { gap: 8, ...options }, children);
}

/** Empty room inside a row or column. */
export const spacer = (size: number): Part => part('Node', { width: size, height: size });

/** A parchment or dark panel. Texts on it get colours that are readable there. */
export function panel(ground: Ground, ...args: Args<Place>): Part {
  const { name, options, children } = read(args);
  return { ...part('Node', name, options, [frame(ground), ...children]), ground };
}

/** A scrolling viewport. */
export const scroll = (
  ...args: Args<Place & { direction?: 'vertical' | 'horizontal' | 'both'; headroom?: number }>
): Part => part('Panel', ...args);

export interface ListOptions extends Place {
  /** The class of its cells, by path. */
  cell?: string;
  direction?: 'vertical' | 'horizontal';
  gapX?: number;
  gapY?: number;
  /** As many as fit, unless a number is given: more than one make a grid. */
  columns?: number;
  rows?: number;
  /** A tap on a cell selects it. */
  selectEnable?: boolean;
  /** Extra area above and beside the list that is not clipped, for the cells' ornaments. */
  headroom?: number;
  /** Shown in the list's middle when it is given no items: a text, or the id of a language text. */
  emptyText?: string | number;
  /** Which picture stands below that text. By default a bag, as for goods. */
  emptyKind?: EmptyKind;
}

/** Shows the items of an array in equal cells. */
export const list = (...args: Args<ListOptions>): Part => part('List', ...args);

/** The notice that a screen shows itself in place of an empty list. */
export const emptyNotice = (name: string, kind: EmptyKind, place: Place & Pick<TextOptions, 'text'>): Part =>
  part<object>('app/components/pop/ItemEmpty', name, { kind, ...place });
