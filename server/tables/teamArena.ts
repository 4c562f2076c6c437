import { LAST_RANK, RankRewardType } from '#enums/ladder';
import { TEAM_SIZE } from '#enums/teamArena';
import { defineRefusals } from './errors';
import { idsOf } from './ids';
import { bandRows } from './ladder';
import { inWords } from './lines';
import { mailRow } from './mail';
import { TEAM_ARENA, TEAM_NAME_LENGTH } from './rules';
import type { Seeds } from './seeds';

const id = idsOf('teamArena');

/** The parameter of both is the rank. */
export const TEAM_MAILS = { [RankRewardType.Daily]: id(1), [RankRewardType.Season]: id(2) };

export const teamArenaRefusals = defineRefusals('teamArena', {
  OutOfSeason: `组队赛休赛中，周一${TEAM_ARENA.opensOnMonday}再开`,
  NoDefence: '请先设置组队赛的防守阵容',
  NoTeam: '你还没有加入队伍',
  InTeam: '你已经加入了队伍',
  OtherInTeam: '对方已经加入了队伍',
  TeamGone: '这支队伍已经解散了',
  TeamFull: '队伍已经满员了',
  TooWeak: '你的防守战力没有达到队伍的要求',
  BadName: `队伍名字需要1到${TEAM_NAME_LENGTH}个字`,
  NameTaken: '这个名字已经有队伍在用了',
  NotCaptain: '只有队长可以这样做',
  NotReady: `需要${inWords(TEAM_SIZE)}名队员都做好准备`,
  SignedUp: '报名后不能更换队员',
  NotSignedUp: '队伍还没有报名',
  NoOpponent: '对手已经变化，请重新选择',
  NoChallenges: '挑战次数已用完',
});

/** The last rank of each band, and its daily diamonds. */
const BANDS = [
  [1, 150],
  [2, 120],
  [3, 100],
  [6, 70],
  [10, 50],
  [LAST_RANK, 30],
];

const teamArena: Seeds = {
  TeamPvpRewardCfg: [...bandRows(RankRewardType.Daily, 1, BANDS), ...bandRows(RankRewardType.Season, 5, BANDS)],
  MailCfg: [
    mailRow(TEAM_MAILS[RankRewardType.Daily], '组队赛每日奖励', '今天你的队伍位列{key:第%s名}，奖励随信附上。'),
    mailRow(
      TEAM_MAILS[RankRewardType.Season],
      '组队赛赛季奖励',
      '本赛季结束了，你的队伍最终位列{key:第%s名}。队伍已经解散，新赛季再并肩作战！',
    ),
  ],
};

export default [teamArena, teamArenaRefusals.seeds];
