import type { SceneTimeline } from '#formats/scene';
import {
  comButton,
  frame,
  goldCaption,
  group,
  image,
  item,
  label,
  list,
  part,
  row,
  type Sample,
  script,
  sprite,
} from '../../kit';

const MIDDLE = { centerX: 0, anchorX: 0.5, anchorY: 0.5 } as const;

/** The window springs open round its chest. */
const opening: SceneTimeline = {
  length: 320,
  tracks: [
    {
      node: 'img_chest',
      property: 'zoom',
      keys: [
        [0, 0.3],
        [320, 1, 'back.out'],
      ],
    },
    {
      node: 'img_light',
      property: 'alpha',
      keys: [
        [0, 0],
        [320, 0.55],
      ],
    },
  ],
};

const output = (i: number) =>
  row(`box_money${i}`, { gap: 4, height: 40 }, [
    part('app/view/main/MainItem', `money${i}`, { width: 140 }),
    label({ text: '/5秒', fontSize: 19, color: 'note' }),
  ]);

/** The idle earnings: the rewards, the idle time, and the rates. */
export default {
  ...item('app/view/hangUp/HangUpDrop', { width: 660, height: 860, timelines: { ani1: opening } }, [
    image('img_light', {
      src: 'pack/a__shows/rays.png',
      ...MIDDLE,
      y: 90,
      width: 760,
      height: 760,
      tint: 0xffb84a,
      alpha: 0.55,
      blend: 'add',
      scripts: [script('core/script/SRotation', { duration: 14000 })],
    }),
    group('box', { left: 0, right: 0, top: 90, bottom: 0 }, [
      frame('paper', { mouseEnabled: true }),
      image('img_chest', { src: 'pack/a__hangUp/chest3.png', ...MIDDLE, y: -34, mouseEnabled: true }),
      frame('plate', { width: 360, height: 68, centerX: 0, top: 40 }, [
        goldCaption({
          text: '挂机奖励',
          fontSize: 32,
          centerX: 0,
          centerY: -3,
        }),
      ]),
      part('app/components/extend/HeadComp', 'head', { x: 44, y: 130, scaleX: 0.74, scaleY: 0.74 }),
      label('lbl_level', { fontSize: 24, x: 152, y: 136 }),
      part('app/components/base/Progress', 'exp', { x: 152, y: 176, width: 250 }),
      row('box_time', { gap: 8, right: 40, y: 140, height: 44 }, [
        image({ src: 'pack/a__hangUp/clock.png' }),
        label('lbl_time', { text: '00:00:00', fontSize: 28, color: 'good' }),
      ]),
      row({ gap: 18, centerX: 0, y: 236 }, [0, 1, 2].map(output)),
      frame('insetPaper', { left: 36, right: 36, y: 296, height: 330 }, [
        list('list', {
          cell: 'app/view/bag/comp/RewardItem',
          emptyText: '时间太短，还没有收获',
          columns: 4,
          gapX: 14,
          gapY: 12,
          x: 30,
          y: 22,
          width: 526,
          height: 290,
        }),
      ]),
      comButton('btn_close', { text: '确定', kind: 'ComBigButton', state: 'yellow', centerX: 0, bottom: 34 }),
      sprite('close', 'img_close', { right: -12, top: -12, pressed: true }),
    ]),
  ]),
  ground: 'paper',
};

const won = (attr: number, id: number, num: number) => ({ icon: { setItemJSON: { attr, id, num } } });
const money = (icon: string, lbl: string) => ({ icon: { src: `res/assets/icon/itemIcon/${icon}.png` }, lbl });

export const sample: Sample = {
  lbl_level: '等级:24',
  exp: { max: 28900, value: 12000 },
  lbl_time: '12:00:00',
  money0: money('coin', '12345'),
  money1: money('spirit_flame', '18'),
  money2: money('potion', '6.4'),
  list: [won(6, 0, 518400), won(2, 11007, 155520), won(8, 0, 55296), won(2, 11008, 240), won(2, 11002, 6)],
};
