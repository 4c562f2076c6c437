import { MINE_FEET } from '#formats/mineMap';
import { backdrop, caption, comButton, frame, group, image, redPoint, type Sample, sprite, view } from '../../kit';
import { footButton, footLabel, MINE, minePart, minePicture, shopButton } from '../../kit/mine';

const WHOLE = { left: 0, right: 0, top: 0, bottom: 0, mouseThrough: true };
const MAP = { width: 750, height: 1334, centerX: 0, centerY: 0, mouseThrough: true };
const BIG = { kind: 'ComBigButton', state: 'yellow', width: 264 } as const;

const slots = MINE_FEET.flatMap(([x, y], i) => [
  minePart('comp/MineItem', `m_MineItem_${i + 1}`, { x: x - 116, y: y - 196 }),
  minePart('comp/MineCar', `m_MineCar_${i + 1}`, { x: x + 26, y: y - 76, width: 84, height: 88, pressed: true }),
  frame('namePlate', { width: 124, height: 36, x: x - 96, y: y - 4 }, [
    caption(`m_lblName_${i + 1}`, { fontSize: 20, color: '#fff3cf', centerX: 0, centerY: -2 }),
  ]),
]);

const top = group('box_top', { left: 0, right: 0, top: 0, height: 244, mouseThrough: true }, [
  minePart('comp/MineTopComp', 'm_OccupyInfo', { centerX: 0, y: 6 }),
  frame('namePlate', { width: 170, height: 44, x: 20, y: 196 }, [
    caption('lbl_map', { color: '#fff3cf', centerX: 0, centerY: -2 }),
  ]),
  sprite('help', 'btn_rules', { x: 196, y: 194, pressed: true }),
]);

const team = group('box_team', { ...WHOLE, visible: false }, [
  comButton('btn_lineUp', { ...BIG, state: 'yellow', text: '更换阵容', centerX: 200, bottom: 120 }),
  // The drawer's room. Closed, only its arrow is on the stage.
  group('box_drawer', { width: 500, height: 524, bottom: 116, mouseThrough: true }, [
    image('btn_arrow', { src: 'pack/mine/drawer_tab.png', width: 64, height: 96, x: -30, y: 270 }, [
      minePicture('drawer_arrow', 'img_arrow', { width: 28, height: 40, anchorX: 0.5, x: 34, y: 28 }),
      redPoint('10000001', { right: 42 }),
    ]),
  ]),
]);

const foot = group('box_foot', { left: 0, right: 0, bottom: 0, height: 112, mouseThrough: true }, [
  footButton('btn_records', 'pack/mine/records.png', footLabel('', 5000060), { left: 14 }, [
    redPoint('10000002', { right: 0, top: 0 }),
  ]),
  shopButton({ left: 116 }),
  comButton('btn_refresh', { ...BIG, text: 1150026, centerX: 0, bottom: 16 }),
  group('box_teamFoot', { ...WHOLE, visible: false }, [
    footButton('btn_team', 'pack/mine/team.png', footLabel('', 1151029), { left: 218 }),
    caption({ text: 1151020, fontSize: 22, color: '#b9c5e8', x: 350, centerY: 0 }),
  ]),
]);

export default view(`${MINE}MineMainView`, [
  backdrop('bg/mine_bg.jpg', 'img_bg', { centerY: 0 }),
  group('box_mines', { ...MAP, visible: false }, slots),
  group('box_fog', { width: 2, height: 2, centerX: 0, centerY: 0, mouseEnabled: false }),
  minePart('comp/MineRefreshAni', 'com_refresh', { centerX: 0, centerY: 0, visible: false }),
  top,
  team,
  foot,
]);

export const sample: Sample = {
  box_mines: { visible: true },
  lbl_map: '第2矿区',
  lbl_shop: '矿区商店',
  m_lblName_1: '水晶矿',
};
