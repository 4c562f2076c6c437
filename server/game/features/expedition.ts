import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import {
  EXPEDITION_PROPS,
  ExpeditionProp,
  ExpeditionSetting,
  FLOORS,
  FULL_POINTS,
  isPropUseful,
} from '#enums/expedition';
import { FORMATION_SIZE, FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { RequestOf } from '#formats/messages';
import type { GItem } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { expeditionRefusals } from '../../tables/expedition';
import { diamonds, prop } from '../../tables/give';
import { offersFor, strongestOf } from '../expedition/assists';
import {
  assistEntitiesOf,
  chooseEnemy,
  claimableChestsOf,
  conditionAfter,
  conditionOf,
  inCondition,
  ownEntitiesOf,
  type Run,
  rebirthsLeft,
  runOf,
  stateOf,
  WINDOWS,
  windowAt,
} from '../expedition/run';
import type { Feature } from '../feature';
import { fight, type Seat, seatOf, sendFight, teamOf } from '../fight';
import { checkOpen, isOpen } from '../functions';
import { pay, reward } from '../goods';
import type { Player } from '../Player';
import { PlayerAction, recordAction } from '../playerActions';
import { powerOfHero } from '../power';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { setting } from '../setting';
import { saveFormation } from './formation';
import { findHero, heroesOf, powerOf } from './heroes';
import { totemsOf } from './totem';

const { codes } = expeditionRefusals;

const isWindowOpen = (now: number): boolean => WINDOWS.at(now).name === 'open';

function openRun(player: Player): Run {
  checkOpen(player, EFuncType.YuanZheng);
  return isWindowOpen(player.game.now) ? runOf(player) : refuse(codes.Closed);
}

function begunRun(player: Player): Run {
  const run = openRun(player);
  return run.degree ? run : refuse(codes.NotBegun);
}

const rowOf = (degree: number, floor: number) =>
  [...tables.ExploreCfg.values()].find(row => row.degree === degree && row.floor === floor) ??
  refuse(Refusal.BadRequest);

const goodsOf = (dropId: number): GItem[] =>
  (tables.DropCfg.get(dropId)?.dropItems ?? []).map(({ attr, id, num }) => ({ attr, id, num }));

const pushState = (player: Player): void => player.push(ProtoDef.onExploreGetInfoReq, stateOf(player));
const pushWindow = (player: Player): void =>
  player.push(ProtoDef.onExploreOpenTimeResp_260008, windowAt(player.game.now));

/** A line-up needs an own hero, and may hold one assist hero. */
function seatsFor(player: Player, run: Run, heroIds: readonly number[]): Seat[] {
  const placed = heroIds.filter(Boolean);
  const assistOf = (id: number) => run.assists.find(({ seat }) => seat.heroId === id)?.seat;
  const assists = placed.filter(assistOf).length;
  if (heroIds.length > FORMATION_SIZE || new Set(placed).size < placed.length) refuse(Refusal.BadRequest);
  if (assists > 1 || assists === placed.length) refuse(Refusal.BadRequest);
  if (placed.some(id => conditionOf(run, id).hp <= 0)) refuse(codes.Fallen);
  return heroIds.flatMap((id, slot) =>
    id ? inCondition(run, { ...(assistOf(id) ?? seatOf(player, findHero(player, id), slot)), slot }) : [],
  );
}

function challenge(player: Player, { heroIds, totemId }: RequestOf<ProtoDef.onExploreFightReq>): null {
  const run = begunRun(player);
  if (run.floor >= FLOORS) refuse(codes.Finished);
  const totem = totemsOf(player).find(({ id }) => id === totemId);
  const formation = { ...teamOf([player], seatsFor(player, run, heroIds)), totem };
  const { camp } = run.enemy!;
  const battle = fight(player, { type: BattleType.FAR_WAR, formation, enemy: camp });

  run.formation = [...heroIds];
  run.totemId = totem?.id ?? 0;
  // The client gets the formations at login, and doesn't choose their heroes as material.
  const isAssist = (id: number) => run.assists.some(({ seat }) => seat.heroId === id);
  const own = heroIds.map(id => (isAssist(id) ? 0 : id));
  saveFormation(player, FormationType.FAR_WAR_ATK, { heroIds: own, totemId: run.totemId });
  for (const seat of battle.own) run.conditions[seat.heroId!] = conditionAfter(seat);
  camp.seats = battle.enemy;
  const prize = battle.isWon ? goodsOf(rowOf(run.degree, ++run.floor).passDropId) : [];
  if (battle.isWon) recordAction(player, PlayerAction.ExpeditionStage, { detail: run.degree, id: run.floor });
  if (battle.isWon && run.floor < FLOORS) chooseEnemy(player, run);
  player.push(ProtoDef.onExploreFightReq, { isWin: battle.isWon });
  sendFight(player, battle, [RewardType.EXPLORE_PASS_REWARD, prize]);
  pushState(player);
  return null;
}

export default {
  answers: {
    [ProtoDef.onExploreGetInfoReq](player) {
      openRun(player);
      return stateOf(player);
    },
    [ProtoDef.onExploreChooseDegreeReq](player, { degree }) {
      const run = openRun(player);
      if (run.degree) refuse(codes.Chosen);
      if (roleOf(player).level < rowOf(degree, 1).openLevel) refuse(Refusal.Level);
      run.degree = degree;
      run.power = powerOf(player);
      chooseEnemy(player, run);
      player.push(ProtoDef.onExploreChooseDegreeReq, {});
      pushState(player);
      return null;
    },
    [ProtoDef.onExploreFightReq]: challenge,
    [ProtoDef.onExploreGetBoxRewardReq](player, { floor }) {
      const run = begunRun(player);
      if (run.openedChests.includes(floor)) refuse(Refusal.Received);
      if (!claimableChestsOf(run).includes(floor)) refuse(Refusal.NotReached);
      run.openedChests.push(floor);
      player.push(ProtoDef.onExploreGetBoxRewardReq, { rewardsFloor: claimableChestsOf(run) });
      reward(player, RewardType.GET_ITEM, goodsOf(rowOf(run.degree, floor).boxId));
      return null;
    },
    [ProtoDef.onExploreUseItemReq](player, { itemId, heroId }) {
      const run = begunRun(player);
      const used = EXPEDITION_PROPS.find(id => id === itemId);
      const condition = conditionOf(run, findHero(player, heroId).id);
      if (!used || !isPropUseful(used, condition)) refuse(Refusal.BadRequest);
      pay(player, [prop(used)]);
      run.conditions[heroId] = { ...condition, [used === ExpeditionProp.Energy ? 'energy' : 'hp']: FULL_POINTS };
      return { heroEntities: ownEntitiesOf(player, run).filter(hero => hero.heroId === heroId) };
    },
    [ProtoDef.onExploreRebirthReq_260012](player, request) {
      const run = begunRun(player);
      const heroIds = [...new Set(request.heroIds)];
      const price = tables.GlobalCfg.get(ExpeditionSetting.RebirthPrices)?.mapValue?.[heroIds.length];
      const areFallen = heroIds.every(id => conditionOf(run, findHero(player, id).id).hp <= 0);
      if (!price || !areFallen || heroIds.length > setting(ExpeditionSetting.MaxReborn)) refuse(Refusal.BadRequest);
      if (rebirthsLeft(player, run) <= 0) refuse(Refusal.Times);
      pay(player, [diamonds(Number(price))]);
      run.rebirths++;
      for (const id of heroIds) run.conditions[id] = { hp: FULL_POINTS, energy: 0 };
      return { heroEntities: ownEntitiesOf(player, run), rebirthCount: rebirthsLeft(player, run) };
    },
    [ProtoDef.onExploreHelpAllReq_260009](player) {
      const seleteHeroIds = openRun(player).assists.map(({ seat }) => seat.heroId!);
      return { all: offersFor(player), seleteHeroIds };
    },
    [ProtoDef.onExploreSeleteHelpHeroReq_260010](player, { heroId, rid }) {
      const run = begunRun(player);
      const offer = offersFor(player).find(one => one.heroId === heroId && one.rid === rid) ?? refuse(Refusal.Gone);
      const best = strongestOf(player) ?? refuse(Refusal.NoHero);
      if (run.assists.length >= setting(ExpeditionSetting.MaxBorrowed)) refuse(Refusal.Times);
      if (run.assists.some(({ seat }) => seat.heroId === heroId)) refuse(Refusal.BadRequest);
      if (offer.power * 100 > powerOfHero(player, best) * setting(ExpeditionSetting.AssistPercent))
        refuse(codes.TooStrong);
      const lender = player.game.find(rid)!;
      run.assists.push({ rid, seat: seatOf(lender, findHero(lender, heroId), 0) });
      return { heroId, rid, helpHeroEntities: assistEntitiesOf(run) };
    },
    [ProtoDef.onExploreSetHelpHeroReq_260011](player, { myHelpHeroId }) {
      const run = begunRun(player);
      // Without those whom the player has given away since.
      const lent = run.lent.filter(lentId => heroesOf(player).some(({ id }) => id === lentId));
      if (lent.includes(findHero(player, myHelpHeroId).id)) refuse(Refusal.BadRequest);
      if (lent.length >= setting(ExpeditionSetting.MaxLent)) refuse(Refusal.Times);
      run.lent = [...lent, myHelpHeroId];
      return { myHelpHeroId };
    },
  },
  redPoints: {
    // A closed chest is gone when the window ends.
    [EFuncType.YuanZheng]: player => {
      if (!isOpen(player, EFuncType.YuanZheng) || !isWindowOpen(player.game.now)) return false;
      const run = runOf(player);
      return !run.degree || claimableChestsOf(run).length > 0;
    },
  },
  commands: {
    expedition(player, floor) {
      const run = begunRun(player);
      run.floor = Math.max(0, Math.min(Math.floor(Number(floor)) || 0, FLOORS - 1));
      chooseEnemy(player, run);
      pushState(player);
    },
  },
  enter: pushWindow,
  /** The end of a window also ends the run on an open map. */
  tick(game, now, before) {
    if (windowAt(now).beginTime === windowAt(before).beginTime) return;
    for (const player of game.online) {
      pushWindow(player);
      if (isOpen(player, EFuncType.YuanZheng)) pushState(player);
    }
  },
} satisfies Feature;
