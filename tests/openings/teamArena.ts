import { JJCTeamData } from '#app/data/JJCTeamData';
import { EditorMode } from '#enums/arenas';
import { EFuncType } from '#enums/EFuncType';
import { FormationType } from '#enums/formation';
import { TeamInfoKind } from '#enums/teamArena';
import { foundComputerTeams } from '../../server/game/teamArena/computers';
import { arenaOf, defenceOf, playersOf, shownTeam, teamInfoOf } from '../../server/game/teamArena/teams';
import * as game from '../quietGame';
import type { Openings } from '.';

function bestTeam() {
  const { game: server } = game.server;
  foundComputerTeams(server);
  // The main screen has asked for it before any of these screens opens.
  JJCTeamData.updateMyTeamInfo(teamInfoOf(game.me()));
  const [team] = arenaOf(server).teams;
  return { team: shownTeam(server, team), formations: playersOf(server, team.members).map(defenceOf) };
}

const { ARENA_3_1_ATK, ARENA_3_2_ATK, ARENA_3_3_ATK } = FormationType;

export default {
  JJCTeamApply: () => ({ isLeader: false }),
  JJCTeamTInfo: () => ({ type: TeamInfoKind.Fight, teamRank: bestTeam() }),
  JJCTeamMemberInfo: () => bestTeam().team.members[0],
  JJCTeamBattleSetView: bestTeam,
  MultiplexBattleSetView: () => ({
    type: EditorMode.Attack,
    formationList: [ARENA_3_1_ATK, ARENA_3_2_ATK, ARENA_3_3_ATK],
    fightType: ARENA_3_1_ATK,
  }),
  BattleTeamSetView: () => ({ functionType: EFuncType.TeamMine }),
} satisfies Openings;
