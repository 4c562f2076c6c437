import { MsgTips } from '#app/components/pop/MsgTips';
import { GuildData } from '#app/data/GuildData';
import { GuildTaskData } from '#app/data/guild/GuildTaskData';
import { getHeroCfgByGroupId } from '#app/data/hero/cards';
import { GuildBossModel } from '#app/model/GuildBossModel';
import { type ArenaLook, BossArena } from '#app/view/worldBoss/BossArena';
import { C } from '#core/config/C';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { FormationType } from '#enums/formation';
import { GuildPanelFlog } from '#enums/guild';
import { GuildModeSetting } from '#enums/guildModes';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { GuildView } from '../GuildView';

export interface GuildTaskView extends Nodes<'guild/task/GuildTaskView'> {}

const TEXT_FIGHTS_LEFT = 5000116;

const ARENA_LOOK: ArenaLook = {
  placeholders: [0, 1, 2, 3, 4].map(place => GuildModeSetting.MissionFiller + place),
  nameStyle: { fontSize: 22, strokeColor: '#052a61' },
  lift: 3.7,
};

/** The mission boss, facing the five members who have hurt it most. */
export class GuildTaskView extends GuildView {
  override $viewName = 'GuildTaskView';

  private arena?: BossArena;

  protected override onCreate(): void {
    GuildData.setPanelFlog(GuildPanelFlog.Task, true);
    this.showBack();
    this.showCoins(EFuncType.GuildTask);
    this.keepBelowNotch(this.box_top);
    this.btn_fight.on('click', this, this.onFight);
    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.GuildTask));
    this.btn_rank.on('click', this, () => R.notifyView(EEvent.GuildTaskRankInfoOpen));
    this.dimWhileWaiting(this.btn_fight, ProtoDef.MissionBossFightReq);
    this.updateView();
    OpeningRequests.record(() => GuildBossModel.ReqMissionInfo());
  }

  override onResizeAfter(): void {
    this.arena?.fit();
  }

  override toDestroy(): void {
    this.arena?.recover();
  }

  protected override doDestroy(): void {
    GuildData.setPanelFlog(GuildPanelFlog.Task, false);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.ReceiveTaskInfo]: () => this.updateView(),
      [EEvent.UpdateGuildTaskInfo]: () => this.updateView(),
      [HeroNav.showSkillTips]: skill => this.visible && R.notifyView(EEvent.HeroSkillTips, skill),
    };
  }

  private updateView(): void {
    const mission = C.SociatyMissionCfg[GuildTaskData.getTaskInfo()?.tid ?? 0];
    if (!mission) return;
    this.lbl_count.text = L.getLanFM(TEXT_FIGHTS_LEFT, GuildTaskData.fightsLeft);
    this.btn_fight.gray = !GuildTaskData.getTaskInfo()?.hp;
    this.com_boss.setBossId(mission.bossId);
    this.arenaOf(mission.bossId).showPlayers(GuildTaskData.getTaskRanks().map(({ role }) => role));
  }

  /** The scene is built anew when the day brings another boss. */
  private arenaOf(groupId: number): BossArena {
    const modelId = getHeroCfgByGroupId(groupId, -1)?.model ?? 0;
    if (this.arena?.bossModelId === modelId) return this.arena;
    this.arena?.recover();
    this.arena?.destroy();
    this.arena = this.box_scene.addChild(new BossArena(modelId, ARENA_LOOK));
    return this.arena;
  }

  private onFight(): void {
    if (!GuildTaskData.getTaskInfo()) return;
    if (!GuildTaskData.fightsLeft) MsgTips.tipsError('今日已挑战');
    else
      R.notifyView(EEvent.Battle_BattleSetView, {
        formationType: FormationType.FACTION_TASK_ATK,
        cBack: () => GuildBossModel.ReqMissionBossFight(),
      });
  }
}
