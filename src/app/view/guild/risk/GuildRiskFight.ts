import { MsgTips } from '#app/components/pop/MsgTips';
import { GuildData } from '#app/data/GuildData';
import { GuildRiskData } from '#app/data/guild/GuildRiskData';
import { diamonds } from '#app/data/item/diamonds';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { GuildBossModel } from '#app/model/GuildBossModel';
import { AUtils } from '#app/utils/AUtils';
import { TextUtils } from '#app/utils/TextUtils';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { ButtonState, PopTitleState } from '#enums/ComEnums';
import { TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Nodes } from '#generated/nodes';
import { showBoss, showHealth } from '../comp/bosses';
import { damageLine, ownRowOf, rankLine } from '../comp/ranks';
import { GuildView } from '../GuildView';
import { Ink } from '../rows';

export interface GuildRiskFight extends Nodes<'guild/risk/GuildRiskFight'> {}

type BossState = Reply<ProtoDef.RiskBossReq>;

const TEXT_NO_FIGHTS = 5000198;
const TEXT_FIGHTS_LEFT = 5000222;
const TEXT_DEAD = 5000239;

/** The living boss of the adventure: its health, who has hurt it, and the way into the fight. Its data is the stage. */
export class GuildRiskFight extends GuildView<number> {
  private riskId = 0;
  private boss?: BossState;

  protected override onCreate(): void {
    this.riskId = this.viewInfo?.data ?? 0;
    this.popUp.titleState = PopTitleState.Style1;
    this.btn_fight.on('click', this, this.onFight);
    this.btn_reward.on('click', this, () => R.notifyView(EEvent.GuildKillRewardOpen, this.riskId));
    this.dimWhileWaiting(this.btn_fight, ProtoDef.RiskBossFightReq);
    this.onRefresh();
  }

  override onRefresh(): void {
    if (this.riskId && GuildData.hasGuild()) GuildBossModel.ReqRiskBoss(this.riskId);
  }

  protected override doDestroy(): void {
    // Leaving the guild closes this window too; nothing may be asked then.
    if (GuildData.hasGuild()) R.notifyView(EEvent.UpdateRiskChapter);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.ReceiveRiskBoss]: boss => {
        const stage = C.SociatyRiskCfg[this.riskId];
        if (boss.id !== this.riskId || !stage) return;
        this.boss = boss;
        const { hp, member } = boss;
        const own = ownRowOf(member);
        showBoss(this.icon, this.lbl_name, stage.bossId);
        showHealth(this.bar, hp, `${hp} %`);
        this.box_boss.visible = true;
        this.lbl_rank.text = rankLine(own?.rank);
        this.lbl_hurt.text = damageLine(AUtils.numberFormat(own?.hurt ?? 0));
        this.list.update(member);
        this.showFights(boss);
      },
    };
  }

  private showFights({ hp, count }: BossState): void {
    const { prices } = GuildRiskData;
    const left = Math.max(0, prices.length - count);
    const numbers = [left, prices.length].map(number => TextUtils.setColorString(number, Ink.Green));
    this.lbl_count.text = L.getLanFM(TEXT_FIGHTS_LEFT, ...numbers);
    if (left) this.btn_fight.setItemJSON(diamonds(prices[count]));
    else this.btn_fight.hideItem();
    this.btn_fight.currentState = hp > 0 && left ? ButtonState.YellowSmall : ButtonState.GraySmall;
  }

  private onFight(): void {
    if (!this.boss) return;
    const { hp, count } = this.boss;
    const { prices } = GuildRiskData;
    if (hp <= 0) MsgTips.tipsError2Tag(TEXT_DEAD);
    else if (count >= prices.length) MsgTips.tipsError(L.getLanFM(TEXT_NO_FIGHTS, prices.length));
    else if (MoneyMgr.checkMoneyJSON(diamonds(prices[count]), TipsType.TIPS))
      R.notifyView(EEvent.Battle_BattleSetView, {
        formationType: FormationType.FACTION_RISK_ATK,
        cBack: () => GuildBossModel.ReqRiskBossFight(this.riskId),
      });
  }
}
