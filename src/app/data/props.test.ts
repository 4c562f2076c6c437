import { beforeEach, expect, test } from 'vitest';
import { C } from '#app/config/C';
import { ItemModel } from '#app/model/ItemModel';
import { TimeUtils } from '#core/utils/TimeUtils';
import type { Cfg } from '#formats/records';
import { ItemData } from './ItemData';
import type { GProp } from './props';

const [STACK, SINGLE] = [1, 2];
C.PropCfg[SINGLE] = { numLimit: 1 } as Cfg<'PropCfg'>;
const prop = (propId: number, propCode: number, num: number, overDueTime = 0): GProp => ({
  ...{ propId, propCode, num, overDueTime },
  ...{ isLock: 0, sendRname: '' },
});

beforeEach(() => {
  ItemData.clear();
  TimeUtils.sync(100_000);
});

test('stacks grow by their code, and become a list where copies differ', () => {
  ItemData.addProp([prop(STACK, 7, 3), { ...prop(STACK, 7, 0), num: '2' as never }]);
  expect(ItemData.propData[STACK]).toMatchObject({ num: 5 });
  ItemData.addProp([prop(STACK, 8, 1, 100), prop(STACK, 8, 4, 200), prop(STACK, 8, 1, 200)]);
  expect(ItemData.propData[STACK]).toMatchObject([{ num: 5 }, { num: 1 }, { num: 5 }]);
  expect([ItemData.getPropNum(STACK), ItemData.getPropNum(STACK, false)]).toEqual([11, 10]);
  ItemData.subProp([prop(STACK, 7, 5), prop(STACK, 9, 1)]);
  expect(ItemData.getPropNum(STACK)).toBe(6);
  ItemData.subProp([prop(STACK, 8, 9), prop(STACK, 8, 9)]);
  expect(ItemData.propData).toEqual({});
});

test('what does not stack is kept one by one, and goes whole', () => {
  ItemData.addProp([prop(SINGLE, 1, 1), prop(SINGLE, 2, 1)]);
  ItemData.subProp([prop(SINGLE, 1, 0)]);
  expect(ItemData.propData[SINGLE]).toMatchObject([{ propCode: 2 }]);
});

test('a load that comes again after a drop counts nothing twice', () => {
  for (let login = 0; login < 2; login++) {
    ItemModel.onLoadProp({ list: [prop(STACK, 1, 3)] });
    ItemModel.onLoadProp({ list: [prop(STACK, 2, 4)], isEnd: true });
  }
  expect(ItemData.getPropNum(STACK)).toBe(7);
});
