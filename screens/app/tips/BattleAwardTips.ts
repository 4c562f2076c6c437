import type { SceneTimeline } from '#formats/scene';
import { caption, comButton, group, image, item, list, type Sample } from '../../kit';

const EMBLEM = { x: 375, y: 292, mouseEnabled: false };

const ani1: SceneTimeline = {
  length: 700,
  tracks: [
    {
      node: '',
      property: 'alpha',
      keys: [
        [0, 0],
        [700, 0.55],
      ],
    },
  ],
};

export default item('app/view/tips/BattleAwardTips', { width: 750, height: 1160 }, [
  image('img_winbg', {
    src: 'pack/a__effects/glow.png',
    ...EMBLEM,
    anchorX: 0.5,
    anchorY: 0.5,
    width: 1500,
    height: 1500,
    tint: 0xffb84a,
    blend: 'add',
    timelines: { ani1 },
  }),
  group('win_pos1', EMBLEM),
  group('win_pos2', EMBLEM),
  group('box_win', { width: 750, y: 512, height: 500, visible: false }, [
    image('img_band', { src: 'res/assets/aimages/reward/band.png', slice: '12,0,12,0', width: 750, height: 240 }),
    list('list_reward', {
      cell: 'app/components/extend/SpAwardItem',
      columns: 4,
      gapX: 24,
      gapY: 20,
      width: 556,
      height: 400,
      centerX: 0,
      y: 30,
    }),
    caption('lbl_hurt', { fontSize: 26, color: 'gold', centerX: 0, y: 180, visible: false }),
  ]),
  group('box_bottom', { width: 750, y: 790, height: 80, visible: false }, [
    comButton('btn_sure', { kind: 'ComBigButton', text: '确定', state: 'yellow', centerX: 0 }),
  ]),
]);

const won = (attr: number, id: number, num: number) => ({ itemIcon: { setItemJSON: { attr, id, num } } });
export const sample: Sample = {
  win_pos2: [{ type: 'Skeleton', src: 'res/assets/a__dragonbone/ShengLi/ShengLi.sk', showFrame: '2' }],
  box_win: { visible: true },
  box_bottom: { visible: true },
  list_reward: [won(2, 11007, 400), won(6, 0, 120000), won(2, 11008, 20)],
  lbl_hurt: { text: '本轮总伤害：1286400', visible: true },
};
