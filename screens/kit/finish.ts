import type { SceneNode, SceneValue } from '#formats/scene';
import { colourOn } from './colours';
import type { Ground, Part } from './node';
import { KIT } from './pictures';

/** Turns a description into a scene: colours fit the ground, and common pictures come from the given atlas. */
export function finish({ ground, props, children, ...node }: Part, atlas: string, under: Ground = 'night'): SceneNode {
  const own = ground ?? under;
  return {
    ...node,
    ...(props && { props: finishProps(props, atlas, own) }),
    ...(children && { children: children.map(child => finish(child, atlas, own)) }),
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
