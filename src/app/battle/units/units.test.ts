import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Model3D } from '#app/components/model/Model3D';
import { BattleCtrl } from '#app/controllers/BattleCtrl';
import { BattleData } from '#app/data/BattleData';
import { SoundUtils } from '#core/utils/SoundUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock } from '#engine';
import { Material } from '#engine/three';
import { until } from '#engine/three/fixture';
import { BattleBuffType, BattleHurtType, BtStateType, HitAcionType } from '#enums/battle';
import { serveBattles } from '../../../../tests/battlefield';
import { openBattle } from '../../../../tests/openBattle';
import { rows } from '../../../../tests/rows';
import { fight } from '../../../../tests/sampleFights';
import { BattleStudio } from '../play/BattleStudio';
import { BattleTime } from '../play/BattleTime';
import { doBuffStep } from '../play/buffs';
import { Field } from '../play/Field';
import { doUnitHurts } from '../play/hurts';
import { doAction } from '../play/steps';
import { BattleAction } from '../rounds/BattleAction';
import { BattleAffect } from '../rounds/BattleAffect';
import type { BattleHeroUnit } from './BattleHeroUnit';
import { BattleTTUnit } from './BattleTTUnit';

const ICE = 901;
const CHILL = 902;
const SHAPE = 903;

vi.spyOn(SoundUtils, 'play').mockImplementation(() => {});
vi.spyOn(console, 'error').mockImplementation(() => {});
vi.spyOn(BattleCtrl, 'openResult').mockImplementation(() => {});

let unit: BattleHeroUnit;
let field: Field;
beforeEach(async () => {
  rows(
    'BuffCfg',
    { id: ICE, specialEffect: 2, bufficon: 'cold' },
    { id: CHILL, bufficon: 'cold' },
    { id: SHAPE, model: 902 },
  );
  serveBattles();
  const battle = await openBattle(fight(1));
  const scene = BattleStudio.battleView!.battScene!;
  await until(() => scene.unitList!.ownSide.every(({ isSeen }) => isSeen));
  field = new Field(battle, scene, BattleStudio.battleView!.effLayer, () => null);
  // Nobody else moves from now on.
  BattleStudio.close();
  BattleTime.startTriggers();
  unit = scene.unitList!.ownSide.find(({ grid }) => grid === 0) as BattleHeroUnit;
  unit.setStateType(BtStateType.Idle);
});
afterEach(() => {
  ViewMgr.close(true);
  BattleData.reset();
});

const hurt = (amount: number) => BattleAffect.create(unit.unitId, 0, 0, [BattleHurtType.Default], amount);
const buff = (type: BtStateType.AddBuff | BtStateType.DelBuff, id: number) =>
  doBuffStep(field, Object.assign(new BattleAction(), { type, atterId: unit.unitId, skillId: id }));
const pass = (steps: number) => {
  for (let i = 0; i < steps; i++) BattleTime.runTriggers();
};

test('a frozen unit plays no animation, and its animation times are 0', () => {
  unit.setFrozen(true);
  unit.playAni('attack');
  expect([unit.currAniN, unit.getAnimTime('hit'), unit.getHitTime(hurt(1), HitAcionType.AnimaBack)]).toEqual([
    'stand',
    0,
    0,
  ]);
  unit.setFrozen(false);
  expect(unit.getAnimTime('hit')).toBeGreaterThan(0);
});

test('an ice material that loads after the unit has thawed is not applied', () => {
  let arrive = (_look: Material): void => {};
  const load = vi.spyOn(Material, 'load').mockImplementation((_file, owner, done) => {
    arrive = look => done.call(owner, look);
  });
  const own = unit.model.sprite!.material;
  unit.setFrozen(true);
  unit.setFrozen(false);
  arrive(new Material());
  expect(unit.model.sprite!.material).toBe(own);
  load.mockRestore();
});

test('a freeze buff that has ended, or whose unit has died, has no effect', () => {
  buff(BtStateType.AddBuff, ICE);
  buff(BtStateType.DelBuff, ICE);
  pass(60);
  expect(unit.isSpellbound).toBe(false);
  buff(BtStateType.AddBuff, ICE);
  pass(60);
  expect(unit.isSpellbound).toBe(true);
});

test('a buff icon stays until the last buff with that icon ends', () => {
  const icons = () => unit.bar!.box_buff.numChildren;
  buff(BtStateType.AddBuff, CHILL);
  buff(BtStateType.AddBuff, ICE);
  buff(BtStateType.AddBuff, ICE);
  expect(icons()).toBe(1);
  buff(BtStateType.DelBuff, CHILL);
  buff(BtStateType.DelBuff, ICE);
  expect(icons()).toBe(1);
  buff(BtStateType.DelBuff, ICE);
  expect(icons()).toBe(0);
});

test('a transformation buff hides the original model until it ends, which interrupts no animation', async () => {
  const own = unit.model.sprite!;
  buff(BtStateType.AddBuff, SHAPE);
  await until(() => !own.active);
  // As when a shadow strikes in its place.
  unit.setVisible(false);
  unit.setVisible(true);
  expect(own.active).toBe(false);
  unit.doHit(hurt(1), HitAcionType.Anima);
  buff(BtStateType.DelBuff, SHAPE);
  expect([own.active, unit.currAniN, unit.doingThing]).toEqual([true, 'hit', true]);
});

test('a transformed unit that is frozen or dead keeps its pose, too', async () => {
  const { model } = unit;
  buff(BtStateType.AddBuff, SHAPE);
  await until(() => !model.sprite!.active);
  const shape = model.children.find(child => child instanceof Model3D)!;
  unit.setFrozen(true);
  const play = vi.spyOn(shape, 'playAni');
  unit.playAni('attack');
  expect(play).not.toHaveBeenCalled();
  unit.doHit(hurt(unit.hp));
  pass(2);
  unit.playAni('stand');
  expect(play.mock.calls).toEqual([['dead']]);
});

test('an undying unit lives at 0 health until buff damage kills it, and a rebirth restores its health bar', () => {
  const all = unit.hp;
  unit.doHit(hurt(all), HitAcionType.Anima, BtStateType.Idle, { isSaved: true });
  expect([unit.hp, unit.isliving]).toEqual([0, true]);
  unit.doBuff(hurt(1));
  expect(unit.isliving).toBe(false);
  pass(200);
  expect([unit.doingThing, unit.isSeen, unit.bar!.box_con.visible]).toEqual([false, false, false]);
  unit.doBuff(hurt(-all));
  unit.rebirth();
  expect([unit.isSeen, unit.bar!.box_con.visible]).toEqual([true, true]);
});

test('the pause after an attack that killed its own attacker ends', () => {
  unit.doBuff(hurt(unit.hp));
  pass(100);
  doAction(field, Object.assign(new BattleAction(), { type: BtStateType.Empty, atterId: unit.unitId }));
  pass(20);
  expect([unit.isliving, unit.doingThing]).toEqual([false, false]);
});

test("a frozen unit's death animation keeps its duration", () => {
  const lethal = hurt(unit.hp);
  const time = unit.getHitTime(lethal);
  unit.setFrozen(true);
  expect([unit.getHitTime(lethal), time > 0]).toEqual([time, true]);
});

test('a rebirth removes the transformation and the tint of a unit', async () => {
  rows('BuffCfg', { id: SHAPE, model: 902, type: BattleBuffType.Poison });
  const own = unit.model.sprite!;
  buff(BtStateType.AddBuff, SHAPE);
  await until(() => !own.active);
  expect(own.material!.colour.r).toBeLessThan(1);
  unit.doHit(hurt(unit.hp));
  pass(200);
  expect(unit.isSeen).toBe(false);
  unit.rebirth();
  expect([own.active, unit.model.children.length, own.material!.colour]).toEqual([true, 1, { r: 1, g: 1, b: 1, a: 1 }]);
});

test('a unit reborn with a lower maximum health stays alive', () => {
  unit.doHit(hurt(unit.hp));
  pass(200);
  const scar = BattleAffect.create(unit.unitId, 0, 0, [BattleHurtType.MaxHp], 10);
  const affectList = [scar, hurt(-50)];
  doAction(field, Object.assign(new BattleAction(), { type: BtStateType.Rebirth, atterId: unit.unitId, affectList }));
  pass(200);
  expect([unit.hp, unit.currAniN, unit.bar!.box_con.visible]).toEqual([50, 'stand', true]);
});

test('an increase of the maximum health applies before the healing of the same skill', () => {
  const { maxHp } = unit;
  const rise = BattleAffect.create(unit.unitId, 0, 0, [BattleHurtType.MaxHp], -500);
  for (const change of doUnitHurts(unit, [rise, hurt(-400)])) unit.doBuff(change);
  expect([unit.hp, unit.maxHp]).toEqual([maxHp + 400, maxHp + 500]);
});

test('a totem stands up above half of its energy, and its energy is never negative', () => {
  const totem = field.units.find(one => one instanceof BattleTTUnit)!;
  totem.doIdle();
  totem.setTTPower(-10_000);
  totem.setTTPower(totem.maxPower / 2);
  expect([totem.power, totem.currAniN]).toEqual([totem.maxPower / 2, 'idle02']);
  totem.setTTPower(1);
  expect(totem.currAniN).toBe('sit_idle');
  clock.tick(100);
});

test('a charged totem floats until it attacks', () => {
  const totem = field.units.find(one => one instanceof BattleTTUnit)!;
  const height = () => totem.model.sprite!.position.y;
  const wait = () => {
    for (let i = 0; i < 20; i++) clock.tick(100);
  };
  totem.doIdle();
  wait();
  totem.setTTPower(totem.maxPower);
  wait();
  expect(height()).toBe(1);
  totem.doAttack();
  wait();
  expect(height()).toBe(0);
});
