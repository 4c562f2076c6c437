import { expect, test } from 'vitest';
import type { SceneNode } from '#formats/scene';
import { walk } from '../build/screens/owners';
import { readDescriptions } from '../build/screens/read';
import { classesOf } from '../build/screens/register';
import { photographs } from './gallery';
import { changes, type Point } from './kitPrint';

/** What stands at a point of the sheet. */
const standsAt =
  ({ x, y }: Point) =>
  ({ props = {} }: SceneNode): boolean => {
    const [left, top, width, height] = [props.x, props.y, props.width, props.height].map(Number);
    return x >= left - 16 && y >= top - 16 && x < left + width && y < top + height;
  };

// Where a component was meant to change: npm run gallery -- kit --keep
test('every component of the kit looks as it did', async () => {
  for await (const { scene, picture } of photographs(['kit'], undefined, true)) {
    const changed = new Set<string>();
    for (const point of await changes(picture)) {
      const exhibit = scene.children?.findLast(standsAt(point));
      changed.add(exhibit?.children?.[0].type ?? `${point.x}, ${point.y}`);
    }
    expect([...changed]).toEqual([]);
  }
});

test('no component is missing on the sheet', async () => {
  const { screens } = await readDescriptions();
  const scenes = new Map(screens.map(({ scene }) => [scene.type, scene]));
  const shown = new Set<string>();
  const look = (scene: SceneNode): void => {
    for (const type of [...walk(scene)].flatMap(classesOf)) {
      if (shown.has(type)) continue;
      shown.add(type);
      if (scenes.has(type)) look(scenes.get(type)!);
    }
  };
  look(screens.find(({ file }) => file === 'samples/kit')!.scene);
  // A feature's own components are not part of the kit.
  const isOwn = (type: string) => type.startsWith('app/components/');
  const parts = screens.filter(({ file, scene }) => /^(components|prefabs)\//.test(file) && isOwn(scene.type));
  expect(parts.filter(({ scene }) => !shown.has(scene.type)).map(({ file }) => file)).toEqual([]);
});
