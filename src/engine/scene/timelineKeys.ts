import type { SceneTrack } from '#formats/scene';
import { log } from '../base/log';
import { getOrCreate } from '../base/maps';
import { type Ease, easing } from '../time/easing';

export type Keys = SceneTrack['keys'];
export type Value = Keys[number][1];

const COLOUR = /^#[0-9a-f]{6}$/i;

const curves = new Map<string, Ease>();

/** The curve of a name such as "quad.out". */
const curveOf = (name: string): Ease => getOrCreate(curves, name, () => findCurve(name));

function findCurve(name: string): Ease {
  const [family, part] = name.split('.');
  const found = (easing as Record<string, Ease | Record<string, Ease>>)[family];
  const ease = typeof found === 'function' ? found : found?.[part];
  if (!ease) log.error('no easing of this name', name);
  return ease ?? easing.linear;
}

function mixColours(from: string, to: string, share: number): string {
  const [a, b] = [from, to].map(text => Number.parseInt(text.slice(1), 16));
  const mixed = [16, 8, 0].reduce((sum, bits) => {
    const start = (a >> bits) & 255;
    return sum | (Math.round(start + (((b >> bits) & 255) - start) * share) << bits);
  }, 0);
  return `#${mixed.toString(16).padStart(6, '0')}`;
}

/**
 * The value at a time. Numbers and colours are interpolated, other values hold until the next key. Clamped to the first
 * and last key.
 */
export function valueAt(keys: Keys, ms: number): Value {
  let next = 0;
  while (next < keys.length && keys[next][0] <= ms) next++;
  if (next === 0) return keys[0][1];
  const [start, from] = keys[next - 1];
  if (next === keys.length) return from;
  const [end, to, ease] = keys[next];
  const share = ease ? curveOf(ease)(ms - start, 0, 1, end - start) : (ms - start) / (end - start);
  if (typeof from === 'number' && typeof to === 'number') return from + (to - from) * share;
  if (COLOUR.test(String(from)) && COLOUR.test(String(to))) return mixColours(String(from), String(to), share);
  return from;
}
