import { beforeEach, expect, test, vi } from 'vitest';
import { EquipModel } from '#app/model/EquipModel';
import { ItemModel } from '#app/model/ItemModel';
import { LoginModel } from '#app/model/LoginModel';
import { L } from '#core/config/L';
import { completeResponse } from '#core/net/parse/Reader';
import { TimeUtils } from '#core/utils/TimeUtils';
import { storage } from '#engine';
import { PropType } from '#enums/ItemEnums';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import type { GProp } from '#formats/messages/props';
import { rows } from '../../../tests/rows';
import { ItemData } from './ItemData';
import { nextMark } from './item/marks';
import { RoleData } from './RoleData';

L.getLan = id => `text ${id}`;
vi.spyOn(console, 'error').mockImplementation(() => {});

const DAY = 86_400;
const NOW = 1000 * DAY;
const STACK = 1;
const SINGLE = 2;
const PIECE = 3;
const DAILY = 4;
const COIN = 10006;
rows(
  'PropCfg',
  { id: STACK, type: PropType.Normal, redPoint: 1, showInBag: 1, name: 11, des: 12, quality: 3, icon: 'stack' },
  { id: SINGLE, numLimit: 1, redPoint: 2, showInBag: 1, value: [{ actId: 5 }] },
  { id: PIECE, type: PropType.ShenqiPiece, value: [{ churingaId: 1 }], showInBag: 1 },
  { id: DAILY, redPoint: 3, showInBag: 1 },
  { id: COIN, name: 21, des: 22, quality: 4, icon: 'coin' },
);
rows(
  'RoleAttributeCfg',
  { id: Kind.Gold, getPath: COIN },
  { id: Kind.Ming, getPath: STACK },
  { id: Kind.Skin, name: 31 },
  { id: Kind.Crystal, name: 32 },
);
rows('HeroCfg', { cardId: 1, heroId: 2 });
rows('HeroBaseCfg', { heroId: 2, name: 41 });
rows('HeroSkinCfg', { skinId: 1, nameId: 42 });
rows('GlobalCfg', { id: 401001, jsonValue: [{ quality: 5, num: 20 }] });

const prop = (propId: number, propCode: number, num: number, overDueTime = 0): GProp => ({
  propId,
  propCode,
  num,
  overDueTime,
  isLock: 0,
  sendRname: '',
});

beforeEach(() => {
  ItemData.clear();
  storage.remove(`prop_${DAILY}`);
  TimeUtils.sync(NOW * 1000);
});

// --- Props -----------------------------------------------------------------------------------

test('stack changes are applied by their code, and different copies become a list', () => {
  ItemData.addProp([prop(STACK, 7, 3), prop(STACK, 7, 2)]);
  expect(ItemData.propData[STACK]).toMatchObject({ num: 5 });
  ItemData.addProp([prop(STACK, 8, 1, NOW), prop(STACK, 8, 4, NOW + 1), prop(STACK, 8, 1, NOW + 1)]);
  expect(ItemData.propData[STACK]).toMatchObject([{ num: 5 }, { num: 1 }, { num: 5 }]);
  expect([ItemData.getPropNum(STACK), ItemData.getPropNum(STACK, false)]).toEqual([11, 10]);
  ItemData.subProp([prop(STACK, 7, 5), prop(STACK, 9, 1)]);
  expect(ItemData.getPropNum(STACK)).toBe(6);
  ItemData.subProp([prop(STACK, 8, 9), prop(STACK, 8, 9)]);
  expect(ItemData.propData).toEqual({});
});

test("items that don't stack are stored singly and removed whole", () => {
  ItemData.addProp([prop(SINGLE, 1, 1), prop(SINGLE, 2, 1)]);
  ItemData.subProp([prop(SINGLE, 1, 0)]);
  expect(ItemData.propData[SINGLE]).toMatchObject([{ propCode: 2 }]);
  expect([ItemData.haveProp(1), ItemData.haveProp('2')]).toEqual([false, true]);
});

test('items that the server sends again, also after a reconnect, are not counted twice', () => {
  const equip = [{ id: 1, equip: { equipId: 11, num: 2 } }];
  rows('EquipCfg', { equipId: 11 });
  EquipModel.onLoadEquip({ equip, isEnd: true });
  const load = () => {
    ItemModel.onLoadProp({ list: [prop(STACK, 1, 3)], isEnd: false });
    ItemModel.onLoadProp({ list: [prop(STACK, 2, 4)], isEnd: true });
  };
  load();
  load();
  expect(ItemData.getPropNum(STACK)).toBe(7);
  ItemModel.onLoadProp({ list: [prop(STACK, 1, 3)], isEnd: false });
  LoginModel.entries++;
  load();
  expect([ItemData.getPropNum(STACK), ItemData.getEquipNum(11)]).toEqual([7, 2]);
});

// --- Names -----------------------------------------------------------------------------------

test.each([
  [Kind.Prop, STACK, ['text 11', 'text 12', 3, '#3790E3', 'stack']],
  [Kind.Gold, 0, ['text 21', 'text 22', 4, '#ffffff', 'coin']],
  [Kind.Ming, 7, ['text 11', '铭文', 0, '#ffffff', undefined]],
  [Kind.Equip, 7, ['', '空', 0, '#ffffff', undefined]],
  [Kind.WarSpirit, 7, ['战灵装备', '空', 0, '#ffffff', undefined]],
])('kind %i, id %i has its names, its quality and its picture', (attr, id, all) => {
  const { getItemName, getItemDes, getItemQuality, getItemQuaColor, getIcon } = ItemData;
  const found = [getItemName(attr, id), getItemDes(attr, id), getItemQuality(attr, id)];
  expect([...found, getItemQuaColor(attr, id, true), getIcon({ attr, id })]).toEqual(all);
});

test.each([
  ['a hero', Kind.Hero, 1, 'text 41'],
  ['a skin', Kind.Skin, 1, 'text 42'],
  ['an unknown skin, by its kind', Kind.Skin, 2, 'text 31'],
  ['a crystal, by its kind', Kind.Crystal, 1, 'text 32'],
  ['a prop that serves one dungeon', Kind.DungeonBuff, STACK, 'text 11'],
  ['nothing', 0, 0, ''],
])('any goods have a name: %s', (_, attr, id, name) => {
  expect(ItemData.getItemNameByJson({ attr, id })).toBe(name);
});

test('`getItemNum` takes gold from the role data, and returns 0 for experience', () => {
  RoleData.propDict = { [Kind.Gold]: 5, [Kind.Exp]: 6 };
  expect([Kind.Gold, Kind.Exp].map(kind => ItemData.getItemNum(kind, 0))).toEqual([5, 0]);
});

// --- Gear ------------------------------------------------------------------------------------

test.each([
  ['a higher quality', { quality: 6 }, true],
  ['more stars', { starLevel: 4 }, true],
  ['the own job', { specialType: 2 }, true],
  ['the own job with fewer stars', { specialType: 2, starLevel: 1 }, true],
  ['another job', { specialType: 3 }, false],
  ['the same', {}, false],
  ['something for another part', { equipPart: 2, quality: 7 }, false],
])('the bag has better equipment: %s', (_, other, better) => {
  const worn = { equipId: 21, equipPart: 1, quality: 5, starLevel: 3 };
  rows('EquipCfg', worn, { ...worn, equipId: 22, ...other });
  ItemData.addEquip([{ id: 1, equip: { equipId: 22, num: 1 } }]);
  expect(ItemData.checkBatterEquip(21, 2)).toBe(better);
  // Two pieces are never each better than the other: the red point would stay for ever.
  ItemData.addEquip([{ id: 2, equip: { equipId: 21, num: 1 } }]);
  if (better) expect(ItemData.checkBatterEquip(22, 2)).toBe(false);
});

test('an inscription is upgraded within its own type, and only for heroes with enough stars', () => {
  const line = { type: 1, quality: 2, cost: [{ attr: Kind.Gold, id: 0, num: 5 }] };
  rows(
    'MingCfg',
    { ...line, mingId: 1, lv: 1 },
    { ...line, mingId: 2, lv: 2, heroLv: 11 },
    { ...line, mingId: 3, lv: 1 },
  );
  RoleData.propDict = { [Kind.Gold]: 5 };
  const canRaise = [1, 2, 3].map(id => ItemData.checkMingUpgrade(id, 11));
  expect([canRaise, ItemData.checkMingUpgrade(1, 10)]).toEqual([[true, false, false], false]);
});

// --- Red points ------------------------------------------------------------------------------

test('item pieces show a red point when there are enough to compose', () => {
  rows('ChuringaCfg', { churId: 1, quality: 5 });
  ItemData.addProp([prop(PIECE, 1, 19)]);
  expect(ItemData.checkShowRed()).toBe(false);
  ItemData.addProp([prop(PIECE, 1, 1)]);
  expect([ItemData.getComposeNum(PIECE), ItemData.checkShowRed()]).toEqual([20, true]);
  rows('ChuringaCfg', { churId: 1, quality: 1 });
  expect([ItemData.getComposeNum(PIECE), ItemData.checkShowRed()]).toEqual([0, false]);
});

/** Looks at a prop in the bag: each look marks it. */
function look(propId: number): boolean {
  const { propRedData } = ItemData;
  propRedData[propId] = nextMark(propId, propRedData[propId]);
  return propRedData[propId] === 1;
}

test('the red point of a prop: a new one until it is seen, a daily one once a day, never without its event', () => {
  ItemData.addProp([prop(SINGLE, 1, 1), prop(STACK, 2, 1, NOW - 1)]);
  expect(ItemData.checkPropShowRed(true)).toBe(false);

  ItemData.addProp([prop(STACK, 3, 1)]);
  expect([look(STACK), ItemData.checkPropShowRed(true), ItemData.checkPropShowRed(false)]).toEqual([true, true, false]);
  expect([look(STACK), look(STACK)]).toEqual([false, false]);

  expect([look(DAILY), look(DAILY)]).toEqual([true, false]);
  ItemData.clear();
  ItemData.addProp([prop(DAILY, 1, 1)]);
  expect([ItemData.checkShowRed(), look(DAILY)]).toEqual([false, false]);
  ItemData.clear();
  ItemData.addProp([prop(DAILY, 1, 1)]);
  TimeUtils.sync((NOW + DAY) * 1000);
  expect([ItemData.checkShowRed(), look(DAILY)]).toEqual([true, true]);
});

test('an id such as "__proto__" from the server changes no other object', () => {
  const { list } = completeResponse(ProtoDef.onAddProp, { list: [{ propId: '__proto__', num: 1 }] }) as {
    list: GProp[];
  };
  ItemData.addProp(list);
  expect('num' in {}).toBe(false);
  expect(Object.getPrototypeOf(ItemData.propData)).toBe(Object.prototype);
});
