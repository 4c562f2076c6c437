import { WHEEL_POSITIONS } from '#formats/draws';
import { column, group, list, panel, row } from './boxes';
import { comButton } from './components';
import { drawButtons, edgeButton, smallTabs, track } from './draws';
import { type Part, type Parts, part } from './node';
import { backdrop, frame, image } from './pictures';
import type { Sample } from './sample';
import { caption, note } from './texts';
import { belowTabs, view } from './windows';

const WHEEL = 540;
const RING = 600;
const PRIZE_RADIUS = 184;
const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };
const FOOT = 112;

const prize = (i: number): Part => {
  const angle = ((i + 0.5) * 2 * Math.PI) / WHEEL_POSITIONS;
  const x = Math.round(WHEEL / 2 + PRIZE_RADIUS * Math.sin(angle));
  const y = Math.round(WHEEL / 2 - PRIZE_RADIUS * Math.cos(angle));
  return part('app/view/fountain/FountainGoodItem', `item${i + 1}`, { ...MIDDLE, x, y, scaleX: 0.76, scaleY: 0.76 });
};

/** Code turns the half ring into its box. */
const luckHalf = (n: 1 | 2, rotation: number): Part =>
  group(`box_pro${n}`, { x: n === 1 ? RING / 2 : 0, width: RING / 2, height: RING, clipped: true }, [
    image(`img_pro${n}`, {
      src: `pack/fountain/luck_${n}.png`,
      width: RING / 2,
      height: RING,
      anchorX: n - 1,
      anchorY: 0.5,
      x: ((n - 1) * RING) / 2,
      y: RING / 2,
      rotation,
    }),
  ]);

const wheel = (picture: string): Part =>
  belowTabs({ width: RING, height: RING, centerX: 0, centerY: -168 }, [
    image({ src: 'res/assets/aimages/fountain/ring.png', width: RING + 20, height: RING + 20, x: -10, y: -10 }),
    luckHalf(1, 157),
    luckHalf(2, 180),
    group('m_pTable', { ...MIDDLE, width: WHEEL, height: WHEEL, x: RING / 2, y: RING / 2 }, [
      image({ src: `res/assets/aimages/fountain/${picture}.png`, width: WHEEL, height: WHEEL }),
      ...Array.from({ length: WHEEL_POSITIONS }, (_, i) => prize(i)),
    ]),
    image('m_pHand', { src: 'pack/fountain/hand.png', ...MIDDLE, width: 150, height: 280, x: RING / 2, y: RING / 2 }),
    frame('plate', { width: 290, height: 68, centerX: 0, y: RING - 56 }, [
      row({ centerX: 0, centerY: -3 }, [
        caption({ text: '幸运值', fontSize: 23, color: 'gold' }),
        caption('lbl_pro', { fontSize: 23 }),
      ]),
    ]),
  ]);

const logs = (): Part =>
  panel('paper', { left: 14, right: 14, bottom: 6, height: 172 }, [
    list('list_log', { cell: 'app/view/fountain/FounLogItem', width: 680, centerX: 0, top: 32, bottom: 18 }),
    note('lbl_logEmpty', { text: 1020019, centerX: 0, centerY: 6, visible: false }),
    smallTabs('list_logTab', 2, { x: 20, y: -32 }),
    caption('fTimesLb', { fontSize: 20, right: 24, y: -26 }),
  ]);

interface Extras {
  /** At the right edge, and above the draw buttons. */
  top?: Parts;
  bottom?: Parts;
}

/** A tab of the wishing pool. */
export function fountainPage(type: string, wheelPicture: string, { top = [], bottom = [] }: Extras = {}): Part {
  const entrance = { length: 300, tracks: [track('box_bottom', 'bottom', [FOOT - 100, FOOT], 300)] };
  return view(
    type,
    [
      backdrop('bg/fountain_bg.jpg', 'img_bg', { centerY: 0 }),
      wheel(wheelPicture),
      group('box_top', { left: 0, right: 0, top: 0, height: 320 }, [
        column({ x: 2, y: 96 }, [edgeButton('m_intro', 'book', '规则')]),
        // Between the two, notices scroll by.
        column({ x: 2, y: 260 }, [edgeButton('m_Tips', 'wheel', '概率')]),
        column({ right: 4, y: 96 }, top),
      ]),
      group('box_bottom', { left: 0, right: 0, bottom: FOOT, height: 460 }, [
        ...bottom,
        comButton('m_pRefBtn', { kind: 'IconButton', state: 'blue_small', width: 180, right: 20, bottom: 346 }),
        caption('lbl_time', { fontSize: 20, centerX: 265, bottom: 318 }),
        ...drawButtons('m_pBtn1', 'm_pBtn10', { bottom: 226 }),
        logs(),
      ]),
    ],
    { entrance },
  );
}

const coin = (num: number) => ({ setItemJSON: { attr: 2, id: 11013, num } });

export const fountainSample: Sample = {
  m_pBtn1: { text: '许愿1次', ...coin(1) },
  m_pBtn10: { text: '许愿10次', ...coin(10) },
  m_pRefBtn: { text: '免费刷新' },
  img_pro1: { rotation: 0 },
  lbl_pro: '50/100',
  lbl_time: '02:41:07 后重置',
  fTimesLb: '今日已许愿120/200次',
  list_logTab: [{ lbl_text: '全服记录', img_sel: { visible: true } }, { lbl_text: '个人记录' }],
  list_log: [{ lbl_text: '月下长歌 获得了 高级召唤券 ×3', lbl_time: '05-01 20:15' }],
};
