import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { SkeletonFile } from '#formats/skeleton';
import { toUtf8 } from '../base/Bytes';
import { log } from '../base/log';
import { transports } from '../net/transports';
import { clock } from '../time';
import type { Node } from '../tree/Node';
import { Stage } from '../tree/Stage';
import { Skeleton } from './Skeleton';

const FLIP: SkeletonFile = {
  bones: [
    { name: 'root', x: 10 },
    { name: 'card', parent: 'root', rotation: 90 },
  ],
  slots: [{ name: 'replace', bone: 'card' }],
  clips: [
    { name: '1', length: 100 },
    {
      name: 'turn',
      length: 200,
      labels: [
        [0, 'start'],
        [150, 'showInfo'],
        [200, 'last'],
      ],
    },
    { name: 'turn on', length: 200, labels: [[150, 'isOn']] },
  ],
};

let files = 0;
let stage: Stage;
const errors = vi.spyOn(log, 'error').mockImplementation(() => {});

beforeEach(() => {
  stage = new Stage();
  transports.request = ({ url }, outcome) => {
    if (url.endsWith('.sk')) outcome.end(toUtf8(JSON.stringify(FLIP)).buffer);
    else outcome.fail('missing');
    return () => {};
  };
});
afterEach(() => errors.mockClear());

/** A skeleton that records its events. Each has its own file, not loaded yet. */
function playWithLog(labels: string[] = [], ending = 'sk') {
  const skeleton = stage.addChild(new Skeleton(`flip${++files}.${ending}`));
  const events: string[] = [];
  for (const event of ['completed', 'stopped'] as const) skeleton.on(event, null, () => events.push(event));
  for (const label of labels) skeleton.onLabel(label, null, () => events.push(label));
  return { skeleton, events };
}

/** Lets the file arrive. */
async function arrive(...skeletons: Skeleton[]): Promise<void> {
  while (!skeletons.every(skeleton => skeleton.isLoaded)) {
    clock.tick(500);
    await Promise.resolve();
  }
}

test('a clip requested before the file has loaded starts after it, and reports its labels and its end', async () => {
  const { skeleton, events } = playWithLog(['start', 'showInfo', 'last']);
  skeleton.play('turn');
  await arrive(skeleton);
  expect(events).toEqual([]);
  clock.tick(140);
  expect(events).toEqual(['start']);
  clock.tick(1000);
  expect(events).toEqual(['start', 'showInfo', 'last', 'completed', 'stopped']);
});

test('a loop reports each label once per pass, and its stop', async () => {
  const { skeleton, events } = playWithLog(['showInfo']);
  await arrive(skeleton);
  skeleton.play('turn', true);
  clock.tick(600);
  skeleton.stop();
  skeleton.stop();
  expect(events).toEqual(['showInfo', 'showInfo', 'showInfo', 'stopped']);
});

test('a loop that is asked for again goes on', async () => {
  const { skeleton, events } = playWithLog(['start', 'showInfo']);
  await arrive(skeleton);
  for (let pass = 0; pass < 4; pass++) {
    skeleton.play('turn', true);
    clock.tick(90);
  }
  expect(events).toEqual(['start', 'showInfo', 'start', 'showInfo']);
});

test('another loop of the same length begins where the first one was', async () => {
  const { skeleton, events } = playWithLog(['isOn']);
  await arrive(skeleton);
  skeleton.play('turn', true);
  clock.tick(140);
  skeleton.play('turn on', true);
  clock.tick(40);
  expect(events).toEqual(['isOn']);
});

test('a replaced clip posts no end event, also when a label handler replaces it', async () => {
  const { skeleton, events } = playWithLog(['last']);
  await arrive(skeleton);
  skeleton.play('turn').play(0);
  clock.tick(150);
  expect(events.splice(0)).toEqual(['completed', 'stopped'] as const);
  skeleton.onLabel('showInfo', null, () => skeleton.play(0));
  skeleton.play('turn');
  clock.tick(400);
  expect([events, skeleton.clip]).toEqual([['completed', 'stopped'], '1']);
});

test('an unknown label is reported at the end of the clip', async () => {
  const { skeleton, events } = playWithLog(['showInfo', 'typo']);
  await arrive(skeleton);
  skeleton.play('1');
  clock.tick(200);
  expect(events).toEqual(['typo', 'completed', 'stopped']);
  expect(errors).toHaveBeenCalledTimes(1);
});

test.each(['gone', 'sk'])('a missing file or clip is reported, plays and finishes (%s)', async ending => {
  const { skeleton, events } = playWithLog([], ending);
  skeleton.play('nowhere');
  await arrive(skeleton);
  clock.tick(1000);
  expect(events).toEqual(['completed', 'stopped']);
  expect(errors).toHaveBeenCalledOnce();
});

test('a skeleton animates while hidden, but not while off the stage', async () => {
  const { skeleton, events } = playWithLog();
  await arrive(skeleton);
  skeleton.play(0).removeSelf();
  clock.tick(1000);
  expect(events).toEqual([]);
  skeleton.visible = false;
  stage.addChild(skeleton);
  clock.tick(1000);
  expect(events).toEqual(['completed', 'stopped'] as const);
});

test('a single frame plays nothing, and a replaced picture stays', async () => {
  const { skeleton, events } = playWithLog();
  skeleton.showFrame('turn', 100);
  skeleton.setPicture('replace', 'card.png');
  await arrive(skeleton);
  clock.tick(1000);
  expect([events, skeleton.clip, skeleton.isPlaying]).toEqual([[], 'turn', false]);
  expect((skeleton.find('replace') as Node & { src: string }).src).toBe('card.png');
});

test('a clip whose file stalls reports its end without it, and shows its last frame later', async () => {
  let deliver = () => {};
  transports.request = ({ url }, outcome) => {
    // Other tests' pictures are still asked for.
    if (url.endsWith('.sk')) deliver = () => outcome.end(toUtf8(JSON.stringify(FLIP)).buffer);
    return () => {};
  };
  const { skeleton, events } = playWithLog(['showInfo']);
  // As a caller may do that ends whatever plays.
  skeleton.on('completed', null, () => skeleton.stop());
  skeleton.play('1');
  clock.tick(1000);
  skeleton.play('turn');
  clock.tick(2000);
  expect(events).toEqual([]);
  clock.tick(1000);
  expect([events, skeleton.isPlaying]).toEqual([['showInfo', 'completed', 'stopped'], false]);
  deliver();
  await arrive(skeleton);
  clock.tick(1000);
  expect([skeleton.clip, events.length, errors.mock.calls]).toEqual(['turn', 3, []]);
});
