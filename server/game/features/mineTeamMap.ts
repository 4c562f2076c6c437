import { FORMATION_SIZE } from '#enums/formation';
import { MineSetting, NO_TOTEM_OWNER } from '#enums/MineEnums';
import { ProtoDef } from '#enums/ProtoDef';
import type { RequestOf } from '#formats/messages';
import { Refusal } from '../../tables/errors';
import { mineRefusals } from '../../tables/mine';
import { lineFrom } from '../chat/rules';
import type { Feature } from '../feature';
import * as actions from '../mines/actions';
import { actOnMap, answerChat } from '../mines/computers';
import { holdingsOf, occupationOf, pushMine, teamHeld, visitOf } from '../mines/field';
import { isFullOffer, offerOf, type Squad, saveOffer } from '../mines/guards';
import { checkMode, findRow, TEAM } from '../mines/modes';
import { countersOf, type Log, logsOf, type Side, teamSide } from '../mines/sides';
import { enterMap, pushTeamState, teamMapOf } from '../mines/teamMap';
import { handOver, isAllReady, ledTeam, memberInfoOf, ownTeam, pushToTeam, type Team } from '../mines/teams';
import type { Player } from '../Player';
import { refuse } from '../refuse';
import { setting } from '../setting';

// The mine war's team map. See docs/features/mines.md.

const { codes } = mineRefusals;

function sideOf(player: Player, team: Team = ownTeam(player)): Side {
  checkMode(player, TEAM);
  return team.isOnMap ? teamSide(player.game, team) : refuse(codes.NotReady);
}

const ledSide = (player: Player): Side => sideOf(player, ledTeam(player));

type Attack = RequestOf<ProtoDef.MineTeamOccupyReq>;

/** Each member gives the same number of offered heroes. */
function squadOf({ members }: Side, { heroIds, totemRid }: Attack): Squad {
  const guards = heroIds.flatMap((heroId, slot) => {
    if (!heroId) return [];
    const { rid } = members.find(member => offerOf(member).heroIds.includes(heroId)) ?? refuse(Refusal.BadRequest);
    return { rid, heroId, slot };
  });
  const share = setting(MineSetting.T_PlayerSetHeroNum);
  const isEven = members.every(member => guards.filter(({ rid }) => rid === member.rid).length === share);
  const isDistinct = new Set(guards.map(({ heroId }) => heroId)).size === guards.length;
  if (!isEven || !isDistinct || heroIds.length > FORMATION_SIZE) refuse(Refusal.BadRequest);
  if (totemRid === NO_TOTEM_OWNER) return { guards, totemRid, totemId: 0 };
  const owner = members.find(({ rid }) => rid === totemRid);
  return { guards, totemRid, totemId: (owner && offerOf(owner).totemId) || refuse(Refusal.BadRequest) };
}

function fightFor(side: Side, request: Attack, grudge?: Log): boolean {
  const squad = squadOf(side, request);
  actions.checkAttack(side, request.temId, squad, grudge);
  return actions.attack(side, request.temId, squad, grudge);
}

/** Follows the reply to the leader. */
function changed(side: Side, temId: number): null {
  pushTeamState(side, side.members[0]);
  pushMine(side.game, TEAM, temId);
  return null;
}

/** Heroes of a member's new offer take the places, and the wounds, of the guards that have left it. */
function relieveGuards(side: Side, player: Player): void {
  const { heroIds, totemId } = offerOf(player);
  const holdings = holdingsOf(side);
  const guards = holdings.flatMap(holding => holding.guards).filter(({ rid }) => rid === player.rid);
  const free = heroIds.filter(id => !guards.some(({ heroId }) => heroId === id));
  for (const guard of guards) if (!heroIds.includes(guard.heroId)) guard.heroId = free.shift()!;
  for (const holding of holdings) if (holding.totemRid === player.rid) holding.totemId = totemId;
}

export default {
  answers: {
    [ProtoDef.MineTeamDataReq]: player => {
      checkMode(player, TEAM);
      const team = ownTeam(player);
      if (team.isOnMap) return teamMapOf(player, team);
      if (!isAllReady(ledTeam(player))) refuse(codes.NotReady);
      enterMap(player.game, team);
      return null;
    },
    [ProtoDef.MineTeamRefreshMapReq]: player => actions.refreshMap(player, sideOf(player).mode),
    [ProtoDef.MineTeamJumpMapReq]: (player, { temId, rid }) => {
      const mate = sideOf(player).members.find(member => member.rid === rid);
      return actions.showMap(player, TEAM, (mate ? visitOf(mate, TEAM) : findRow(TEAM, temId)).mapId);
    },
    [ProtoDef.MineTeamQueryReq]: (player, { temId }) => actions.query(sideOf(player), temId),
    [ProtoDef.MineTeamOccupyReq]: (player, request) => {
      const side = ledSide(player);
      const isOccupy = fightFor(side, request);
      const { surplusRevengeRewNum, ...robs } = countersOf(side);
      player.push(ProtoDef.MineTeamOccupyReq, { isOccupy, ...teamHeld(side), ...robs });
      // The client takes the attempts from the reply only after a victory.
      if (!isOccupy) player.push(ProtoDef.MineTeamSendUpdResp, { ...teamHeld(side), ...countersOf(side) });
      return changed(side, request.temId);
    },
    [ProtoDef.MineTeamLeaveReq]: (player, { temId }) => {
      const side = ledSide(player);
      actions.giveUp(side, temId);
      player.push(ProtoDef.MineTeamLeaveReq, teamHeld(side));
      return changed(side, temId);
    },
    [ProtoDef.MineTeamGetRewReq]: (player, { temId }) => {
      const side = ledSide(player);
      player.push(ProtoDef.MineTeamGetRewReq, { msgMTOccupyData: occupationOf(actions.collect(side, temId)) });
      return changed(side, temId);
    },
    [ProtoDef.MineTeamGetBattleLogReq]: player => ({ logs: logsOf(sideOf(player)) }),
    [ProtoDef.MineTeamRevengeQueryReq]: (player, { logId }) => actions.revengeTargets(ledSide(player), logId),
    [ProtoDef.MineTeamRevengeReq]: (player, { logId, ...request }) => {
      const side = ledSide(player);
      const isRevenge = fightFor(side, request, actions.findGrudge(side, logId));
      const { surplusRevengeRewNum } = countersOf(side);
      player.push(ProtoDef.MineTeamRevengeReq, { isRevenge, ...teamHeld(side), surplusRevengeRewNum, logId });
      return changed(side, request.temId);
    },
    [ProtoDef.MineTeamWarReportReq]: (player, { logId }) => {
      actions.replay(player, sideOf(player), logId);
      return {};
    },
    [ProtoDef.MineTeamBuyRobNumReq]: (player, { num }) => {
      const side = sideOf(player);
      const reply = actions.buyRobs(player, side, num);
      pushTeamState(side, player);
      return reply;
    },
    [ProtoDef.MineTeamChatReq]: (player, { text }) => {
      const team = ownTeam(player);
      pushToTeam(player.game, team, ProtoDef.MineTeamChatReq, { text: lineFrom(text), rid: player.rid });
      answerChat(player.game, team);
      return null;
    },
    [ProtoDef.MineTeamCfgSetLeaderReq]: (player, { rid }) => {
      const team = ledTeam(player);
      const { game } = sideOf(player, team);
      pushToTeam(game, team, ProtoDef.MineTeamCfgSetLeaderReq, handOver(game, team, rid));
      for (const { temId } of holdingsOf(teamSide(game, team))) pushMine(game, TEAM, temId);
      return null;
    },
    [ProtoDef.MineTeamUpdFightInfoReq]: (player, { heroCode: heroIds, totemId }) => {
      const side = sideOf(player);
      const team = ownTeam(player);
      if (!isFullOffer(player, { heroIds, totemId }) || (offerOf(player).totemId && !totemId))
        refuse(Refusal.BadRequest);
      saveOffer(player, { heroIds, totemId });
      relieveGuards(side, player);
      const update = { info: memberInfoOf(player, team), ...teamHeld(side) };
      pushToTeam(player.game, team, ProtoDef.MineTeamUpdMemberInfoResp, update);
      return {};
    },
  },
  tick: (game, now, before) => actOnMap(game, TEAM, now, before),
} satisfies Feature;
