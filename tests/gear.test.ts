import { expect, test } from 'vitest';
import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { checkEmptyEquipRed, checkShenqiRed } from '#app/data/hero/redPoints';
import { getHeroPower } from '#app/data/hero/strength';
import { getSpiritSkillId } from '#app/data/hero/worn';
import { hasBetterEquip, hasBetterMing, hasBetterShenqi } from '#app/data/item/gearChoice';
import { VipData } from '#app/data/VipData';
import { CrystalModel } from '#app/model/CrystalModel';
import { previewOneKey, type RecipeRow, recipeRows } from '#app/view/equip/compose/recipes';
import type { SpiritMain } from '#app/view/equip/spirit/SpiritMain';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { ButtonState } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { EQUIP_PARTS } from '#enums/gear';
import { GuideId } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { VipTaskState } from '#enums/vip';
import type { Hero } from '#formats/messages/heroes';
import { heroesOf, pushHeroes } from '../server/game/features/heroes';
import { seatOf } from '../server/game/fight/camps';
import { powerOfHero } from '../server/game/power';
import { jobOf, starOf } from '../server/game/startingHeroes';
import { taskRoadOf } from '../server/game/taskRoad';
import { tables } from '../server/tables';
import { artifactId, equipId, inscriptionId } from '../server/tables/gearIds';
import { give, gold, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import * as game from './quietGame';

game.useGame();

/** The sample player's ten-star hero, as the server has it. */
const hero = () => heroesOf(game.me())[0];
const shownHero = () => HeroData.getHeroById(hero().id)!;

/** An id without a row. */
const UNKNOWN = 9_999_999;

async function openHero(funcType = EFuncType.HeroEquip): Promise<void> {
  R.notifyView(EEvent.HeroMainView, { cardIndex: 0, teamType: 0, funcType, arrHeroInfo: [shownHero()] });
  await game.pass(1500);
}

/** Runs a change, and checks that it changes the power alike on both sides, and that fights feel it. */
async function expectPowerChange(change: () => Promise<unknown>): Promise<void> {
  const inFights = () => {
    const { attributes, skillIds } = seatOf(game.me(), hero(), 0);
    return structuredClone({ attributes, skillIds });
  };
  const [power, fighter] = [hero().power, inFights()];
  await change();
  await game.pass(1000);
  expect(hero().power).not.toBe(power);
  expect(inFights()).not.toEqual(fighter);
  expect(getHeroPower(shownHero())).toBe(hero().power);
}

async function tapAll(...targets: string[]): Promise<void> {
  for (const target of targets) await game.tap(target);
}

/** Each piece of equipment and each artifact, worn or in the bag. */
function countGear(): number[] {
  const heroes = heroesOf(game.me());
  const worn = heroes.flatMap(one => [...one.equipId, one.churingaId]);
  const count = (kind: Kind, id: number) => game.owned(give(kind, 0, id)) + worn.filter(other => other === id).length;
  return [
    ...[...tables.EquipCfg.values()].map(row => count(Kind.Equip, row.equipId)),
    ...[...tables.ChuringaCfg.values()].map(row => count(Kind.Shenqi, row.churId)),
  ];
}

test('wearing and taking off, by piece or with one key, neither loses nor makes a piece', async () => {
  const before = countGear();
  await openHero();
  await expectPowerChange(() => tapAll('equip1', '卸下'));
  await expectPowerChange(() => tapAll('equip1', 'GearCell', '穿戴'));
  expect(game.topView()).toBe('HeroMainView');
  await expectPowerChange(() => game.doubleTap('一键穿戴'));
  expect([...hero().equipId].sort()).toEqual([1, 2, 3, 4].map(part => equipId(part, 7)));
  expect(checkEmptyEquipRed(shownHero()) || checkShenqiRed(shownHero())).toBe(false);
  expect(countGear()).toEqual(before);
  await expectPowerChange(() => tapAll('一键管理', '全部卸下'));
  expect(heroesOf(game.me()).flatMap(one => one.equipId)).toEqual([]);
  expect(countGear()).toEqual(before);
});

test.each([
  ['装备管理', 'EquipManagerListItem', ProtoDef.onHeroWear],
  ['铭文管理', 'MingManagerListItem', ProtoDef.onEpigraphWearReq_1320001],
] as const)('%s dresses the next hero also before the answer for the last one', async (tab, cell, request) => {
  await openHero();
  await tapAll('一键管理', tab);
  game.delay(request, 5000);
  for (const i of [0, 0, 1]) await game.tap('btn_wear', game.findAll(cell)[i]);
  await game.pass(8000);
  expect([game.sent(request).length, game.toasts]).toEqual([2, []]);
});

test.each<[string, EFuncType, string, ProtoDef, (heroInfo: HeroInfo) => void]>([
  [
    'HeroEquipSelectView',
    EFuncType.HeroEquip,
    '一键卸下',
    ProtoDef.onHeroTakeOff,
    heroInfo => R.notifyView(EEvent.HeroEquipSelect, { heroInfo, equipId: 0, part: 1 }),
  ],
  [
    'ShenqiSelectView',
    EFuncType.HeroEquip,
    '一键卸下',
    ProtoDef.onHeroTakeOff,
    heroInfo => R.notifyView(EEvent.Equip_ShenqiSelect, { heroInfo, churId: 0 }),
  ],
  [
    'MingSelect',
    EFuncType.HeroMing,
    '卸下',
    ProtoDef.onEpigraphOffReq_1320002,
    heroInfo => R.notifyView(EEvent.Equip_MingSelect, { heroInfo, mingType: 1 }),
  ],
])('on a slow line, %s also lists what another hero has taken off', async (picker, tab, takeOff, request, open) => {
  Object.assign(hero(), { churingaId: artifactId(12, 2), epigraphId: [inscriptionId(1, 5, 2)] });
  pushHeroes(game.me(), [hero()]);
  await openHero(tab);
  if (tab === EFuncType.HeroMing) await game.tap('MingIcon');
  game.delay(request, 5000);
  await game.tap(takeOff);
  await game.closeViews();
  open(HeroData.getHeroById(heroesOf(game.me())[1].id)!);
  await game.see(picker);
  const before = game.texts();
  await game.until(() => game.texts().join() !== before.join());
});

test('the crystal opens once, reports only success, and keeps its kind under the lock', async () => {
  await openHero();
  game.refuseNext(ProtoDef.onHeroCristaUp);
  await game.tap('crystal');
  expect(game.toasts).not.toContain('成功开启水晶');
  game.takeErrors();
  game.delay(ProtoDef.onHeroCristaUp, 500);
  await expectPowerChange(() => game.doubleTap('crystal'));
  expect([hero().crisId, game.toasts.includes('成功开启水晶')]).toEqual([1, true]);

  const { crisAttrId } = hero();
  await tapAll('crystal', '强化', 'check_lock');
  const preview = game.texts('side_next');
  await expectPowerChange(() => game.tap('btn_lockUp'));
  expect([hero().crisAttrId, game.texts('side_now')]).toEqual([crisAttrId + 10, preview]);
});

test('on a slow line, the crystal of the next hero opens, too', async () => {
  R.notifyView(EEvent.HeroMainView, { cardIndex: 0, teamType: 0, funcType: EFuncType.HeroEquip });
  game.delay(ProtoDef.onHeroCristaUp, 3000);
  await game.tap('crystal');
  await game.tap('btn_right');
  await game.tap('crystal');
  await game.pass(4000);
  expect(game.toasts).toEqual(['成功开启水晶', '成功开启水晶']);
});

test('what an upgrade has brought stays in sight when another window closes', async () => {
  await openHero();
  await game.tap('crystal');
  await tapAll('crystal', '强化', 'btn_up');
  const gains = game.texts('side_next');
  R.notifyView(EEvent.MidaOpen);
  await game.see('MidaTouchView');
  ViewMgr.history();
  await game.pass(500);
  expect([game.topView(), game.texts('side_next')]).toEqual(['CrystalUpgradeView', gains]);
});

test('a re-roll is paid once, and counts only when it is kept', async () => {
  await openHero();
  await tapAll('crystal', 'crystal', '转换');
  const { crisAttrId } = hero();
  const powder = game.owned(prop(Item.CrystalPowder));
  game.delay(ProtoDef.onHeroCristaTrans, 500);
  await game.doubleTap('btn_change');
  await game.pass(1000);
  expect([powder - game.owned(prop(Item.CrystalPowder)), hero().crisAttrId]).toEqual([20, crisAttrId]);
  await expectPowerChange(() => game.tap('保存'));
});

test('a closed re-roll is dropped, and one that was on its way shows at the next opening', async () => {
  await openHero();
  await tapAll('crystal', 'crystal', '转换');
  game.delay(ProtoDef.onHeroCristaTrans, 1000);
  await game.tap('btn_change');
  await game.closeViews();
  await game.pass(2000);
  await openHero();
  game.delay(ProtoDef.onHeroCristaCacheReq_1241029, 1000);
  await tapAll('crystal', '转换', 'btn_change');
  await game.see('保存');
  expect(game.sent(ProtoDef.onHeroCristaTrans)).toHaveLength(1);
  await game.closeViews();
  expect(game.sent(ProtoDef.onHeroCristaTransUpload)).toMatchObject([{ isChange: false }]);
});

test("a hero's unsaved re-roll shows while that of another hero is still asked for", async () => {
  const [first, second] = heroesOf(game.me());
  for (const each of [first, second]) Object.assign(each, { crisId: 1, crisAttrId: 11 });
  pushHeroes(game.me(), [first, second]);
  CrystalModel.HeroCristaChangeReq(second.id);
  await game.pass(500);
  game.delay(ProtoDef.onHeroCristaCacheReq_1241029, 1000);
  for (const { id } of [first, second]) {
    await game.closeViews();
    R.notifyView(EEvent.Equip_CrystalChange, { heroInfo: HeroData.getHeroById(id)! });
    await game.see('CrystalChangeView');
  }
  await game.see('保存');
});

test('the red point of casting goes out when the gear is taken off', async () => {
  await openHero();
  await game.tap('一键穿戴');
  await game.see('img_spiritRed');
  await game.tap('一键卸下');
  await game.miss('img_spiritRed');
});

test('casting consumes only confirmed heroes, and fights use the cast skill', async () => {
  await openHero();
  await tapAll('一键穿戴', 'btn_spirit', 'com_material', 'HCSelectMaterialItem');
  ViewMgr.history();
  await game.tap('解锁');
  expect(game.toasts).toEqual(['材料不足']);
  // Part 3 asks for other heroes than part 1.
  await tapAll('com_material', 'HCSelectMaterialItem', 'btn_ok', 'box_part3', '解锁');
  expect(game.toasts).toEqual(['材料不足', '材料不足']);

  const heroCount = heroesOf(game.me()).length;
  await expectPowerChange(() => tapAll('com_material', 'HCSelectMaterialItem', 'btn_ok', '解锁', '确定'));
  expect([heroesOf(game.me()).length, game.topView()]).toEqual([heroCount - 1, 'SpiritOpenSucc']);
  await game.closeViews();
  await openHero();
  const souls = game.owned(prop(Item.CastingSoul));
  await expectPowerChange(() => tapAll('btn_spirit', 'box_part3', '铸魂升级'));
  expect(seatOf(game.me(), hero(), 0).skillIds).toContain(getSpiritSkillId(shownHero(), 3, 1));
  await game.closeViews();
  await openHero();
  await expectPowerChange(() => tapAll('btn_spirit', 'box_part3', '重置', '确定'));
  expect(game.owned(prop(Item.CastingSoul))).toBe(souls);
});

test('heroes that an unlock has consumed are not offered for the next part, also when its answer was lost', async () => {
  await openHero();
  await tapAll('一键穿戴', 'btn_spirit', 'com_material', 'HCSelectMaterialItem', 'btn_ok', '解锁');
  await game.loseAnswer(ProtoDef.onEquipSpiritReq_1241031, () => game.tap('确定'));
  await game.tap('box_part2');
  expect(game.textOf('lbl_num', 'com_material')).toBe('0/1');
});

test('on a slow line, the mark of the equipment tab goes out while another tab is open', async () => {
  Object.assign(hero(), {
    crisId: 1,
    crisAttrId: [...tables.AttrCrisCfg.values()].find(row => row.crisId === 1)!.attrId,
  });
  pushHeroes(game.me(), [hero()]);
  await openHero();
  const isMarked = () => game.sees('img_red', game.findAll('装备')[0].parent!);
  expect(isMarked()).toBe(true);
  game.delay(ProtoDef.onHeroWear, 3000);
  await tapAll('一键穿戴', '培养');
  await game.pass(5000);
  expect(isMarked()).toBe(false);
});

test('casting shows the gear that was put on just before, also on a slow line', async () => {
  await openHero();
  game.delay(ProtoDef.onHeroWear, 5000);
  await tapAll('一键穿戴', 'btn_spirit');
  const button = await game.see<SpiritMain['btn_unlock']>('btn_unlock');
  expect(button.currentState).toBe(ButtonState.Gray);
  await game.until(() => button.currentState === ButtonState.Yellow);
});

test('the casting preview has room for long texts, and tells that more is below', async () => {
  R.notifyView(EEvent.SpiritPreview, { heroInfo: shownHero(), part: 4 });
  await game.see('铸魂1级');
  const [text] = game.findAll('lbl_desc', 'SpiritPreviewItem');
  expect(text.parent!.height).toBeGreaterThan(text.y + text.height);
  expect(game.sees('img_more')).toBe(true);
  await game.drag('panel', 0, -600);
  expect(game.sees('img_more')).toBe(false);
});

interface Marked {
  ids: number[];
  /** Whether the bag's piece is marked for a hero who wears the other one. */
  isBetter(id: number, worn: number, hero: Hero): boolean;
  wear(hero: Hero, id: number, worn: number): Hero;
}

/** A bag with one of a kind. */
const bag = <T>(id: number, entry: T) => ({ [id]: { id, num: 1, ...entry } });
const MARKED: Record<string, Marked> = {
  equipment: {
    ids: [...tables.EquipCfg.values()].map(row => row.equipId),
    isBetter: (id, worn, { cardId }) => hasBetterEquip(bag(id, { equipId: id }), worn, jobOf(cardId)),
    // Beside three more pieces of the worn one's quality, which may be a suit.
    wear(hero, id, worn) {
      const { equipPart, quality } = tables.EquipCfg.get(worn)!;
      const others = EQUIP_PARTS.filter(part => part !== equipPart).map(part => equipId(part, quality));
      return { ...hero, equipId: [id, ...others] };
    },
  },
  artifacts: {
    ids: [...tables.ChuringaCfg.values()].map(({ churId }) => churId),
    isBetter: (id, worn) => hasBetterShenqi(bag(id, { churingaId: id }), worn),
    wear: (hero, churingaId) => ({ ...hero, churingaId }),
  },
  inscriptions: {
    ids: [...tables.MingCfg.values()].map(({ mingId }) => mingId),
    isBetter: (id, worn, { cardId }) => hasBetterMing(bag(id, { temId: id }), worn, starOf(cardId)),
    wear: (hero, id) => ({ ...hero, epigraphId: [id] }),
  },
};

test.each(Object.entries(MARKED))(
  '%s: whatever is marked as better makes heroes of every camp and job stronger',
  (_, kind) => {
    const { ids, isBetter, wear } = kind;
    const powerOf = (hero: Hero, id: number, worn: number) => powerOfHero(game.me(), wear(hero, id, worn));
    const marks = heroesOf(game.me())
      .slice(0, 10)
      .flatMap(hero => ids.flatMap(worn => ids.filter(id => isBetter(id, worn, hero)).map(id => ({ hero, worn, id }))));
    expect(marks.length).toBeGreaterThan(100);
    expect(marks.filter(({ hero, worn, id }) => powerOf(hero, id, worn) <= powerOf(hero, worn, worn))).toEqual([]);
  },
);

test('an artifact rises for the points of others, and no point is lost', async () => {
  const points = () =>
    [...tables.ChuringaCfg.values()].reduce(
      (sum, { churId, point }) =>
        sum + point * (game.owned(give(Kind.Shenqi, 0, churId)) + Number(hero().churingaId === churId)),
      0,
    );
  await openHero();
  await expectPowerChange(() => tapAll('shenqi', 'GearCell', '穿戴'));
  const before = points();
  await tapAll('shenqi', 'btn_upgrade');
  await game.tap('强化', 'ShenqiUpgradeView');
  expect(game.sent(ProtoDef.onHeroShenqiStarUp)).toEqual([]);
  await game.tap('一键填充');
  await expectPowerChange(() => game.tap('强化', 'ShenqiUpgradeView'));
  expect([hero().churingaId, points()]).toEqual([artifactId(12, 2), before]);
});

test('a star-up keeps what is chosen beside artifacts won meanwhile, and closes when its own is taken off', async () => {
  await openHero();
  await tapAll('shenqi', 'GearCell', '穿戴');
  game.delay(ProtoDef.onHeroTakeOff, 9000);
  await tapAll('一键卸下', 'shenqi', 'btn_upgrade', '一键填充');
  const points = game.textOf('lbl_amount', 'ShenqiUpgradeView');
  R.notifyView(EEvent.MidaOpen);
  await game.see('MidaTouchView');
  await game.setGoods(give(Kind.Shenqi, 77, artifactId(1, 2)));
  ViewMgr.history();
  await game.see('77', 'ShenqiUpgradeView');
  expect(game.textOf('lbl_amount', 'ShenqiUpgradeView')).toBe(points);
  await game.miss('ShenqiUpgradeView');
});

test('what was chosen for one artifact does not go into another that the hero wears by then', async () => {
  await openHero();
  await game.tap('shenqi');
  await game.tap(game.findAll('GearCell').at(-1)!);
  await game.tap('穿戴');
  game.delay(ProtoDef.onHeroWear, 9000);
  await tapAll('一键穿戴', 'shenqi', 'btn_upgrade');
  await game.tap(game.findAll('ShenqiUpgradeListItem').at(-1)!);
  await tapAll('确定', '强化');
  await game.see('材料中有更好的神器，确定继续吗？');
  await game.miss('ShenqiUpgradeView');
  await game.tap('确定');
  expect(game.sent(ProtoDef.onHeroShenqiStarUp)).toEqual([]);
});

test('a star-up closes when the gear manager has undressed all heroes', async () => {
  await openHero();
  await tapAll('shenqi', 'GearCell', '穿戴');
  game.delay(ProtoDef.onTakeOffAllReq_1241030, 5000);
  await tapAll('一键管理', '全部卸下');
  ViewMgr.history();
  await tapAll('shenqi', 'btn_upgrade');
  await game.see('ShenqiUpgradeView');
  await game.miss('ShenqiUpgradeView');
});

test('inscriptions are worn, raised and taken off', async () => {
  await openHero(EFuncType.HeroMing);
  await expectPowerChange(() => tapAll('MingIcon', 'MingItem', '镶嵌'));
  expect(game.topView()).toBe('HeroMainView');
  await tapAll('MingIcon', '升级');
  expect(game.textOf('lbl_name', 'MingUpgrade')).toBe('曜金锋芒铭文');
  await expectPowerChange(() => game.tap('升级', 'MingUpgrade'));
  expect(hero().epigraphId).toEqual([inscriptionId(1, 5, 2)]);
  await game.tap('升级', 'MingUpgrade');
  expect(game.toasts).toContain('英雄未达到11星');
  await game.closeViews();
  await openHero(EFuncType.HeroMing);
  await expectPowerChange(() => tapAll('MingIcon', '卸下'));
  expect(game.owned(give(Kind.Ming, 0, inscriptionId(1, 5, 2)))).toBe(1);
});

test('an inscription that is taken off can no longer be raised for its hero', async () => {
  await openHero(EFuncType.HeroMing);
  await tapAll('MingIcon', 'MingItem', '镶嵌', 'MingIcon');
  game.delay(ProtoDef.onEpigraphOffReq_1320002, 5000);
  await tapAll('卸下', '升级');
  await game.see('MingUpgrade');
  await game.miss('MingUpgrade');
});

test.each([
  ['of another slot', 0, 2],
  ['of another hero', 1, 1],
] as const)(
  'on a slow line, the inscription raised before does not take the place of one %s',
  async (_, nextHero, nextType) => {
    const heroes = heroesOf(game.me()).slice(0, 2);
    for (const each of heroes) each.epigraphId = [inscriptionId(1, 3), inscriptionId(2, 3)];
    pushHeroes(game.me(), heroes);
    const open = (index: number, type: number) => {
      const heroInfo = HeroData.getHeroById(heroes[index].id)!;
      R.notifyView(EEvent.Equip_MingUpgrade, { heroInfo, temId: inscriptionId(type, 3) });
      return game.see('side_next');
    };
    await open(0, 1);
    game.delay(ProtoDef.onEpigraphSellReq_1320003, 2000);
    await game.tap('btn_up');
    await game.closeViews();
    await open(nextHero, nextType);
    const offered = game.texts('side_next');
    await game.until(() => game.toasts.includes('铭文升级成功'));
    expect(game.texts('side_next')).toEqual(offered);
  },
);

test('a hero below the level for inscriptions has their tab, too, where a tap names that level', async () => {
  hero().level = 1;
  await game.enterAs();
  await openHero(EFuncType.HeroMing);
  await game.tap('MingIcon');
  expect(game.toasts).toEqual(['英雄达到100级可以镶嵌铭文']);
});

test.each([
  ['CrystalUpgradeView', EEvent.Equip_CrystalUpgrade, /CrisCfg == null/],
  ['MingUpgrade', EEvent.Equip_MingUpgrade, /MingCfg == null/],
] as const)('%s whose table row is missing can be left', async (view, notification, error) => {
  R.notifyView(notification, { heroInfo: { ...shownHero(), crisId: UNKNOWN }, temId: UNKNOWN });
  await game.see(view);
  game.expectError(error);
  await game.pass(500);
  game.tapAt({ x: 4, y: 4 });
  await game.miss(view);
});

test('the smithy composes the item that was selected at the tap', async () => {
  await game.openFunction(EFuncType.EquipCompose);
  await game.pass(1500);
  await game.doubleTap('合成');
  await game.tap('护甲');
  await game.pass(2500);
  expect(game.sent(ProtoDef.onEquipCompose)).toMatchObject([{ equip: { equipId: equipId(1, 2), num: 2 } }]);
  expect([1, 2].map(quality => game.owned(give(Kind.Equip, 0, equipId(1, quality))))).toEqual([0, 8]);
});

test('a late answer leaves the count that was chosen for another recipe', async () => {
  await game.openFunction(EFuncType.EquipCompose);
  await game.pass(1500);
  game.delay(ProtoDef.onEquipCompose, 5000);
  await game.tap('合成');
  await game.pass(2500);
  await game.tap(game.findAll('EquipComposeListItem')[3]);
  await game.tap('img_min');
  await game.see('AwardTips');
  expect(game.textOf('lbl_num', 'com_count')).toBe('1');
});

test('a compose without a result changes nothing in the smithy, and the next one has to wait', async () => {
  const answer = () => ServiceBuilder.notifyProtoHandler(ProtoDef.onEquipCompose, { equip: null, result: false });
  const count = () => game.textOf('lbl_num', 'com_count');
  const requests = () => game.sent(ProtoDef.onEquipCompose).length;
  await game.openFunction(EFuncType.EquipCompose);
  await game.pass(1500);
  await game.tap('btn_reduce');
  game.delay(ProtoDef.onEquipCompose, Infinity);
  await game.tap('合成');
  await game.until(() => requests() === 1);
  answer();
  await game.tap('合成');
  expect(count()).toBe('1');
  await game.pass(2000);
  expect(requests()).toBe(1);
  await game.tap('合成');
  await game.until(() => requests() === 2);
  answer();
});

test('the one-key compose makes the previewed items for the shown gold, and is recorded', async () => {
  const [goldBefore, rows] = [game.owned(gold(0)), recipeRows(1)];
  const { costGold, arrEquip } = previewOneKey(rows, goldBefore);
  const [{ equipId: product, num }] = arrEquip;
  const before = game.owned(give(Kind.Equip, 0, product));
  await game.openFunction(EFuncType.EquipCompose);
  await game.pass(1500);
  await tapAll('一键合成', '确定');
  await game.see('AwardTips');
  expect([goldBefore - game.owned(gold(0)), game.owned(give(Kind.Equip, 0, product)) - before]).toEqual([
    costGold,
    num,
  ]);
  await game.closeViews();
  R.notifyView(EEvent.Equip_EquipComposeRecord);
  await game.see('lbl_oneKey');
});

test('the one-key compose no longer offers what was made in the smithy that its pieces lead to', async () => {
  for (const _ of ['the first smithy', 'the second']) {
    R.notifyView(EEvent.Equip_ComposeMain);
    await game.pass(1500);
    await game.tap('一键合成');
  }
  await game.tap('确定');
  await game.closeRewards();
  ViewMgr.history();
  await game.miss('EquipComposeOneKey');
});

test('the one-key compose asks about pieces that come into the bag meanwhile, too', async () => {
  await game.openFunction(EFuncType.EquipCompose);
  await game.pass(1500);
  await tapAll('一键合成');
  const before = game.texts('EquipComposeOneKey');
  await game.giveGoods(give(Kind.Equip, 30, equipId(1, 5)));
  const asked = game.texts('EquipComposeOneKey');
  expect(asked).not.toEqual(before);
  await game.closeViews();
  await game.openFunction(EFuncType.EquipCompose);
  await game.tap('一键合成');
  expect(game.texts('EquipComposeOneKey')).toEqual(asked);
});

test.each([
  ['一键卸下', ProtoDef.onHeroTakeOff],
  ['全部卸下', ProtoDef.onTakeOffAllReq_1241030],
] as const)(
  'on a slow line, the one-key compose takes no piece of %s before it has asked about it',
  async (button, id) => {
    await openHero();
    game.delay(id, 9000);
    if (button === '全部卸下') await game.tap('一键管理');
    await game.tap(button);
    await game.closeViews();
    await game.openFunction(EFuncType.EquipCompose);
    await tapAll('一键合成', '确定');
    expect(game.sent(ProtoDef.onECompoundOneKeyReq_1012012)).toEqual([]);
    expect((await game.see('btn_sure')).alpha).toBeLessThan(1);
    const before = game.texts('EquipComposeOneKey');
    await game.until(() => game.texts('EquipComposeOneKey').join() !== before.join());
    await game.tap('确定');
    await game.see('AwardTips');
  },
);

test('the one-key compose asks for the gold that came meanwhile, too', async () => {
  await game.setGoods(gold(30_000));
  await game.openFunction(EFuncType.EquipCompose);
  await game.tap('一键合成');
  const before = game.texts('EquipComposeOneKey');
  await game.setGoods(gold(1_000_000));
  expect(game.texts('EquipComposeOneKey')).not.toEqual(before);
});

test('the one-key compose says that gold is missing', async () => {
  await game.setGoods(gold(0));
  await game.openFunction(EFuncType.EquipCompose);
  await game.pass(1500);
  await game.tap('一键合成');
  expect(game.toasts.at(-1)).toContain('金币');
});

test('the inscription compose ignores taps during its animation, and can be repeated after a refusal', async () => {
  await game.setGoods(give(Kind.Ming, 2, inscriptionId(1, 2)));
  R.notifyView(EEvent.MingComposeView);
  await game.pass(1500);
  await game.tap('一键放入');
  game.refuseNext(ProtoDef.MingCompose);
  await game.doubleTap('合成');
  await game.pass(3000);
  expect(game.sent(ProtoDef.MingCompose)).toHaveLength(1);
  game.takeErrors();
  await game.tap('合成');
  await game.see('AwardTips');
});

test('whether the inscription compose can be paid, the server decides', async () => {
  await game.setGoods(give(Kind.Ming, 2, inscriptionId(1, 2)), gold(0));
  R.notifyView(EEvent.MingComposeView);
  await game.pass(1500);
  await game.tap('一键放入');
  const opened = game.topView();
  await game.tap('合成');
  await game.until(() => game.toasts.length === 1);
  expect([game.sent(ProtoDef.MingCompose).length, game.topView()]).toEqual([1, opened]);
  expect(game.texts('box_slots').filter(text => text.startsWith('Lv.'))).toHaveLength(5);
});

test('chosen inscriptions that leave the bag leave their slots, and the picker', async () => {
  await game.setGoods(give(Kind.Ming, 5, inscriptionId(1, 2)));
  R.notifyView(EEvent.MingComposeView);
  await game.pass(1500);
  await game.tap('一键放入');
  const chosen = () => game.texts('box_slots').filter(text => text.startsWith('Lv.')).length;
  expect(chosen()).toBe(5);
  await game.setGoods(give(Kind.Ming, 2, inscriptionId(1, 2)));
  expect(chosen()).toBe(2);
  await game.tap('MingComposeItem');
  await game.hold('MingComposeSelItem', 900);
  await game.setGoods(give(Kind.Ming, 1, inscriptionId(1, 2)));
  ViewMgr.history();
  await game.see(/1\/5$/);
});

test('the inscription compose takes what its question was about, or nothing', async () => {
  R.notifyView(EEvent.MingComposeView);
  await game.pass(1500);
  await tapAll('一键放入', 'btn_compose');
  await game.setGoods(give(Kind.Ming, 3, inscriptionId(1, 2)));
  await game.tap('确定');
  await game.until(() => game.toasts.length === 1);
  expect(game.owned(give(Kind.Ming, 0, inscriptionId(1, 2)))).toBe(3);
});

test('a second smithy, to which an inscription may lead, leaves what is chosen in the first one', async () => {
  await game.setGoods(give(Kind.Ming, 9, inscriptionId(1, 2)));
  for (const smithy of [EEvent.Equip_ComposeMain, EEvent.MingComposeView] as const) {
    R.notifyView(smithy);
    await game.pass(1500);
    if (smithy === EEvent.Equip_ComposeMain) await tapAll('铭文合成', '一键放入');
  }
  await tapAll('MingComposeItem', 'MingComposeSelItem');
  await game.tap(game.findAll('MingComposeSelItem')[1]);
  await tapAll('btn_sure', 'btn_compose');
  await game.closeRewards();
  ViewMgr.history();
  await game.pass(500);
  expect(game.texts('box_slots').filter(text => text.startsWith('Lv.'))).toHaveLength(5);
});

test('five inscriptions of one type compose once into the next quality', async () => {
  R.notifyView(EEvent.MingComposeView);
  await game.pass(1500);
  await tapAll('一键放入', 'btn_compose', '确定');
  await game.pass(2500);
  expect(game.sent(ProtoDef.MingCompose)).toHaveLength(1);
  expect([2, 3].map(quality => game.owned(give(Kind.Ming, 0, inscriptionId(1, quality))))).toEqual([1, 7]);
});

test('the batch resolve gives the dust that it shows', async () => {
  R.notifyView(EEvent.Bag_MingResolve);
  await game.pass(1000);
  const dust = game.owned(prop(Item.InscriptionDust));
  await game.tap('check_blue');
  const shown = Number(game.textOf('lbl_gain'));
  await tapAll('btn_resolve', '确定');
  expect([shown, game.owned(prop(Item.InscriptionDust)) - dust]).toEqual([240, 240]);
});

test.each([
  ['a run ends where the materials do', '8/3 1/2 0/2', 999, [{ equipId: 2, num: 1 }], 30],
  ['the gold runs out inside a recipe', '8/2 0/2', 50, [{ equipId: 2, num: 1 }], 50],
  ['the gold runs out before a recipe', '8/2 0/2', 45, [{ equipId: 1, num: 4 }], 40],
  ['a recipe without a material count is skipped', '5/0 2/2', 999, [{ equipId: 2, num: 1 }], 10],
])('the one-key preview: %s', (_, recipes, owned, arrEquip, costGold) => {
  // Each recipe is written as materials owned / needed.
  const rows = recipes.split(' ').map((recipe, i) => {
    const [masterialNum, costNum] = recipe.split('/').map(Number);
    return { equipId: i + 1, masterialNum, costNum, price: gold(10) };
  });
  expect(previewOneKey(rows as RecipeRow[], owned)).toEqual({ arrEquip, costGold });
});

test('the smithy guide leads through one compose', async () => {
  await game.setLevel(10);
  await game.resetGuide(GuideId.EquipCompose);
  await game.followGuide(GuideId.EquipCompose);
  expect(game.sent(ProtoDef.onEquipCompose)).toHaveLength(1);
});

test.each([
  ['Vip_HeroWearEquip', 2, '穿戴装备', 'HeroMainView', []],
  ['Vip_HeroWearRelic', 2, '佩戴神器', 'ShenqiSelectView', ['GearCell', '穿戴']],
  ['Vip_HeroWearCrystal', 4, '开启水晶', 'HeroMainView', []],
] as const)(
  'a VIP task starts the guide %s, which leads to finishing it',
  async (guide, group, des, lastView, rest) => {
    for (const one of heroesOf(game.me())) Object.assign(one, { equipId: [], churingaId: 0, crisId: 0, crisAttrId: 0 });
    pushHeroes(game.me(), heroesOf(game.me()));
    const { id } = [...tables.VIPTaskCfg.values()].find(row => row.guideId.includes(GuideId[guide]))!;
    taskRoadOf(game.me()).group = group;
    R.notifyView(EEvent.VipTaskView);
    await game.pass(1000);
    await game.drag(game.findAll('VipTask')[3], 0, -400);
    await game.pass(1000);
    await game.tap(
      'btn_get',
      game.findAll('VipTask').find(cell => game.sees(new RegExp(des), cell)),
    );
    await game.followGuide(GuideId[guide]);
    await game.pass(1000);
    expect(game.topView()).toBe(lastView);
    await tapAll(...rest);
    await game.until(() => VipData.getTasks().find(({ taskId }) => taskId === id)?.state === VipTaskState.Get);
  },
);
