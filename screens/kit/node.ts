import type { SceneNode, SceneScript, SceneTimeline, SceneValue } from '#formats/scene';

/** The background of texts, which decides their colours. */
export type Ground = 'paper' | 'night';

/** A node of a description: what scenes hold, before colours and pictures have their final values. */
export interface Part extends SceneNode {
  ground?: Ground;
  children?: Part[];
}

export type Parts = readonly Part[];

/** What every node takes: its place in the parent, its size, its state. */
export interface Place {
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  /** Distances to the parent's edges; two opposite ones stretch the node. */
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  /** Distances from the parent's middle. */
  centerX?: number;
  centerY?: number;
  /** The point around which the node turns and grows, 0 to 1 of its size. */
  anchorX?: number;
  anchorY?: number;
  scaleX?: number;
  scaleY?: number;
  rotation?: number;
  alpha?: number;
  visible?: boolean;
  active?: boolean;
  gray?: boolean;
  mouseEnabled?: boolean;
  mouseThrough?: boolean;
  /** Cuts off what reaches beyond its size, which it needs for that. */
  clipped?: boolean;
  /** Shrinks a little around its middle while it is pressed. */
  pressed?: boolean;
  scripts?: SceneScript[];
  timelines?: Record<string, SceneTimeline>;
}

/** Stretches a node over its parent. */
export const FILL = { left: 0, right: 0, top: 0, bottom: 0 } as const;

/** Every helper takes a name, options and children, and each of them may be left out. */
export type Args<Options> =
  | [name?: string, options?: Options, children?: Parts]
  | [name: string, children: Parts]
  | [options: Options, children?: Parts]
  | [children: Parts];

export interface Read<Options> {
  name?: string;
  options: Options;
  children: Parts;
}

export function read<Options>(args: Args<Options>): Read<Options> {
  const all = [...args] as unknown[];
  const name = Array.isArray(all[0]) || typeof all[0] === 'object' ? undefined : (all.shift() as string | undefined);
  const children = Array.isArray(all.at(-1)) ? (all.pop() as Parts) : [];
  return { name, options: (all[0] ?? {}) as Options, children };
}

/** A node of any type: an engine class, or a component by its path. */
export function part<Options extends Place>(type: string, ...args: Args<Options>): Part {
  const { name, options, children } = read(args);
  const { pressed, clipped, timelines, scripts: own = [], ...rest } = options;
  const scripts = pressed ? [PRESSED, ...own] : own;
  const place = { ...rest, ...(clipped && { clipRect: wholeSize(rest) }) };
  const props = Object.fromEntries(Object.entries(place).filter(([, value]) => value !== undefined));
  return {
    type,
    ...(name && { name }),
    ...(Object.keys(props).length && { props: props as Record<string, SceneValue> }),
    ...(scripts.length && { scripts }),
    ...(children.length && { children: [...children] }),
    ...(timelines && { timelines }),
  };
}

function wholeSize({ width, height }: Place) {
  if (!width || !height) throw new Error('what is clipped needs a size');
  return { x: 0, y: 0, width, height };
}

export const script = (type: string, props?: Record<string, SceneValue>): SceneScript => ({
  type,
  ...(props && { props }),
});

const PRESSED = script('core/script/ScaleClick');
