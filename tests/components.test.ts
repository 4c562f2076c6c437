import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import '#generated/views';
import { AComponent } from '#core/component/AComponent';
import { classes, Node } from '#engine';
import { SCENE_PACK, type SceneNode, type ScenePack } from '#formats/scene';
import './stage';

const scenes: ScenePack = JSON.parse(readFileSync(`dist/scenes/${SCENE_PACK}`, 'utf8'));
/** Its scene is only a layout. */
const CITY = 'app/scene/city/MainCity';

const namesBelow = ({ children = [] }: SceneNode): string[] =>
  children.flatMap(child => [child.name ?? [], namesBelow(child)].flat());

test('no field of a component takes the place of a node in its scene', () => {
  const replaced = Object.values(scenes).flatMap(scene => {
    const type = classes.node(scene.type);
    if (!(type?.prototype instanceof AComponent) || !classes.sceneOf(type) || scene.type === CITY) return [];
    const component = new type() as unknown as Record<string, unknown>;
    return namesBelow(scene)
      .filter(name => !(component[name] instanceof Node))
      .map(name => `${scene.type}: ${name}`);
  });
  expect(replaced).toEqual([]);
});
