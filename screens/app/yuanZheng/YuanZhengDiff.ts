import type { SceneTimeline } from '#formats/scene';
import { caption, comButton, group, item, part, sprite, titlePlate } from '../../kit';

const late = (node: string, property: string, from: number, to: number): SceneTimeline['tracks'][number] => ({
  node,
  property,
  keys: [
    [0, from],
    [300, from],
    [600, to],
  ],
});

const entrance: SceneTimeline = {
  length: 600,
  tracks: [
    late('box_sure', 'scaleX', 0, 1),
    late('box_sure', 'scaleY', 0, 1),
    late('lbl_des', 'y', 964, 864),
    late('lbl_des', 'alpha', 0, 1),
  ],
};

export default item('app/view/yuanZheng/YuanZhengDiffView', { width: 750, height: 990, timelines: { entrance } }, [
  group({ width: 750, height: 70, y: 16 }, [titlePlate(undefined, '选择难度')]),
  sprite('help', 'btn_help', { x: 570, y: -12, pressed: true }),
  ...[1, 2, 3].map(n => part('app/view/yuanZheng/YuanZhengDiffCard', `card${n}`, { x: 30, y: 96 + (n - 1) * 257 })),
  caption('lbl_des', { text: 1100012, centerX: 0, y: 864 }),
  group('box_sure', { width: 320, height: 80, x: 375, y: 938, anchorX: 0.5, anchorY: 0.5 }, [
    comButton('btn_sure', { kind: 'ComBigButton', text: 1100009, state: 'yellow', width: 320 }),
  ]),
]);
