import { GuildTabInfo } from '#app/components/base/TabInfo';
import { MsgTips } from '#app/components/pop/MsgTips';
import { GuildData } from '#app/data/GuildData';
import { BOX_LEAGUES, boxRedKey, GuildWarData, groupRedKey, LEAGUES } from '#app/data/guild/GuildWarData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { GuildBossModel } from '#app/model/GuildBossModel';
import { GuildWarModel } from '#app/model/GuildWarModel';
import type { GuildMatchRankView } from '#app/view/guild/battle/GuildMatchRankView';
import type { GuildExploreSweep } from '#app/view/guild/explore/GuildExploreSweep';
import type { GuildRiskBoxPreview } from '#app/view/guild/risk/GuildRiskBoxPreview';
import type { GuildRiskBoxPreviewAll } from '#app/view/guild/risk/GuildRiskBoxPreviewAll';
import type { GuildRiskBoxReward } from '#app/view/guild/risk/GuildRiskBoxReward';
import { Ctrl } from '#core/Ctrl';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { Reactions, ViewData } from '#core/notifications';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';
import { forMembers, type GuildTabOptions, getGuildTabView } from './guildRoutes';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.GuildRiskFightOpen]: number;
    [EEvent.GuildRiskHurtRankOpen]: number;
    [EEvent.GuildKillRewardOpen]: number;
    [EEvent.GuildRiskBoxReward]: ViewData<GuildRiskBoxReward>;
    [EEvent.GuildRiskBoxPreviewAll]: ViewData<GuildRiskBoxPreviewAll>;
    [EEvent.GuildRiskBoxPreview]: ViewData<GuildRiskBoxPreview>;
    [EEvent.GuildExploreSweepOpen]: ViewData<GuildExploreSweep>;
    [EEvent.GuildMatchRankOpen]: ViewData<GuildMatchRankView>;
    [EEvent.GuildBattleBoxOpen]: { index?: number };
  }
}

const TEXT_DAMAGE_TAB = 1140031;
const TEXT_REWARD_TAB = 1301008;
/** The league's number is added to it. */
const TEXT_BOX_TABS = 5000128;
const TEXT_SEASON_REWARDS = 5000138;
const TEXT_MISSION_CLOSED = 5000203;
const TEXT_MISSION_OVER = 5000224;

const leagueTab = (skin: SkinEnum, league: number, text: string, redKey?: number): GuildTabInfo =>
  Object.assign(GuildTabInfo.create(skin, text), { type: league, redKey });

/** The windows of the leagues open on the guild's own one. */
const ownLeagueTab = (): GuildTabOptions => ({ tabIndex: Math.max(0, GuildWarData.grade - 1) });

/** Opens the screens of the guild's adventure, treasure hunt, mission and war. */
export class GuildModesCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.GuildRiskViewOpen]: forMembers(this.opens(SkinEnum.GuildRiskView, PopEnum.Full), EFuncType.GuildRisk),
    [EEvent.GuildRiskHurtRankOpen]: forMembers(this.opens(SkinEnum.GuildRiskHurtRank, PopEnum.Comm)),
    [EEvent.GuildRiskFightOpen]: forMembers(this.opens(SkinEnum.GuildRiskFight, PopEnum.Comm)),
    [EEvent.GuildKillRewardOpen]: this.opens(SkinEnum.GuildKillReward, PopEnum.Tips),
    [EEvent.GuildRepairTipsOpen]: this.opens(SkinEnum.GuildRepairTips, PopEnum.Tips),
    [EEvent.GuildRiskBoxReward]: this.opens(SkinEnum.GuildRiskBoxReward, PopEnum.Tips),
    [EEvent.GuildRiskBoxPreviewAll]: this.opens(SkinEnum.GuildRiskBoxPreviewAll, PopEnum.Tips),
    [EEvent.GuildRiskBoxPreview]: this.opens(SkinEnum.GuildRiskBoxPreview, PopEnum.Tips),

    [EEvent.GuildExploreBossListOpen]: forMembers(
      this.opens(SkinEnum.GuildExploreBossList, PopEnum.Comm),
      EFuncType.GuildExplore,
    ),
    [EEvent.GuildExploreRewardOpen]: this.opens(SkinEnum.GuildExploreReward, PopEnum.Comm),
    [EEvent.GuildExploreRankOpen]: forMembers(this.opens(SkinEnum.GuildExploreRank, PopEnum.Tips)),
    [EEvent.GuildExploreSweepOpen]: this.opens(SkinEnum.GuildExploreSweep, PopEnum.Tips),

    [EEvent.GuildTaskViewOpen]: forMembers(() => getGuildTaskOpen() && GuildBossModel.openMission()),
    [EEvent.GuildTaskOpen]: this.opens(SkinEnum.GuildTaskView, PopEnum.Full),
    [EEvent.GuildTaskRankInfoOpen]: forMembers(() => this.openMissionRanks()),

    [EEvent.GuildBattleMainViewOpen]: forMembers(() => GuildWarModel.openWar()),
    [EEvent.GuildBattleApplyOpen]: this.opens(SkinEnum.GuildBattleApplyView, PopEnum.Tips),
    [EEvent.GuildBattleView]: this.opens(SkinEnum.GuildBattleMainView, PopEnum.Full),
    [EEvent.GuildBattleBoxOpen]: forMembers((body: { index?: number }) => this.openBoxes(body)),
    [EEvent.GuildMatchRankOpen]: this.opens(SkinEnum.GuildMatchRankView, PopEnum.Comm),
    [EEvent.GuildMatchRankOpen1]: () => this.openGroups(),
    [EEvent.GuildBattleInfoOpen]: this.opens(SkinEnum.GuildBattleInfoView, PopEnum.Tips),
    [EEvent.GuildRankRewardsOpen]: forMembers(() => this.openRankings()),
    [EEvent.GuildBattleRewardsOpen]: forMembers(this.opens(SkinEnum.GuildMatchOnlyRewardView, PopEnum.Tips)),
    [EEvent.GuildBattleHonurOpen]: this.opens(SkinEnum.GuildBattleHonourView, PopEnum.Full),
  };

  private openMissionRanks(): void {
    const tabs = [
      GuildTabInfo.create(SkinEnum.GuildTaskRankView, L.getLan(TEXT_DAMAGE_TAB)),
      GuildTabInfo.create(SkinEnum.GuildTaskRewardView, L.getLan(TEXT_REWARD_TAB)),
    ];
    ViewMgr.popView(getGuildTabView(EEvent.GuildTaskRankInfoOpen, tabs));
  }

  private openBoxes(body?: { index?: number }): void {
    const tabs = BOX_LEAGUES.map(league =>
      leagueTab(SkinEnum.GuildBattleBoxBaseView, league, L.getLan(TEXT_BOX_TABS + league), boxRedKey(league)),
    );
    const options = { gameRuleType: GameRuleType.GUILD_BATTLE_BOX };
    ViewMgr.popView(getGuildTabView(EEvent.GuildBattleBoxOpen, tabs, body, options));
  }

  private openGroups(): void {
    const tabs = LEAGUES.map(league =>
      leagueTab(SkinEnum.GuildMatchRankView1, league, GuildWarData.getLevelName(league), groupRedKey(league)),
    );
    ViewMgr.popView(getGuildTabView(EEvent.GuildMatchRankOpen1, tabs, undefined, ownLeagueTab()));
    for (const league of LEAGUES) RedPointMgr.updateRedPoint(groupRedKey(league));
  }

  private openRankings(): void {
    const tabs = [
      ...LEAGUES.map(league => leagueTab(SkinEnum.GuildKingRankView, league, `${GuildWarData.getLevelName(league)}组`)),
      GuildTabInfo.create(SkinEnum.GuildMatchRewardView, L.getLan(TEXT_SEASON_REWARDS)),
    ];
    ViewMgr.popView(getGuildTabView(EEvent.GuildRankRewardsOpen, tabs, undefined, ownLeagueTab()));
  }
}

/** Whether the guild has a mission boss; a toast says why not. */
function getGuildTaskOpen(): boolean {
  const detail = GuildData.getGuildDetail();
  if (!detail) return false;
  if (detail.missionBid <= 0)
    MsgTips.tipsError2Tag(GuildData.getGuildRiskIsPass() ? TEXT_MISSION_OVER : TEXT_MISSION_CLOSED);
  return detail.missionBid > 0;
}
