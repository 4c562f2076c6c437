import type { SceneTimeline } from '#formats/scene';
import {
  caption,
  column,
  comButton,
  extendedHeader,
  goldCaption,
  group,
  image,
  label,
  list,
  note,
  type Part,
  type Place,
  panel,
  rewardRow,
  row,
  SAMPLE_REWARDS,
  type Sample,
  SCENERY,
  sprite,
  view,
} from '../../kit';

const slide = (
  node: string,
  property: string,
  from: number,
  to: number,
  ms: number,
  delay = 0,
): SceneTimeline['tracks'][number] => ({
  node,
  property,
  keys: [[0, from], ...(delay ? [[delay, from] as [number, number]] : []), [delay + ms, to, 'back.out']],
});
const fadeIn = (node: string): SceneTimeline['tracks'][number] => ({
  node,
  property: 'alpha',
  keys: [
    [0, 0],
    [500, 1],
  ],
});

const entrance: SceneTimeline = {
  length: 1300,
  tracks: [
    slide('box_top', 'y', -100, 254, 500),
    slide('btn_help', 'zoom', 0, 1, 300, 1000),
    slide('box_reward', 'bottom', 152, 252, 300),
    slide('box_fight', 'bottom', 48, 148, 300),
    slide('box_count', 'right', -300, 16, 500),
    fadeIn('box_reward'),
    fadeIn('box_fight'),
  ],
};

/** Above the chat button, which floats at the right edge. */
const arrow = (name: string, scaleX: number, place: Place): Part =>
  group(name, { width: 72, height: 110, bottom: 760, mouseEnabled: true, pressed: true, ...place }, [
    image({ src: 'pack/hero/hero_arrow.png', width: 44, height: 78, anchorX: 0.5, scaleX, x: 36, centerY: 0 }),
  ]);

const title = group('box_top', { width: 420, height: 76, centerX: 0, y: 254 }, [
  image({ src: 'pack/teamCopy/teamCopy_bg_1.png', centerX: 0 }),
  goldCaption('lbl_title', { fontSize: 34, centerX: 0, centerY: -7 }),
  sprite('help', 'btn_help', { x: 424, y: 8, pressed: true }),
]);

const rewards = panel('night', 'box_reward', { width: 560, height: 190, centerX: 0, bottom: 252 }, [
  label({ text: '通关奖励', color: 'gold', x: 34, y: 22 }),
  label('lbl_power', { fontSize: 22, right: 34, y: 24 }),
  rewardRow('rewards', { align: 'center', left: 30, right: 30, y: 62, height: 104 }),
]);

const fight = group('box_fight', { width: 280, height: 80, centerX: 0, bottom: 148 }, [
  comButton('btn_fight', { kind: 'IconBigButton', text: 1100016, state: 'yellow' }),
  row('box_lock', { centerX: 0, centerY: 0, visible: false }, [
    image({ src: 'pack/a__com_ui/com_lock.png', width: 52, height: 52 }),
    caption('lbl_lock', { fontSize: 26 }),
  ]),
]);

const counter = panel('paper', 'box_count', { width: 200, height: 92, right: 16, bottom: 144 }, [
  column({ centerX: 0, centerY: 0, gap: 0, align: 'center' }, [
    note('lbl_countName', { text: 1111007 }),
    label('lbl_count', { fontSize: 28 }),
  ]),
]);

export default view('app/view/daily/DailyMainView', [
  image('img_bgOld', { ...SCENERY, visible: false }),
  image('img_bg', { ...SCENERY, src: 'res/assets/aimages/bg/daily_bg.jpg', mouseEnabled: true }),
  group('box_model', { left: 0, right: 0, top: 0, bottom: 0 }),
  group('point_model', { width: 10, height: 10, centerX: 0, bottom: 510 }),
  // Hidden until the server's records have arrived.
  group('box_page', { left: 0, right: 0, top: 0, bottom: 0, visible: false, timelines: { entrance } }, [
    title,
    arrow('btn_left', -1, { left: 12 }),
    arrow('btn_right', 1, { right: 12 }),
    rewards,
    fight,
    counter,
  ]),
  group('box_tabs', { left: 0, right: 0, top: 0, height: 210 }, [
    list('list_tab', {
      cell: 'app/view/daily/DailyMainTabItem',
      direction: 'horizontal',
      selectEnable: true,
      gapX: 8,
      width: 704,
      height: 200,
      centerX: 0,
      y: 8,
    }),
    extendedHeader({ src: 'pack/daily/rail.png', left: 0, right: 0, y: -82, height: 100 }),
  ]),
]);

export const sample: Sample = {
  box_page: { visible: true },
  point_model: [{ type: 'Figure', width: 10, height: 5 }],
  lbl_title: '噩梦5',
  lbl_power: '推荐战力：1286400',
  rewards: { show: SAMPLE_REWARDS },
  btn_fight: { setItemJSON: { attr: 7, id: 0, num: 50 } },
  lbl_countName: '可购买次数',
  lbl_count: '2/3',
  list_tab: ['金币副本', '升级副本', '英雄副本', '铭文副本'].map((lbl_name, i) => ({
    lbl_name,
    img_icon: { src: `pack/daily/daily_${i + 1}.png` },
    img_selected: { visible: i === 0 },
    img_lock: { visible: i === 3 },
  })),
};
