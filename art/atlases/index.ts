import { defaultsByFile } from '#formats/folder';
import type { Sprites } from '../draw/sprite';

const FILES = import.meta.glob('./*.ts', { eager: true });

/** Every atlas of this folder's default exports. Several files may add pictures to one atlas. */
export function drawAtlases(): [name: string, sprites: Sprites][] {
  const atlases = new Map<string, Sprites>();
  for (const [file, drawers] of defaultsByFile<Record<string, () => Sprites>>(FILES))
    for (const [atlas, draw] of Object.entries(drawers)) {
      const others = atlases.get(atlas) ?? {};
      const sprites = draw();
      const twice = Object.keys(sprites).find(name => Object.hasOwn(others, name));
      if (twice) throw new Error(`art/atlases/${file.slice(2)}: the atlas ${atlas} has a picture ${twice} already`);
      atlases.set(atlas, { ...others, ...sprites });
    }
  return [...atlases];
}
