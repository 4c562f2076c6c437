import { ProtoDef } from '#enums/ProtoDef';
import { Refusal } from '../../tables/errors';
import type { Feature } from '../feature';
import {
  attack,
  buyRobs,
  checkAttack,
  collect,
  findGrudge,
  giveUp,
  query,
  refreshMap,
  replay,
  revengeTargets,
  showMap,
} from '../mines/actions';
import { actOnMap, raid } from '../mines/computers';
import { hasVisited, holdingsOf, mapOf, occupationOf, pushMine, singleHeld, visitOf } from '../mines/field';
import { isOwnFormation, squadFrom } from '../mines/guards';
import { checkMode, findRow, SINGLE } from '../mines/modes';
import { countersOf, type Log, logsOf, type Side, singleSide, teamSide } from '../mines/sides';
import { teamOfPlayer } from '../mines/teams';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import type { Formation } from './formation';

// The mine war's single mode. See docs/features/mines.md.

function sideOf(player: Player): Side {
  checkMode(player, SINGLE);
  return singleSide(player);
}

function mapDataOf(side: Side) {
  const [player] = side.members;
  const updateMapTime = visitOf(player, SINGLE).refreshAt;
  return { ...singleHeld(side), ...countersOf(side), msgMapData: mapOf(player, SINGLE), updateMapTime };
}

function fightFor(side: Side, temId: number, formation: Formation, grudge?: Log): boolean {
  const [player] = side.members;
  if (!isOwnFormation(player, formation)) refuse(Refusal.BadRequest);
  const squad = squadFrom(player, formation);
  checkAttack(side, temId, squad, grudge);
  return attack(side, temId, squad, grudge);
}

/** Follows a handler's own reply. */
function changed({ game }: Side, temId: number): null {
  pushMine(game, SINGLE, temId);
  return null;
}

/** A raid that the guards are sure to lose, unless they are the strongest of all. */
const SURE_RAID = 2;

export default {
  answers: {
    [ProtoDef.MineDataReq]: player => mapDataOf(sideOf(player)),
    [ProtoDef.MineRefreshMapReq]: player => refreshMap(player, sideOf(player).mode),
    [ProtoDef.JumpMineMapReq]: (player, { temId }) =>
      showMap(player, sideOf(player).mode, findRow(SINGLE, temId).mapId),
    [ProtoDef.MineQueryReq]: (player, { temId }) => query(sideOf(player), temId),
    [ProtoDef.MineOccupyReq]: (player, { temId, ...formation }) => {
      const side = sideOf(player);
      const win = fightFor(side, temId, formation);
      const { surplusRevengeRewNum, ...robs } = countersOf(side);
      player.push(ProtoDef.MineOccupyReq, { win, ...singleHeld(side), ...robs });
      return changed(side, temId);
    },
    [ProtoDef.MineLeaveReq]: (player, { temId }) => {
      const side = sideOf(player);
      giveUp(side, temId);
      player.push(ProtoDef.MineLeaveReq, singleHeld(side));
      return changed(side, temId);
    },
    [ProtoDef.MineGetRewReq]: (player, { temId }) => {
      const side = sideOf(player);
      const { msgMineOccupyData } = occupationOf(collect(side, temId));
      player.push(ProtoDef.MineGetRewReq, { msgMineOccupyData });
      return changed(side, temId);
    },
    [ProtoDef.MineGetBattleLogReq]: player => ({ logs: logsOf(sideOf(player)) }),
    [ProtoDef.MineRevengeQueryReq]: (player, { logId }) => revengeTargets(sideOf(player), logId),
    [ProtoDef.MineRevengeReq]: (player, { temId, logId, ...formation }) => {
      const side = sideOf(player);
      const win = fightFor(side, temId, formation, findGrudge(side, logId));
      const { surplusRevengeRewNum } = countersOf(side);
      player.push(ProtoDef.MineRevengeReq, { win, ...singleHeld(side), surplusRevengeRewNum, logId });
      return changed(side, temId);
    },
    [ProtoDef.MineWarReportReq]: (player, { logId }) => {
      replay(player, sideOf(player), logId);
      return {};
    },
    [ProtoDef.MineBuyRobNumReq]: (player, { num }) => buyRobs(player, sideOf(player), num),
  },
  /** The client needs the guards at login, so that it doesn't choose them as material. */
  enter(player, isReconnect) {
    if (!isReconnect && hasVisited(player, SINGLE)) player.push(ProtoDef.MineDataReq, mapDataOf(singleSide(player)));
  },
  tick: (game, now, before) => actOnMap(game, SINGLE, now, before),
  commands: {
    mineRaid(player) {
      const team = teamOfPlayer(player);
      const side = team?.isOnMap ? teamSide(player.game, team) : singleSide(player);
      raid(player.game, side.mode, holdingsOf(side)[0] ?? refuse(Refusal.Gone), SURE_RAID);
    },
  },
} satisfies Feature;
