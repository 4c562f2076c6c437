import { expect, test } from 'vitest';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Feature, Store } from './feature';
import { orderFeatures } from './orderFeatures';
import { keep } from './Player';

const keeper = (kind: RoleAttrEnum): Feature => ({ stores: { [kind]: {} as Store } });

test('on login, features with stores push their data before the others', () => {
  const arena: Feature = { enter() {} };
  const gear = keeper(RoleAttrEnum.Equip);
  const purse = keeper(RoleAttrEnum.Gold);
  expect(
    orderFeatures(
      [
        ['arena.ts', arena],
        ['goods.ts', [gear, purse]],
      ],
      [purse],
    ),
  ).toEqual([purse, gear, arena]);
});

test.each<[string, Feature]>([
  [`request ${ProtoDef.onPromptAwardReq}`, { answers: { [ProtoDef.onPromptAwardReq]: () => null } }],
  [`kind of goods ${RoleAttrEnum.Gold}`, keeper(RoleAttrEnum.Gold)],
])('%s can have only one feature', (claim, feature) => {
  expect(() =>
    orderFeatures(
      [
        ['a.ts', feature],
        ['b.ts', { ...feature }],
      ],
      [],
    ),
  ).toThrow(`${claim} has two features: a.ts and b.ts`);
});

test('a store name can be used only once', () => {
  keep('twice', () => ({}));
  expect(() => keep('twice', () => ({}))).toThrow("'twice' (of a player) is used twice");
});
