import {
  comButton,
  digits,
  FILL,
  frame,
  group,
  image,
  list,
  note,
  type Part,
  type Place,
  panel,
  part,
  row,
  type Sample,
  titlePlate,
  view,
} from './index';
import { backdrop } from './pictures';
import { paperFilter } from './shared';

const OWN = 'app/view/jjc/formation/';

export const slotRow = (name: string, place: Place): Part => part(`${OWN}SlotRow`, name, place);

interface Extras {
  title?: string | number;
  /** The class of the hero list's cells. */
  cell?: string;
  /** Further parts of the lower panel. */
  more?: Part[];
}

/** An arena's formation editor around its `rows`, which have 730 by 372 units. */
export const rowsEditor = (
  name: string,
  background: string,
  rows: Part[],
  { title = 1091008, cell = `${OWN}JJCBattleSetItem`, more = [] }: Extras = {},
): Part =>
  view(`${OWN}${name}`, [
    backdrop(`bg/${background}.jpg`),
    group('box_page', FILL, [
      group({ width: 750, centerX: 0, y: 84, height: 34 }, [titlePlate(undefined, title)]),
      group('box_rows', { width: 730, height: 372, centerX: 0, y: 128, mouseEnabled: true }, rows),
      frame('namePlate', { width: 380, height: 56, centerX: 0, y: 504 }),
      row({ gap: 2, centerX: 0, y: 506, height: 50 }, [
        image({ src: 'pack/battleSet/bs_power.png' }),
        digits('com_power', { font: 'power' }),
      ]),
      panel('paper', { width: 738, centerX: 0, top: 566, bottom: 124 }, [
        paperFilter('TypeSelectList', 'm_pSort', { centerX: 0, y: 24 }),
        list('list_item', {
          cell,
          emptyText: '这个分类里没有可以上阵的英雄',
          emptyKind: 'heroes',
          x: 38,
          width: 662,
          top: 122,
          bottom: 100,
          columns: 5,
          gapX: 14,
          gapY: 14,
          headroom: 14,
        }),
        part('app/view/battleSet/comp/BattleSkipCom', 'com_skip', { right: 36, bottom: 28 }),
        note('lbl_hint', { text: '点击英雄上阵或下阵，拖动可以调整位置', x: 40, bottom: 42 }),
        ...more,
      ]),
    ]),
    group('box_foot', { width: 540, centerX: -105, bottom: 0, height: 112 }, [
      part('app/view/battleSet/comp/BattleGuildSkillCom', 'com_guild', { x: 30, centerY: 0 }),
      comButton('btn_fight', { kind: 'ComBigButton', text: 1091009, state: 'yellow', width: 320, x: 215, centerY: 0 }),
    ]),
  ]);

export const EDITOR_SAMPLE: Sample = { com_power: '1286400', m_pSort: { init: 1 } };
