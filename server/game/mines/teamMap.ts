import { ProtoDef } from '#enums/ProtoDef';
import type { Game } from '../Game';
import { sum } from '../goods';
import type { Player } from '../Player';
import { mailOut } from './actions';
import { holdingsOf, mapOf, pushMine, stockOf, teamHeld, vacate, visitOf } from './field';
import { TEAM } from './modes';
import { countersOf, dropLogs, type Side, teamSide } from './sides';
import { disband, type Team, teamInfoOf } from './teams';

export function teamMapOf(player: Player, team: Team) {
  const side = teamSide(player.game, team);
  return {
    ...teamHeld(side),
    ...countersOf(side),
    msgMapData: mapOf(player, TEAM),
    updateMapTime: visitOf(player, TEAM).refreshAt,
    team: teamInfoOf(player.game, team),
  };
}

/** Takes all members onto the leader's map. */
export function enterMap(game: Game, team: Team): void {
  const { members } = teamSide(game, team);
  Object.assign(team, { isOnMap: true, applicants: [], invited: [], changedAt: game.now });
  for (const player of members) {
    visitOf(player, TEAM).mapId = visitOf(members[0], TEAM).mapId;
    player.push(ProtoDef.MineTeamDataReq, teamMapOf(player, team));
  }
}

/** Sends the team's holdings and attempts to the members who did not act themselves. */
export function pushTeamState(side: Side, actor: Player): void {
  for (const player of side.members)
    if (player !== actor) player.push(ProtoDef.MineTeamSendUpdResp, { ...teamHeld(side), ...countersOf(side) });
}

/** The team's mines go back to the monsters, and their stock is mailed. */
export function endTeam(game: Game, team: Team): void {
  const side = teamSide(game, team);
  const holdings = team.isOnMap ? holdingsOf(side) : [];
  const stock = sum(holdings.flatMap(holding => stockOf(game, TEAM, holding)));
  mailOut(side, '团队矿区结算', '矿洞队伍已解散，这是尚未收取的产出。', stock);
  for (const holding of holdings) vacate(game, TEAM, holding);
  dropLogs(side);
  disband(game, team);
  for (const { temId } of holdings) pushMine(game, TEAM, temId);
}
