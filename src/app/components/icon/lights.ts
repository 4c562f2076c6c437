import { PathMgr } from '#core/utils/PathMgr';
import { type Node, Pool, Skeleton } from '#engine';

/** Their lines are drawn for frames of 104; the icons on the screens are larger. */
const SCALE = 121 / 104;

const LIGHTS = {
  item: { address: PathMgr.getDragonbone('BianYuanGuang_A'), clip: '2', scale: SCALE },
  hero: { address: PathMgr.getDragonbone('hero/hero_item', false), clip: 0, scale: SCALE },
  card: { address: PathMgr.getDragonbone('hero/hero_card', false), clip: 0, scale: 1 },
};
type Kind = keyof typeof LIGHTS;

const poolOf = (kind: Kind): string => `light ${kind}`;

function make(kind: Kind): Skeleton {
  const { address, scale } = LIGHTS[kind];
  const light = new Skeleton(address);
  light.setScale(scale);
  light.centerX = light.centerY = 0;
  return light;
}

/**
 * Adds or removes the running light of a frame, and returns the current one. Lights are pooled, as list cells are
 * reused.
 */
export function shine(frame: Node, kind: Kind, light: Skeleton | null, on: boolean): Skeleton | null {
  if (on) return light ?? frame.addChild(Pool.take(poolOf(kind), () => make(kind))).play(LIGHTS[kind].clip, true);
  if (light) Pool.give(poolOf(kind), light);
  return null;
}
