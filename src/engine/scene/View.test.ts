import { expect, test } from 'vitest';
import { buildNode, classes, Node, View } from '#engine';
import type { SceneNode } from '#formats/scene';

class Frame extends View {
  title = '';
  override build(): this {
    if (!this.numChildren) this.createView(FRAME);
    return this;
  }
}

const FRAME: SceneNode = {
  type: 'Frame',
  name: 'frame',
  props: { width: 100, height: 50, title: 'its own' },
  children: [{ type: 'Node', name: 'edge', props: { right: 0, width: 10 } }],
};

test('a scene has the last word on the components in it', () => {
  classes.add('Node', Node);
  classes.add('Frame', Frame);
  const props = { width: 300, title: 'another' };
  const frame = buildNode({ type: 'Frame', name: 'window', props, children: [{ type: 'Node' }] }, new Node()) as Frame;
  expect(frame).toMatchObject({ name: 'window', width: 300, height: 50, title: 'another' });
  expect([frame.childAt(0)!.x, frame.numChildren]).toEqual([290, 2]);
});
