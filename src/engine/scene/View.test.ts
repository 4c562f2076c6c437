import { expect, test, vi } from 'vitest';
import { buildNode, classes, clock, files, Node, openScene, View } from '#engine';
import type { SceneNode } from '#formats/scene';
import { log } from '../base/log';
import { transports } from '../net/transports';

class Frame extends View {
  title = '';
}

const FRAME: SceneNode = {
  type: 'Frame',
  name: 'frame',
  props: { width: 100, height: 50, title: 'its own' },
  children: [{ type: 'Node', name: 'edge', props: { right: 0, width: 10 } }],
};

classes.add('Node', Node);
classes.add('Frame', Frame, 'frame.scene');
files.addScenes({ 'frame.scene': FRAME });

test('values in a scene override those of the components in it', () => {
  const props = { width: 300, title: 'another' };
  const frame = buildNode({ type: 'Frame', name: 'window', props, children: [{ type: 'Node' }] }, new Node()) as Frame;
  expect(frame).toMatchObject({ name: 'window', width: 300, height: 50, title: 'another' });
  expect([frame.childAt(0)!.x, frame.numChildren]).toEqual([290, 2]);
});

test('a size that code has set stays when the component is built', () => {
  const frame = new Node().addChild(new Frame().resize(200, 80));
  expect([frame.width, frame.height, frame.childAt(0)!.x]).toEqual([200, 80, 190]);
});

test('a scene that opens, and one that is missing, answer once and after the call', async () => {
  vi.spyOn(log, 'error').mockImplementation(() => {});
  transports.request = (_, outcome) => {
    outcome.fail('missing');
    return () => {};
  };
  const answers: unknown[] = [];
  for (const address of ['frame.scene', 'gone.scene']) openScene(address, answers, view => answers.push(view));
  expect(answers).toEqual([]);
  for (let i = 0; i < 20; i++) {
    clock.tick(1000);
    await Promise.resolve();
  }
  expect(answers).toEqual([expect.any(Frame), null]);
});
