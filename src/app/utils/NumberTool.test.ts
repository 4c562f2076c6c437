import { expect, test } from 'vitest';
import { NumberTool as N } from './NumberTool';

test.each([
  [N.add(0.1, 0.2), 0.3],
  [N.sub(0.3, 0.1), 0.2],
  [N.mul(1.1, 3), 3.3],
  [N.div(0.3, 0.1), 3],
  [N.add(1, undefined as never), Number.NaN],
  [N.clamp(0, 1, 7), 1],
  [N.clamp(0, 1, -7), 0],
  [N.getDirDegrees(Math.PI / 2), 90],
  [N.getDirDegrees(0), undefined],
  [N.getRadian({ x: 1, z: 1 }, { x: 3, z: 3 }), Math.PI / 4],
])('%d is %d', (made, wanted) => expect(made).toBe(wanted));
