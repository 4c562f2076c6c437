import { expect, test } from 'vitest';
import { DungeonData } from '#app/data/DungeonData';
import { GuildData } from '#app/data/GuildData';
import { BOX_LEAGUES } from '#app/data/guild/GuildWarData';
import { getAllHeroes, HeroData } from '#app/data/HeroData';
import { getStarByCardId } from '#app/data/hero/cards';
import { checkHeroRed, checkMingShowRed } from '#app/data/hero/redPoints';
import { RedPointData } from '#app/data/RedPointData';
import { ALocalData } from '#client/tools/ALocalData';
import { ConfigUtils } from '#core/config/ConfigUtils';
import { R } from '#core/R';
import { ALL_CAMPS, CAMPS } from '#enums/camps';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { CASTING_QUALITY } from '#enums/gear';
import { GuildAnswer, GuildRedPointType } from '#enums/guild';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { SummonSetting } from '#enums/summon';
import { ROAD_ID_STEP, Week } from '#enums/trials';
import type { RequestId } from '#formats/messages';
import type { Hero } from '#formats/messages/heroes';
import { heroesOf } from '../server/game/features/heroes';
import { roomOf } from '../server/game/features/heroRoom';
import { skinsOf } from '../server/game/features/ownSkins';
import { roadsOf } from '../server/game/features/superTrial';
import type { Player } from '../server/game/Player';
import { setting } from '../server/game/setting';
import { tables } from '../server/tables';
import { artifactId, equipId, inscriptionId } from '../server/tables/gearIds';
import { diamonds, give, gold, hero, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import { CONNECTION_ENDED } from './quiet/errors';
import * as game from './quietGame';
import { type Entrance, entrances } from './tour/entrances';

game.useGame();

const fillHeroRoom = (): Promise<void> =>
  game.giveGoods(hero([...tables.HeroCfg.values()][0].cardId, roomOf(game.me()).num - heroesOf(game.me()).length));

async function visitSummon(): Promise<void> {
  R.notifyView(EEvent.BuildOpenView, EFuncType.FZ_ZhaoHuan);
  await game.pass(1000);
  await game.closeViews();
}

function reachDrawCap(): void {
  const today = game.me().record.kept.summonsToday as { value: Record<string, number> };
  for (const pool of Object.keys(today.value)) today.value[pool] = setting(SummonSetting.DailyCap);
}

/** The numbers of a road's checks. They also cover those of the guild's boxes. */
const CHECKS = [...tables.TrialOneCfg.values()].map(({ id }) => id % ROAD_ID_STEP);

const isMarked =
  (...keys: number[]) =>
  (): boolean =>
    keys.some(key => RedPointData.check(key) === 1);

/** What waits for the player, what takes away the means to use it, and whether the mark stays then. */
const OUT_OF_REACH: [
  name: string,
  isMarked: () => boolean,
  offer: () => unknown,
  withhold: () => unknown,
  stays: boolean,
][] = [
  [
    'a free summon without room for a hero',
    isMarked(EFuncType.NormalMatrix, EFuncType.ClassMatrix),
    () => {},
    fillHeroRoom,
    true,
  ],
  [
    'a free summon without room for a hero, after a login',
    isMarked(EFuncType.NormalMatrix, EFuncType.ClassMatrix),
    () => {},
    async () => {
      await fillHeroRoom();
      await game.enterAs();
    },
    true,
  ],
  [
    'a free summon after as many draws as a day allows',
    isMarked(EFuncType.NormalMatrix, EFuncType.ClassMatrix),
    visitSummon,
    async () => {
      reachDrawCap();
      await visitSummon();
    },
    true,
  ],
  [
    'a free summon at the daily cap, after a login',
    isMarked(EFuncType.NormalMatrix, EFuncType.ClassMatrix),
    visitSummon,
    async () => {
      reachDrawCap();
      await game.enterAs();
    },
    true,
  ],
  [
    'fights of the job trial when all roads are finished',
    isMarked(EFuncType.jobTask),
    () => {},
    async () => {
      for (const road of roadsOf(game.me())) Object.assign(road, { cleared: tables.TrialOneCfg.size, claimed: CHECKS });
      await game.enterAs();
    },
    false,
  ],
  [
    "inscriptions below the heroes' level for them",
    () => getAllHeroes().some(checkMingShowRed),
    () => {},
    async () => {
      for (const one of heroesOf(game.me())) one.level = 1;
      await game.enterAs();
    },
    true,
  ],
  [
    'sweep tickets of the camp trial before the first victory',
    isMarked(EFuncType.TeamTask),
    async () => {
      await game.openFunction(EFuncType.SuperTask);
      await game.closeViews();
    },
    () => game.setGoods(prop(Item.TrialToken, 0)),
    true,
  ],
  [
    'goods of the temple that cost too much',
    isMarked(DungeonData.shopRedKey),
    () => DungeonData.setGoodsDic([{ goodsId: 1, goodsCode: 1 }]),
    () => game.setGoods(gold(0), diamonds(0)),
    true,
  ],
  [
    "the guild's donation without gold and diamonds",
    () => GuildData.getRedPointByType(GuildRedPointType.GUILD_DONATE),
    () => {},
    () => game.setGoods(gold(0), diamonds(0)),
    true,
  ],
];

test.each(OUT_OF_REACH)('the red point of what is out of reach: %s', async (_, isRed, offer, withhold, stays) => {
  await offer();
  await game.pass(3000);
  expect(isRed()).toBe(true);
  await withhold();
  await game.pass(3000);
  expect(isRed()).toBe(stays);
});

/** Empties the purse, and the bag of props and gear. */
function spendAll(player: Player): void {
  for (const gear of ['equipment', 'artifacts', 'inscriptions']) player.record.kept[gear] = {};
  const props = [...tables.PropCfg.values()].map(({ id }) => prop(id));
  for (const item of [gold(1), diamonds(1), ...props]) {
    const store = player.game.stores.get(item.attr)!;
    const num = store.count(player, item.id, item.attr);
    if (num) store.take(player, [{ ...item, num }]);
  }
}

/** Every bond holds its heroes, borrowed at their highest star. */
function fullBonds(): object {
  const cards = [...tables.HeroCfg.values()].filter(({ nestCardId }) => !nestCardId);
  const member = (kind: number) => ({ rid: 0, heroId: 0, cardId: cards.find(({ heroId }) => heroId === kind)!.cardId });
  return Object.fromEntries(
    [...tables.HeroFetterTypeCfg.values()].map(({ type, fetterHero }) => [type, fetterHero.map(member)]),
  );
}

/** Leaves nothing to do for any hero. */
function finishHeroes(player: Player): void {
  for (const one of heroesOf(player)) Object.assign(one, { lock: true, crisId: 1, crisAttrId: 1 });
  for (const skin of skinsOf(player)) skin.isNew = false;
  player.record.kept.bonds = fullBonds();
  spendAll(player);
}

/** What marks a hero that has nothing else to do. */
const HERO_OFFERS: [what: string, offer: (own: Hero) => unknown][] = [
  ['the next level', ({ level }) => game.giveGoods(...tables.HeroUpCfg.get(level + 1)!.cost)],
  ['no crystal yet', own => Object.assign(own, { crisId: 0, crisAttrId: 0 })],
  ['an artifact', () => game.giveGoods(give(Kind.Shenqi, 1, artifactId(1)))],
  ['better equipment', () => game.giveGoods(give(Kind.Equip, 1, equipId(1, CASTING_QUALITY)))],
  [
    'the next star',
    own => {
      for (const one of heroesOf(game.me())) one.lock = one === own;
      return game.giveGoods(tables.HeroUpStarCfg.get(getStarByCardId(own.cardId))!.cost[0]);
    },
  ],
  ['a new skin', () => Object.assign(skinsOf(game.me())[0], { isNew: true })],
  ['an inscription', () => game.giveGoods(give(Kind.Ming, 1, inscriptionId(1, 2)))],
  ['an empty bond', () => Object.assign(game.me().record.kept, { bonds: {} })],
  [
    'a piece to cast',
    own => {
      Object.assign(own, { equipId: [equipId(1, CASTING_QUALITY)], equipSpirits: [{ id: 1, num: 1 }] });
      return game.giveGoods(...ConfigUtils.getEquipSpiritMap(1, 2)!.cost);
    },
  ],
];

test.each(HERO_OFFERS)('a hero is marked for %s', async (_, offer) => {
  const own = heroesOf(game.me())[0];
  const isMarked = () => checkHeroRed(HeroData.getHeroById(own.id)!);
  finishHeroes(game.me());
  await game.enterAs();
  expect(isMarked()).toBe(false);
  await offer(own);
  await game.enterAs();
  expect(isMarked()).toBe(true);
});

type Requests = [id: RequestId, ...bodies: object[]];

const idsOf = (table: ReadonlyMap<unknown, unknown>, field = 'id'): object[] =>
  [...table.keys()].map(id => ({ [field]: Number(id) }));
const campsOfWeek = [ALL_CAMPS, ...CAMPS].map((type, i) => ({ week: i + 1, type }));

/** A day of fights, heroes and the guild. Each request is repeated until it is refused. */
const REQUESTS_OF_A_DAY: Requests[] = [
  [ProtoDef.SummonNormalHero, { count: 1 }],
  [ProtoDef.SummonHighHero, { count: 1 }],
  [ProtoDef.AdventureBuyResp, {}],
  [ProtoDef.onDailyFightReq, ...idsOf(tables.DailyCfg, 'tid')],
  [ProtoDef.onExploreChooseDegreeReq, { degree: 1 }],
  [ProtoDef.ChallSmeltResp, { type: 1 }],
  [ProtoDef.onShengqiTaskSet, { type: Week.This, week: campsOfWeek }],
  [ProtoDef.onShengqiTaskFight, ...idsOf(tables.HalidomChallengeCfg, 'level')],
  [ProtoDef.TowerEternityFight, { level: 1 }],
  [ProtoDef.MissionBossFightReq, {}],
  [ProtoDef.onXSTask, {}],
  [ProtoDef.RiskBossFightReq, ...idsOf(tables.SociatyRiskCfg)],
  [ProtoDef.TreasureSearchReq, {}],
  [ProtoDef.CampDataResp, {}],
  // Rewards.
  [ProtoDef.onArenaGetPkCountRewardsReq_110005, ...idsOf(tables.ArenaBoxCfg, 'boxId')],
  [ProtoDef.onTimeArenaGetPkCountRewardsReq_363005, ...idsOf(tables.TimeArenaBoxCfg, 'boxId')],
  [ProtoDef.TowerGetReward, ...idsOf(tables.TowInfAchCfg)],
  [ProtoDef.TowerEternityRewGet, ...idsOf(tables.TowSeniorInfAchCfg)],
  [ProtoDef.onGetTeamReward, ...idsOf(tables.TeamAchCfg, 'awardId')],
  [ProtoDef.RecSmeltRewResp, ...CHECKS.map(check => ({ type: 1, check }))],
  [
    ProtoDef.onHistoryRankRew,
    ...[...tables.ListRewardCfg.values()].map(({ type, value }) => ({ type, subtype: value })),
  ],
  [ProtoDef.ThresholdRewRecResp, ...[...tables.CustomrRewardCfg.values()].map(({ id }) => ({ id }))],
  [ProtoDef.onRewardRiskBossBoxReq_128055, ...idsOf(tables.SociatyRiskCfg, 'riskId')],
  [ProtoDef.BattleBoxOpenReq, ...BOX_LEAGUES.flatMap(type => CHECKS.map(post => ({ type, post })))],
  [ProtoDef.FBodBoxOpenReq, ...CHECKS.map(index => ({ index }))],
  [ProtoDef.onHeroMapAllRewardResp_1250004, {}],
];

/** Buildings, pages and buttons of the main screen that lead to fights, heroes or the guild. */
const LEADS_THERE =
  /^(XuanShang|FZ_ZhaoHuan|FZ_HeCheng|Tower|JJC|YuanZheng|Daily|Totem|EMengDiGong|SuperTask|英雄|战役|公会)$/;

const goals = (): Entrance[] => entrances().filter(({ name }) => LEADS_THERE.test(name));
const marked = (): string[] => goals().flatMap(goal => (goal.hasRedPoint() ? goal.name : []));

const markedFunctions = (): string[] =>
  Object.values(EFuncType).flatMap(id => (typeof id === 'number' && RedPointData.check(id) ? EFuncType[id] : []));

test.each(['stays connected', 'sleeps over midnight'])(
  'after a day of fights nothing asks for more, until a game that %s marks the next day as a new login does',
  async night => {
    expect(marked()).toHaveLength(goals().length);
    // The guild's war is on, and the cross-server arena between two phases.
    await game.setTime('sat 12:00');
    const player = game.me();
    spendAll(player);
    await game.logOut();
    const { client } = await game.joinAs(ALocalData.getOpenId());
    const ask = async (id: RequestId, body: object) =>
      new Map(await client.during(() => client.send(client.frame(id, body))));
    const done = new Set<RequestId>();
    const repeat = async (id: RequestId, body: () => object | Promise<object>): Promise<void> => {
      for (let i = 0; i < 30 && !(await ask(id, await body())).has('onErrorResq'); i++) done.add(id);
    };
    const rivalIn = (arena: RequestId) => async () => ({
      target: (await ask(arena, {})).get(ProtoDef[arena]).opponents[0].id,
    });
    await repeat(ProtoDef.onArenaPkReq_110004, rivalIn(ProtoDef.onArenaGetInfoReq_110001));
    await repeat(ProtoDef.onTimeArenaPkReq_363004, rivalIn(ProtoDef.onTimeArenaGetInfoReq_363001));
    for (const [id, ...bodies] of REQUESTS_OF_A_DAY) for (const body of bodies) await repeat(id, () => body);
    expect(REQUESTS_OF_A_DAY.filter(([id]) => !done.has(id)).map(([id]) => ProtoDef[id])).toEqual([]);
    const war = (await ask(ProtoDef.BattleInfoReq_128033, {})).get('BattleInfoReq_128033');
    for (const { role } of war.faction[1].info) await repeat(ProtoDef.BattleFightReq, () => role);
    const { list } = (await ask(ProtoDef.FactionAppyForReq, {})).get('FactionAppyForReq');
    for (const { role } of list)
      await ask(ProtoDef.CheckJoinFactionReq, { target: role.rid, type: GuildAnswer.Refuse });

    finishHeroes(player);
    player.record.kept.bounties = { tasks: [] };
    await game.enterAs();
    for (const opening of [EEvent.GuildTreasuryOpen, EEvent.GuildDonateViewOpen] as const) {
      R.notifyView(opening);
      await game.pass(1000);
      await game.closeViews();
    }
    expect(marked()).toEqual([]);
    // The visits load what the server's flags stood for until now.
    for (const { enter } of goals()) {
      enter();
      await game.pass(1500);
      await game.closeViews();
      await game.tap('主城');
    }
    expect(marked()).toEqual([]);
    if (night === 'stays connected') await game.setTime('00:00');
    else {
      game.server.game.drop();
      game.server.game.moveClock('00:00');
      await game.until(() => game.me().connection, 30_000);
      game.takeErrors(CONNECTION_ENDED);
    }
    await game.pass(8000);
    const inOpenGame = markedFunctions();
    await game.enterAs();
    expect(inOpenGame).toEqual(markedFunctions());
    expect(marked()).toEqual(expect.arrayContaining(['XuanShang', 'JJC', 'Daily', 'SuperTask']));
  },
);
