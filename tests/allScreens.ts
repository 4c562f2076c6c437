import { readFileSync } from 'node:fs';
import '#generated/views';
import { AView } from '#core/base/AView';
import { classes } from '#engine';
import { SCENE_PACK, type ScenePack } from '#formats/scene';

export interface Named {
  /** Of its class. */
  name: string;
  /** Of its scene file. */
  address: string;
}
export interface Screen extends Named {
  /** It fills the stage. */
  isFull: boolean;
}

/** The environment variable SCREENS narrows the general tests to the screens with one of its words: "daily,bag". */
export function isWanted({ name, address }: Named): boolean {
  const words = process.env.SCREENS?.toLowerCase().split(',');
  return !words || words.some(word => word && `${name} ${address}`.toLowerCase().includes(word));
}

/** Every scene whose root is a view. */
export function allScreens(pack: ScenePack = JSON.parse(readFileSync(`dist/scenes/${SCENE_PACK}`, 'utf8'))): Screen[] {
  return Object.entries(pack).flatMap(([address, { type, props }]) => {
    const view = classes.node(type);
    return view?.prototype instanceof AView
      ? [{ name: view.name, address, isFull: !props?.width && !props?.height }]
      : [];
  });
}
