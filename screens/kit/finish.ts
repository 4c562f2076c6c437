import { COMMON_ATLAS, LAUNCH_ATLAS } from '#formats/kit';
import type { SceneNode, SceneValue } from '#formats/scene';
import { colourOn } from './colours';
import type { Ground, Part } from './node';
import { KIT } from './pictures';

/** The launcher or the game: they have different atlases and control classes. */
export interface Side {
  /** Where the common pictures stand. */
  atlas: string;
  /** Replacements for engine classes. */
  kinds?: Record<string, string>;
}

export const LAUNCHER: Side = { atlas: LAUNCH_ATLAS };
export const GAME: Side = {
  atlas: COMMON_ATLAS,
  kinds: {
    List: 'app/components/base/BaseList',
    RichText: 'app/components/base/ARichText',
  },
};

/** Turns a description into a scene: resolves colours by the ground, and pictures and controls by the side. */
export function finish(
  { ground, props, children, type, ...node }: Part,
  side: Side,
  under: Ground = 'night',
): SceneNode {
  const own = ground ?? under;
  return {
    type: side.kinds?.[type] ?? type,
    ...node,
    ...(props && { props: finishProps(props, side.atlas, own) }),
    ...(children && { children: children.map(child => finish(child, side, own)) }),
  };
}

function finishProps(props: Record<string, SceneValue>, atlas: string, ground: Ground): Record<string, SceneValue> {
  const done: Record<string, SceneValue> = {};
  for (const [key, value] of Object.entries(props)) {
    if (typeof value !== 'string') done[key] = value;
    else if (/color$/i.test(key)) done[key] = colourOn(ground, value);
    else done[key] = value.startsWith(KIT) ? atlas + value.slice(KIT.length) : value;
  }
  return done;
}
