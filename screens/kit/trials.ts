/** Parts of the screens of the trials and the camp relics. */
import { column, group, list, panel, row } from './boxes';
import { comButton } from './components';
import { FILL, type Part, type Parts, type Place, part } from './node';
import { frame, image, sprite } from './pictures';
import { rewardRow } from './shared';
import { caption, goldCaption, heading, note } from './texts';
import { floorContents } from './towers';
import { item, popup } from './windows';

export const TRIAL_CAMPS = [1, 2, 3, 4, 5, 6];
export const sideArrow = (name: string, direction: -1 | 1, place: Place, more: Parts = []): Part =>
  group(name, { width: 72, height: 110, mouseEnabled: true, pressed: true, ...place }, [
    image({
      src: 'pack/hero/hero_arrow.png',
      width: 44,
      height: 78,
      anchorX: 0.5,
      scaleX: direction,
      x: 36,
      centerY: 0,
    }),
    ...more,
  ]);

/** A round button of the trials' atlas over its caption. */
export const trialButton = (name: string, picture: string, text: string, place: Place, more: Parts = []): Part =>
  group(name, { width: 96, height: 100, mouseEnabled: true, pressed: true, ...place }, [
    image({ src: `pack/superTask/${picture}.png`, centerX: 0 }),
    caption({ text, fontSize: 20, centerX: 0, bottom: 0 }),
    ...more,
  ]);

/** The enemies and rewards of a level, and its fight button. */
export const guardWindow = (type: string, title: number, fightText: number): Part =>
  popup(type, { title, width: 700, height: 590 }, [
    floorContents(),
    comButton('btn_fight', { text: fightText, kind: 'ComBigButton', state: 'yellow', centerX: 0, bottom: 36 }),
  ]);

/** A camp's level in a list: its number on a shield, its rewards from `rewardsX` on, and a button or a lock. */
export const levelCell = (type: string, rewardsX: number, more: Parts): Part =>
  item(type, { width: 650, height: 150, ground: 'paper' }, [
    frame('row'),
    image({ src: 'pack/superTask/shield.png', width: 88, height: 104, x: 16, centerY: -2 }, [
      goldCaption('lbl_number', { fontSize: 38, centerX: 0, centerY: -8 }),
    ]),
    rewardRow('rewards', { x: rewardsX, y: 24, width: 442 - rewardsX + 8, height: 100 }),
    image('img_first', { src: 'pack/superTask/first.png', x: rewardsX - 10, y: 8, mouseEnabled: false }),
    image('img_lock', { src: 'pack/a__com_ui/com_lock.png', width: 56, height: 56, right: 76, centerY: -2 }),
    ...more,
  ]);

export const fightCounter = (place: Place): Part =>
  frame('inset', { width: 320, height: 64, ...place }, [
    caption('lbl_count', { x: 22, centerY: 0 }),
    sprite('more', 'btn_add', { width: 54, height: 54, right: 6, centerY: 0, pressed: true }),
  ]);

// --- The relic challenge's schedule ------------------------------------------------------------

export const weekdayCell = (type: string, more: Parts): Part =>
  item(type, { width: 620, height: 70, ground: 'paper' }, [
    frame('row'),
    heading('lbl_day', { x: 34, centerY: -2 }),
    ...more,
  ]);

export const weekList = (name: string, cell: string, y: number): Part =>
  list(name, { cell: `app/view/shengqiTask/${cell}`, width: 620, height: 7 * 76, gapY: 6, centerX: 0, y });

export const COLUMN_TITLE = { fontSize: 22, color: '#fff0cf', centerY: 0 } as const;

export const tableHead = (place: Place, titles: Parts): Part =>
  image({ src: 'pack/a__com_ui/table_head.png', slice: '12,12,12,12', height: 40, centerX: 0, ...place }, titles);

/** A page of a window with tabs on its top border. */
export const borderPage = (type: string, height: number, children: Parts): Part =>
  item(type, { width: 690, height, ground: 'paper' }, [panel('paper', { ...FILL, mouseEnabled: true }), ...children]);

// --- The relics ------------------------------------------------------------------------------

export const ATTRIBUTE_ROW = 'app/view/shengWu/RelicAttributeRow';

const cost = (i: number): Part =>
  row(`box_cost${i}`, { gap: 6, height: 56 }, [
    group({ width: 56, height: 56 }, [
      part('app/components/extend/ItemIcon', `icon_cost${i}`, { scaleX: 0.46, scaleY: 0.46 }),
    ]),
    caption(`lbl_cost${i}`),
  ]);

/** The scene of a subclass of `RelicPanel`. `texts` are its headings and its word at the maximum. */
export const relicPanel = (type: string, texts: { gains: number; rank: number; max: number }, more: Parts): Part =>
  item(type, { width: 702, height: 270, ground: 'night' }, [
    frame('rowNight'),
    frame('inset', { x: 16, y: 18, width: 236, height: 232 }),
    column({ x: 34, y: 36, gap: 18 }, [
      heading({ text: texts.gains, color: 'gold' }),
      list('list_attr', { cell: ATTRIBUTE_ROW, width: 204, height: 138, gapY: 12 }),
    ]),
    note('lbl_empty', { text: '暂无加成', x: 36, y: 130, visible: false }),
    row({ x: 276, y: 20, gap: 14 }, [heading({ text: texts.rank, color: 'gold' }), heading('lbl_rank')]),
    row('box_costs', { centerX: 126, y: 116, gap: 36 }, [cost(0), cost(1)]),
    heading('lbl_max', { text: texts.max, fontSize: 34, color: 'good', centerX: 126, y: 150, visible: false }),
    comButton('btn_raise', { text: 2200002, state: 'yellow', width: 230, height: 70, centerX: 126, bottom: 18 }),
    ...more,
  ]);
