import { MsgTips } from '#app/components/pop/MsgTips';
import { GuildData } from '#app/data/GuildData';
import { GuildWarData } from '#app/data/guild/GuildWarData';
import { GuildWarModel } from '#app/model/GuildWarModel';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EEvent } from '#enums/event/EEvent';
import { GuildBattleState, GuildPanelFlog } from '#enums/guild';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { GuildView } from '../GuildView';

export interface GuildBattleApplyView extends Nodes<'guild/battle/GuildBattleApplyView'> {}

const TEXT_APPLY = 5000134;
const TEXT_CLOSES_IN = 5000135;
const TEXT_HOW_TO_APPLY = 5000136;
const TEXT_APPLIED_ALREADY = 5000225;
const TEXT_CLOSED = 5000226;
const TEXT_OPENS_IN = 5000283;
const TEXT_APPLIED = 5000292;
const TEXT_LEFT_OUT = 5000301;
const TEXT_WAIT_FOR_NEXT = 5000302;

/** The guild war outside of its rounds, and for a guild that takes no part in them. */
export class GuildBattleApplyView extends GuildView {
  protected override onCreate(): void {
    GuildData.setPanelFlog(GuildPanelFlog.Apply, true);
    this.popUp.ruleType = GameRuleType.GuildBattle;
    this.btn_apply.on('click', this, this.onApply);
    this.btn_reward.on('click', this, () => R.notifyView(EEvent.GuildBattleRewardsOpen));
    this.dimWhileWaiting(this.btn_apply, ProtoDef.BattleApplyReq);
    this.onRefresh();
    OpeningRequests.record(GuildWarModel.ReqBattleInfo);
  }

  override onRefresh(): void {
    const info = GuildWarData.getBattleInfo();
    if (!info) return;
    this.btn_apply.visible = info.status !== GuildBattleState.UnOpen;
    if (!this.btn_apply.visible) {
      this.lbl_des.text = '活动未开启';
      this.countDown(info.time, TEXT_OPENS_IN);
    } else if (GuildWarData.isLeftOut) {
      this.lbl_des.text = L.getLan(TEXT_WAIT_FOR_NEXT);
      this.btn_apply.lan = TEXT_LEFT_OUT;
      this.btn_apply.gray = true;
      this.lbl_time.stop();
      this.lbl_time.text = '';
    } else {
      this.lbl_des.text = L.getLan(TEXT_HOW_TO_APPLY);
      this.countDown(info.time, TEXT_CLOSES_IN);
      this.updateButton();
    }
  }

  protected override doDestroy(): void {
    GuildData.setPanelFlog(GuildPanelFlog.Apply, false);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.ReceiveBattleApply]: () => this.updateButton(),
      // The first round has begun, and its screen opens.
      [EEvent.GuildBattleView]: () => this.close(),
    };
  }

  private countDown(end: number, prefixId: number): void {
    this.lbl_time.start(end, { format: left => (left ? L.getLan(prefixId) + TimeUtils.format(left) : '') });
  }

  private updateButton(): void {
    const isApply = GuildWarData.getBattleInfo()?.isApply ?? false;
    this.btn_apply.gray = isApply;
    this.btn_apply.lan = isApply ? TEXT_APPLIED : TEXT_APPLY;
  }

  private onApply(): void {
    const info = GuildWarData.getBattleInfo();
    if (info?.isApply) MsgTips.tipsError2Tag(TEXT_APPLIED_ALREADY);
    else if (info?.isOpenApply) GuildWarModel.ReqBattleApply();
    else MsgTips.tipsError2Tag(TEXT_CLOSED);
  }
}
