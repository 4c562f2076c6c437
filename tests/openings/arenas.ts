import { JJCCrossData } from '#app/data/JJCCrossData';
import { MatchSource } from '#app/view/jjc/cross/matchResult';
import { TeamsKind } from '#app/view/jjc/cross/showAthlete';
import { BracketKind, EditorMode } from '#enums/arenas';
import type { Openings } from '.';

const player = { name: '月下长歌', level: 100, head: 10_001, power: 386_200, point: 1986 };
const athlete = { ...player, rid: 1001, serverId: '2', modelId: 0, factionName: '' };

/** The brackets read the windows that the main screen has fetched. */
function afterMainScreen(): void {
  JJCCrossData.matchTime = [];
}

export default {
  JJCBattleSetView: () => ({ rid: 0, type: EditorMode.Defence }),
  JJCCrossRoleInfoView: () => ({ info: athlete, type: TeamsKind.Player }),
  JJCCrossDiamondView: afterMainScreen,
  JJCCrossDiamondGroupView() {
    afterMainScreen();
    return { type: BracketKind.Diamond, teamId: 1 };
  },
  JJCCrossRecordView: () => ({
    left: athlete,
    pairsInfo: { a: athlete.rid, b: 0, win: [athlete.rid], reportId: [] },
    type: MatchSource.Bracket,
  }),
  JJCCrossKingRankMoreView: () => [{ ...athlete, rank: 1 }],
  JJCTimeBattleSetView: () => ({ rid: 0, type: EditorMode.Defence }),
  JJCTimeBoxRewardView: () => ({ boxId: 1 }),
  JJCTimeRoleInfo: () => ({ info: { ...player, id: 1001, rank: 1, headFrame: 0 } }),
} satisfies Openings;
