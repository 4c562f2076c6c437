import type { SceneTimeline } from '#formats/scene';
import {
  caption,
  column,
  comButton,
  frame,
  group,
  image,
  item,
  list,
  type Part,
  part,
  row,
  type Sample,
} from '../../kit';

/** Where the emblem stands, from the upper edge of a screen that is as high as the design without its foot. */
const EMBLEM = 292;
const KEYS = 948;
/** The centre of the content below the emblem, relative to the screen's centre. */
const MIDDLE = 60;
const FILL = { left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: false };

const appear = (node: string): SceneTimeline => ({
  length: 700,
  tracks: [
    {
      node,
      property: 'alpha',
      keys: [
        [0, 0],
        [260, 0],
        [700, 1],
      ],
    },
  ],
});

/** Light from a point, below which the emblem falls into place. */
const light = (name: string, timeline: string, look: Look): Part => {
  const { picture, size, ...place } = look;
  const beam = { src: `pack/${picture}.png`, blend: 'add', width: size, height: size } as const;
  return group(name, { ...FILL, visible: false, timelines: { [timeline]: appear(`${name}Light`) } }, [
    group(`${name}Light`, FILL, [image({ ...beam, ...place, anchorX: 0.5, anchorY: 0.5, x: 375 })]),
  ]);
};
interface Look {
  picture: string;
  tint: number;
  alpha: number;
  y: number;
  size: number;
}

/** The rewards of a victory. */
const prizes = [
  group('box_star', { width: 510, height: 156, visible: false }, [
    frame('inset'),
    list('list_star', { cell: 'app/components/extend/BattleStarItem', width: 470, height: 156, gapY: 2, centerX: 0 }),
  ]),
  caption('lbl_round', { fontSize: 22, color: '#d9e2ff', visible: false }),
  part('app/components/pop/TitleSplit', 'com_title', { visible: false }),
  list('list_award', { cell: 'app/components/extend/SpAwardItem', columns: 4, gapX: 31, width: 529, height: 272 }),
  caption('lbl_tips', { fontSize: 24, color: 'gold', visible: false }),
];

export default item('app/view/battle/result/BattleResult', { width: 750, height: 1214, mouseThrough: true }, [
  light('box_winBg', 'ani_win', { picture: 'a__effects/glow', tint: 0xffb84a, alpha: 0.55, y: EMBLEM, size: 1500 }),
  light('box_failBg', 'ani_fail', { picture: 'a__shows/rays', tint: 0x6f86d8, alpha: 0.5, y: -80, size: 1900 }),
  group('bonePos', { x: 375, y: EMBLEM, mouseEnabled: false }),
  // Its prizes and hints take taps; a tap beside them reaches the mask, which closes the result.
  group('box_rest', { ...FILL, mouseEnabled: true, mouseThrough: true, visible: false }, [
    image('img_band', { src: 'pack/battle/win_band.png', slice: '28,0,28,0', left: 0, right: 0 }),
    caption('lbl_failTips', { fontSize: 24, color: '#d9e2ff', centerX: 0, y: 486 }),
    column('box_content', { align: 'center', gap: 16, centerX: 0, centerY: MIDDLE }, [
      group('box_div', { visible: false }),
      column('box_win', { align: 'center', gap: 14, visible: false }, prizes),
      list('list_fail', {
        cell: 'app/view/battle/result/BattleResultItem',
        direction: 'horizontal',
        gapX: 26,
        width: 598,
        height: 130,
        visible: false,
      }),
      caption('lbl_hurt', { fontSize: 28, color: 'gold', visible: false }),
    ]),
  ]),
  group('box_bottom', { left: 0, right: 0, top: KEYS, height: 180, visible: false }, [
    row('box_keys', { gap: 16, centerX: 0 }, [
      comButton('btn_sure', { kind: 'ComBigButton', state: 'yellow', width: 300 }),
      comButton('btn_oneSure', { kind: 'ComBigButton' }),
      comButton('btn_next', { kind: 'ComBigButton' }),
    ]),
    part('app/components/base/ACheckBox', 'checkbox', { right: 36, top: 110 }),
  ]),
  frame('blueBig', 'btn_info', { width: 80, height: 80, right: 34, top: KEYS, visible: false, pressed: true }, [
    image({ src: 'pack/battle/battle_info.png', centerX: 0, centerY: -3 }),
  ]),
]);

const prize = (attr: number, id: number, num: number) => ({ itemIcon: { setItemJSON: { attr, id, num } } });
export const sample: Sample = {
  box_winBg: { visible: true },
  bonePos: [{ type: 'Skeleton', src: 'res/assets/a__dragonbone/ShengLi/ShengLi.sk', showFrame: '2' }],
  box_rest: { visible: true },
  img_band: { y: 500, height: 346 },
  box_win: { visible: true },
  list_award: [prize(2, 11007, 400), prize(6, 0, 120_000), prize(2, 11008, 20), prize(2, 11001, 2), prize(2, 11003, 8)],
  box_bottom: { visible: true },
  btn_sure: { text: '确定(5)' },
  btn_oneSure: { visible: false },
  btn_next: { visible: false },
  checkbox: { visible: false },
  btn_info: { visible: true },
};
