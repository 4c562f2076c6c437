import { column, group, type ListOptions, list, row } from './boxes';
import { comButton } from './components';
import { itemRed } from './items';
import { type Part, type Parts, type Place, part } from './node';
import { frame, image } from './pictures';
import { paperFilter } from './shared';
import { caption, heading, label } from './texts';
import { tipsCard } from './tips';
import { closeHint, item, popup } from './windows';

const ICON = 'app/components/extend/ItemIcon';
const SLOT = { width: 121, height: 121, mouseEnabled: true };
const MIDDLE = { centerX: 0, centerY: 0 };

export const addMark = (place: Place = {}): Part => image('img_add', { src: 'pack/gear/add.png', ...MIDDLE, ...place });

/** The scene of a subclass of `GearSlot`. */
export const gearSlot = (name: string, over: Parts = []): Part =>
  item(`app/view/equip/slots/${name}`, SLOT, [
    part(ICON, 'icon'),
    image('img_outline', { width: 100, height: 100, ...MIDDLE, visible: false }),
    ...over,
    addMark(),
    itemRed(),
  ]);

export const equipSlot = (name: string, place: Place): Part => part('app/view/equip/slots/HeroEquipItem', name, place);

/** A hero's four parts, artifact and crystal, each at the place of its index. */
export const gearSlots = (placeOf: (index: number) => Place): Part[] => [
  ...[0, 1, 2, 3].map(i => equipSlot(`equip${i + 1}`, placeOf(i))),
  part('app/view/equip/slots/HeroShenqiItem', 'shenqi', placeOf(4)),
  part('app/view/equip/slots/HeroCrystalItem', 'crystal', placeOf(5)),
];

/** Items, four to a line, in a sunken field that is 574 wide. */
export const gearGrid = (cell: string, y: number, height: number, options: ListOptions = {}): Part[] => [
  frame('insetPaper', { width: 574, centerX: 0, y, height }),
  list('list', {
    cell,
    columns: 4,
    gapX: 18,
    gapY: 16,
    width: 538,
    centerX: 0,
    y: y + 14,
    height: height - 28,
    ...options,
  }),
];

export const GEAR_CELL = 'app/view/equip/comp/GearCell';

export const gearPicker = (type: string, title: string | number): Part =>
  popup(type, { title, height: 700 }, gearGrid(GEAR_CELL, 66, 590, { emptyText: '什么都没有' }));

export const gearAlbum = (type: string, title: string): Part =>
  popup(type, { title, height: 860 }, [
    ...gearGrid(GEAR_CELL, 66, 660, { emptyText: '没有这个品质的藏品' }),
    paperFilter('TypeSelectList2', 'sortType', { centerX: 0, y: 744 }),
  ]);

/** A piece before and after a change, on a night-blue panel that is 580 wide. */
export const beforeAndAfter = (y: number, height = 330): Part[] => [
  image({ src: 'res/assets/aimages/bg/gear_stage.png', width: 580, height, centerX: 0, y }),
  part('app/view/equip/comp/GearSide', 'side_now', { centerX: -150, y: y + 28 }),
  image('img_arrow', { src: 'pack/hero/hero_arrow.png', centerX: 0, y: y + 52 }),
  part('app/view/equip/comp/GearSide', 'side_next', { centerX: 150, y: y + 28 }),
];

export const costLine = (name: string, place: Place = {}): Part => part('app/view/equip/comp/CostLine', name, place);
export const costLines = (place: Place): Part =>
  row({ gap: 16, centerX: 0, ...place }, [costLine('cost1'), costLine('cost2')]);

export const countChooser = (place: Place): Part => part('app/view/equip/comp/CountChooser', 'com_count', place);

/** Five places of that size on an ellipse around a point, the first at the top. */
export const pentagon = (x: number, y: number, radiusX: number, radiusY: number, size: number): Place[] =>
  [0, 1, 2, 3, 4].map(i => ({
    x: Math.round(x + radiusX * Math.sin(0.4 * Math.PI * i) - size / 2),
    y: Math.round(y - radiusY * Math.cos(0.4 * Math.PI * i) - size / 2),
  }));

/** The scene of a subclass of `ManagerPage`. */
export const managerPage = (type: string, cell: string, text: number): Part =>
  item(type, { width: 640, height: 860, ground: 'paper', mouseEnabled: true }, [
    list('list', {
      cell,
      gapY: 8,
      x: 0,
      y: 66,
      width: 640,
      height: 700,
      emptyText: '没有符合条件的英雄',
      emptyKind: 'heroes',
    }),
    comButton('btn_takeOffAll', { text: '全部卸下', state: 'red_small', width: 240, centerX: 0, bottom: 16 }),
    label({ text, x: 8, y: 14 }),
    part('app/components/extend/ComCombo', 'com_combo', { right: 0, y: 2 }),
  ]);

export const managerCell = (type: string, slots: Parts): Part =>
  item(type, { width: 640, height: 196, ground: 'paper' }, [
    frame('row'),
    part('app/components/extend/HeroIcon', 'icon_hero', { x: 14, y: 18, scaleX: 0.85, scaleY: 0.85 }),
    heading('lbl_name', { x: 20, y: 140 }),
    ...slots,
    comButton('btn_takeOff', { text: '一键卸下', state: 'blue_small', right: 190, y: 122 }),
    comButton('btn_wear', { text: '一键穿戴', state: 'yellow_small', right: 18, y: 122 }),
  ]);

/** The scene of a subclass of `GearTips`. */
export const gearTips = (type: string, more: Parts = [], extraButton?: string): Part =>
  tipsCard(type, {
    body: [
      caption('lbl_rate', { fontSize: 23, color: 'gold', visible: false }),
      column('m_pExtraBox', { width: 396, gap: 16 }),
      ...more,
    ],
    panels: [],
    extraButton,
  });

export const skillIcon = (name: string, place: Place = {}): Part =>
  part('app/components/extend/HeroSkillIconView', name, place);

/** The result of a casting: a title on its ribbon over a skill and its text. */
export const castResult = (type: string, title: string, height: number, top: Parts = []): Part =>
  item(type, { width: 640, height, ground: 'night' }, [
    group('box_content', { width: 640, height }, [
      frame('night', { top: 100, bottom: 0, mouseEnabled: true }),
      image({ src: `res/assets/aimages/hero/${title}.png`, width: 640, height: 170, y: 0, mouseEnabled: true }),
      ...top,
      skillIcon('skill', { x: 60, y: height - 200 }),
      heading('lbl_name', { color: 'gold', x: 172, y: height - 206 }),
      label('lbl_desc', {
        color: '#5dd035',
        fontSize: 23,
        wrap: true,
        leading: 6,
        width: 420,
        x: 172,
        y: height - 166,
      }),
      closeHint(),
    ]),
  ]);

/** Chooses the materials of a compose. */
export const materialPicker = (type: string, cell: string, emptyText: string): Part =>
  popup(type, { title: 2027008, height: 900 }, [
    ...gearGrid(cell, 66, 570, { emptyText }),
    frame('rowNight', { width: 574, height: 78, centerX: 0, y: 644 }),
    label('lbl_count', { centerX: 0, y: 736 }),
    comButton('btn_sure', { text: 2027009, kind: 'ComBigButton', state: 'yellow', centerX: 0, bottom: 40 }),
    part('app/components/extend/sort/SortComp', 'com_sort', { centerX: 0, y: 652 }),
  ]);
