import type { Node } from '#engine';

/** The sides of a frame around a hole. */
export enum ForceBgOri {
  Up = 1,
  Bottom = 2,
  Left = 3,
  Right = 4,
  Center = 5,
}

/** What a view names when a guide asks for a node. With a scale below 1 only its middle is meant. */
export interface GuideTarget {
  node: Node | null;
  scale: number;
}

/** A place on the stage, by its middle. */
export interface Spot {
  px: number;
  py: number;
  width: number;
  height: number;
}

/** An even size keeps the mask's pieces on whole pixels, without gaps. */
const even = (length: number): number => 2 * Math.ceil(length / 2 - 0.01);

/** A target's rectangle on the stage; null while it is off the stage. */
export function measure(target: GuideTarget | null): Spot | null {
  const node = target?.node;
  if (!node?.isLive) return null;
  const from = node.toStage(0, 0);
  const to = node.toStage(node.width, node.height);
  return {
    px: Math.round((from.x + to.x) / 2),
    py: Math.round((from.y + to.y) / 2),
    width: even(Math.abs(to.x - from.x) * target!.scale),
    height: even(Math.abs(to.y - from.y) * target!.scale),
  };
}
