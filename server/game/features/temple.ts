import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { GuideId } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { CARD_COUNT, EDungeonEvent, FULL, PARTY_SIZE, TempleSetting } from '#enums/temple';
import type { GItem } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { diamonds, prop } from '../../tables/give';
import { Item } from '../../tables/items';
import { SWEPT_TEMPLE } from '../../tables/rules';
import { templeRefusals } from '../../tables/temple';
import { withNumbers } from '../commands';
import type { Feature } from '../feature';
import { fight, seatOf, sendFight, teamOf } from '../fight';
import { isOpen } from '../functions';
import { pay, receive, reward } from '../goods';
import type { Player } from '../Player';
import { PlayerAction, recordAction } from '../playerActions';
import { roleBaseOf } from '../playerBrief';
import { powerOfHero } from '../power';
import { topPlayers } from '../ranking';
import { refuse } from '../refuse';
import { goodsOf, setting } from '../setting';
import {
  currentRun,
  enterLevel,
  fighterOf,
  fightingSeat,
  leaveLevel,
  levelOf,
  monsterUnits,
  openRun,
  passLevel,
  pushMerchant,
  type Run,
  startedRun,
  strengthOf,
  templeOf,
} from '../temple/run';
import { finishGuide } from './guide';
import { findHero, powerOf } from './heroes';

const { codes } = templeRefusals;

/** The middle of the front row. */
const FIGHTER_SLOT = 1;
const FIRST_ENERGY = 50;
/** Given with each new party. */
const FIRST_SUPPLIES = [prop(Item.TempleHealth, 2), prop(Item.TempleEnergy, 2), prop(Item.TemplePoison)];

const recordOf = (run: Run) => ({
  power: run.party.reduce((sum, { unit }) => sum + unit.power, 0),
  retainHeros: run.party.map(({ unit }) => unit),
  useGrid: run.useGrid,
  curLevel: run.level,
  monsterHeros: monsterUnits(run),
  merchantType: 0,
  templeBuffs: run.buffs,
  handTimes: run.handTimes,
  hasGotTimes: run.claimed,
  endTime: run.endTime,
});

// --- The party and its fights --------------------------------------------------------------------

function saveParty(player: Player, heroCodes: readonly number[]) {
  const run = openRun(player);
  const chosen = heroCodes.filter(Boolean);
  if (run.party.length) refuse(codes.HasParty);
  if (!chosen.length) refuse(Refusal.NoHero);
  if (heroCodes.length > PARTY_SIZE || new Set(chosen).size < chosen.length) refuse(Refusal.BadRequest);
  const heroes = chosen.map(code => findHero(player, code));
  if (heroes.some(({ cardId }) => tables.HeroCfg.get(cardId)?.isPup)) refuse(Refusal.BadRequest);

  run.party = heroes.map(hero => {
    const { id, cardId, level } = hero;
    const power = powerOfHero(player, hero);
    const unit = { grid: heroCodes.indexOf(id), cardId, level, power, curHp: FULL, curEnergy: FIRST_ENERGY };
    return { seat: seatOf(player, hero, FIGHTER_SLOT), unit };
  });
  run.useGrid = run.party[0].unit.grid;
  // The guide ends at the choice of heroes, which this player has found alone or will not see again today.
  finishGuide(player, GuideId.Dungeon);
  receive(player, FIRST_SUPPLIES);
  sweep(player, run);
  const { retainHeros, curLevel, monsterHeros } = recordOf(run);
  return { retainHeros, curLevel, monsterHeros };
}

/** Passes the levels below half of the player's best one, with their rewards and buffs but without their events. */
function sweep(player: Player, run: Run): void {
  const start = Math.floor((templeOf(player).bestLevel * SWEPT_TEMPLE) / 100);
  const rewards: GItem[] = [];
  enterLevel(player, run, 1);
  while (run.level < start) {
    rewards.push(...levelOf(run).trreward);
    leaveLevel(player, run);
  }
  reward(player, RewardType.DUNGEON_AUTOSWEEP, rewards);
}

function pickHero(player: Player, grid: number) {
  const run = startedRun(player);
  const { unit } = run.party.find(hero => hero.unit.grid === grid) ?? refuse(Refusal.BadRequest);
  if (unit.curHp <= 0) refuse(codes.Fallen);
  run.useGrid = grid;
  return { grid };
}

function fightLevel(player: Player, isAuto: boolean): null {
  const run = startedRun(player);
  const hero = fighterOf(run);
  const { monsterId, trreward, handReward } = levelOf(run);
  const battle = fight(player, {
    type: BattleType.DUNGEON,
    formation: teamOf([player], [fightingSeat(run, hero)]),
    enemy: { group: monsterId, seats: run.monsters },
  });
  Object.assign(hero.unit, strengthOf(battle.own[0]));
  run.monsters = battle.enemy;
  if (!hero.unit.curHp) run.useGrid = run.party.find(({ unit }) => unit.curHp > 0)?.unit.grid ?? -1;
  if (!isAuto) run.handTimes++;
  const events = battle.isWon ? passLevel(player, run) : { event: [], pokers: [] };
  player.push(ProtoDef.DungeonFightReq, {
    ...events,
    isAuto,
    isWin: battle.isWon,
    useGrid: run.useGrid,
    retainHero: hero.unit,
    curLevel: run.level,
    monsterHero: monsterUnits(run),
    handTimes: run.handTimes,
    templeBuffs: run.buffs,
  });
  const prize = isAuto ? trreward : [...trreward, ...handReward];
  sendFight(player, battle, [RewardType.DUNGEON_FIGHT, battle.isWon ? prize : []]);
  return null;
}

// --- Merchants, cards and target rewards ---------------------------------------------------------

/** The client requests the shop's goods whenever the temple's screen opens or catches up. */
function showGoods(player: Player, isMerchant: boolean) {
  const run = startedRun(player);
  if (!isMerchant) {
    repeatEvents(player, run);
    return { isMerchant, goods: run.shop };
  }
  pushMerchant(
    player,
    run,
    run.offers.splice(0, 1).filter(goods => run.shop.some(one => one.goodsCode === goods.goodsCode)),
  );
  return null;
}

function buy(player: Player, goodsCode: number): null {
  const run = startedRun(player);
  const goods = run.shop.find(one => one.goodsCode === goodsCode) ?? refuse(Refusal.SoldOut);
  const { cost, content } = tables.TempleShopCfg.get(goods.goodsId)!;
  pay(player, [cost]);
  run.shop = run.shop.filter(one => one !== goods);
  player.push(ProtoDef.DungeonBuyTempleShopReq, { goodsCode });
  reward(player, RewardType.DUNGEON_SHOP, [content]);
  recordAction(player, PlayerAction.Purchase, { detail: EFuncType.Dungeon });
  return null;
}

/** All cards can be taken only before the first flip. */
function turnCards(player: Player, isAll: boolean, pos: number) {
  const { cards } = startedRun(player);
  const turned = cards.filter(card => !card).length;
  const awards = (isAll ? cards : [cards[pos]]).map(card => card ?? refuse(Refusal.Received));
  if (!awards.length) refuse(Refusal.Gone);
  const flipPrice = tables.GlobalCfg.get(TempleSetting.FlipPrices)!.mapValue![turned + 1] ?? 0;
  pay(player, [diamonds(isAll ? setting(TempleSetting.TakeAllPrice) : Number(flipPrice))]);
  if (isAll) cards.fill(null);
  else cards[pos] = null;
  reward(player, RewardType.DUNGEON_POKER, awards);
  return { isAll, pos, awards };
}

const targetCounts = (): number[] => tables.GlobalCfg.get(TempleSetting.Targets)!.listValue!.map(Number);

function claimTarget(player: Player, times: number) {
  const run = startedRun(player);
  const prize = goodsOf(TempleSetting.Targets)[targetCounts().indexOf(times)] ?? refuse(Refusal.BadRequest);
  if (run.handTimes < times) refuse(Refusal.NotReached);
  if (run.claimed.includes(times)) refuse(Refusal.Received);
  run.claimed.push(times);
  reward(player, RewardType.DEFAULT, [prize]);
  return { times };
}

/** Computer players stand at their best level in every opening. */
function reachedLevelOf(player: Player): number {
  if (!isOpen(player, EFuncType.Dungeon)) return 0;
  if (player.isComputer) return templeOf(player).bestLevel;
  const run = currentRun(player);
  return run?.party.length ? run.level : 0;
}

/** What the last level brought and nobody has seen: the player may have left during its fight. */
function repeatEvents(player: Player, run: Run): void {
  const pokers = run.cards.flatMap(card => card ?? []);
  const merchants = run.offers.map(({ goodsId }) => tables.TempleShopCfg.get(goodsId)!.type);
  // Who leaves the cards takes one of them.
  const event = [...merchants, ...(pokers.length === CARD_COUNT ? [EDungeonEvent.Poker] : [])];
  if (!event.length) return;
  player.push(ProtoDef.DungeonUpdateRetainHeroResp, {
    isEnermy: true,
    useGrid: run.useGrid,
    curLevel: run.level,
    monsterHero: monsterUnits(run),
    templeBuffs: run.buffs,
    event,
    pokers,
  });
}

export default {
  answers: {
    [ProtoDef.DungeonEnterInfoReq]: player => recordOf(openRun(player)),
    [ProtoDef.DungeonSaveSelectHerosReq]: (player, { heroCodes }) => saveParty(player, heroCodes),
    [ProtoDef.DungeonUPHeroReq]: (player, { grid }) => pickHero(player, grid),
    [ProtoDef.DungeonFightReq]: (player, { isAuto }) => fightLevel(player, isAuto),
    [ProtoDef.DungeonMerchantReq]: (player, { isMerchant }) => showGoods(player, isMerchant),
    [ProtoDef.DungeonBuyTempleShopReq]: (player, { goodsCode }) => buy(player, goodsCode),
    [ProtoDef.DungeonTurnCardReq]: (player, { isAll, pos }) => turnCards(player, isAll, pos),
    [ProtoDef.DungeonHandAwardReq]: (player, { times }) => claimTarget(player, times),
    [ProtoDef.DungeonRankReq]: viewer => ({
      cells: topPlayers(viewer, reachedLevelOf).map(({ player, rank, score }) => ({
        ...roleBaseOf(player),
        power: powerOf(player),
        rank,
        maxLevel: score,
      })),
    }),
  },
  redPoints: {
    [EFuncType.Dungeon]: player => {
      const run = isOpen(player, EFuncType.Dungeon) ? currentRun(player) : undefined;
      if (!run) return false;
      return !run.party.length || targetCounts().some(times => times <= run.handTimes && !run.claimed.includes(times));
    },
  },
  commands: {
    temple: withNumbers((player: Player, level: number) => {
      const run = startedRun(player);
      enterLevel(player, run, (tables.TempleCfg.get(level) ?? refuse(Refusal.BadRequest)).id);
      player.push(ProtoDef.DungeonEnterInfoReq, recordOf(run));
    }),
  },
} satisfies Feature;
