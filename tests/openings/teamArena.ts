import { JJCTeamData } from '#app/data/JJCTeamData';
import { EditorMode } from '#enums/arenas';
import { EFuncType } from '#enums/EFuncType';
import { FormationType } from '#enums/formation';
import { TeamInfoKind } from '#enums/teamArena';
import { campOf } from '../sampleFights';
import type { Openings } from '.';

/** Three of the server's computer players. */
const MEMBER_IDS = [1001, 1002, 1003];

function sampleTeam() {
  // The main screen has asked for it before any of these screens opens.
  JJCTeamData.updateMyTeamInfo({ team: { teamId: 0, nick: '', needPower: 0, members: [] }, captainId: 0, signUp: 0 });
  const member = { head: 10001, headFrame: 0, power: 300_000, ready: 1, serverId: 1, level: 100 };
  const members = MEMBER_IDS.map((rid, order) => ({ ...member, rid, order, nick: `旅人${order + 1}` }));
  const formations = MEMBER_IDS.map(rid => ({
    rid,
    heros: campOf(rid).seats.map(({ slot, cardId, level }) => ({
      pos: slot,
      cardId,
      level,
      heroId: slot + 1,
      guiseTemId: 0,
    })),
  }));
  return { team: { teamId: 1, nick: '破晓之刃', needPower: 0, members }, formations };
}

const { ARENA_3_1_ATK, ARENA_3_2_ATK, ARENA_3_3_ATK } = FormationType;

export default {
  JJCTeamApply: () => ({ isLeader: false }),
  JJCTeamTInfo: () => ({ type: TeamInfoKind.Fight, teamRank: sampleTeam() }),
  JJCTeamMemberInfo: () => sampleTeam().team.members[0],
  JJCTeamBattleSetView: sampleTeam,
  MultiplexBattleSetView: () => ({
    type: EditorMode.Attack,
    formationList: [ARENA_3_1_ATK, ARENA_3_2_ATK, ARENA_3_3_ATK],
    fightType: ARENA_3_1_ATK,
  }),
  BattleTeamSetView: () => ({ functionType: EFuncType.TeamMine }),
} satisfies Openings;
