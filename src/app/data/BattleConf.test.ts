import { expect, test } from 'vitest';
import { Node3D } from '#engine/three';
import { BattleBuffType, BattleSide, BattleType } from '#enums/battle';
import { BattleConf } from './BattleConf';

const { SideDown, SideUp } = BattleSide;
const { Main, DUNGEON } = BattleType;

/** A stage on which every mark stands at another x. */
function stageOf(names: string, from = 0): Node3D {
  const stage = new Node3D();
  for (const [i, name] of names.split(' ').entries()) {
    const [parent, child] = name.split('/');
    const mark = new Node3D();
    mark.name = child ?? parent;
    mark.position = { x: from + i, y: 0, z: 0 };
    mark.rotation = { x: 0, y: from + i, z: 0 };
    (child ? stage.find(parent)! : stage).addChild(mark);
  }
  return stage;
}

test('unit positions are read from the first stage only', () => {
  const middles = 'effect_mid effect_act effect_def effect_act_aoe effect_act_aoe/low effect_def_aoe effect_def_aoe/up';
  const stage = stageOf(
    `guajihero_1_1 hero_1_1 hero_2_1 effect_monster2 effect_monster1 type3_1 dilaohero_1_1 hero_1_2 ${middles}`,
  );
  BattleConf.initPos(stage);
  BattleConf.initPos(stageOf('hero_1_1 effect_mid', 500));

  const x = (side: BattleSide, slot: number, layout: number, type = Main) =>
    BattleConf.getPosition(side, slot, layout, type).x;
  expect([x(SideDown, 0, 1), x(SideDown, 0, 3), x(SideUp, 0, 1), x(SideUp, 0, 3)]).toEqual([1, 1, 2, 5]);
  expect([x(SideDown, -1, 1), x(SideUp, -1, 1), x(SideUp, -1, 3)]).toEqual([3, 4, 4]);
  expect([x(SideDown, 0, 1, DUNGEON), x(SideDown, 1, 1, DUNGEON), x(SideUp, 0, 1, DUNGEON)]).toEqual([6, 6, 2]);
  expect([SideDown, SideUp].map(side => Math.round(BattleConf.getReverseRotation(side).y))).toEqual([4, 3]);

  expect([BattleConf.getCenter(), BattleConf.sideCenter(SideUp), BattleConf.sideCenter(SideDown)]).toMatchObject([
    { x: 8 },
    { x: 9 },
    { x: 10 },
  ]);
  expect([BattleConf.posEffDownList, BattleConf.posEffUpList]).toMatchObject([[{ x: 12 }], [{ x: 14 }]]);
  expect(stage.children.filter(({ active }) => active).map(({ name }) => name)).toEqual([
    'guajihero_1_1',
    'effect_act_aoe',
    'effect_def_aoe',
  ]);
});

test('attackers stop in front of or behind their target', () => {
  const at = { x: 1, y: 0, z: 10 };
  const depths = [SideDown, SideUp].map(side => [
    BattleConf.getAttackPos(side, at, 0.5).z,
    BattleConf.getAttackReversePos(side, at, 0.5).z,
  ]);
  expect(depths).toEqual([
    [12, 8],
    [8, 12],
  ]);
});

test('only some buffs tint their bearer', () => {
  expect([BattleConf.getBuffColor(BattleBuffType.Burn), BattleConf.getBuffColor(1)]).toEqual([
    [244, 206, 84, 140],
    undefined,
  ]);
});
