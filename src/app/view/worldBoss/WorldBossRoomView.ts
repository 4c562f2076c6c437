import { MsgTips } from '#app/components/pop/MsgTips';
import { BattleSetData } from '#app/data/BattleSetData';
import { getNameByCardId } from '#app/data/hero/cards';
import { ItemData } from '#app/data/ItemData';
import { WorldBossData } from '#app/data/WorldBossData';
import { ItemModel } from '#app/model/ItemModel';
import { WorldBossModel } from '#app/model/WorldBossModel';
import { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { Skeleton } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { BOSS_TICKET, FREE_ATTACKS } from '#enums/worldBoss';
import type { BossInfo } from '#formats/messages/worldBoss';
import type { Cfg, GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { BossArena } from './BossArena';
import { bossCardOf, formatTimeLeft } from './bossUi';

export interface WorldBossRoomView extends Nodes<'worldBoss/WorldBossRoom'> {}

const TEXT_NO_FORMATION = 1190007;
const TEXT_BOSS_GONE = 1190008;
const FORMATION = FormationType.WORLD_BOSS_ATK;
const TICKET: GItem = { attr: RoleAttrEnum.Prop, id: BOSS_TICKET, num: 1 };

/** The room of the chosen boss: the best players fight around it, and the player starts attacks. */
export class WorldBossRoomView extends AView<{ bossId: number }> {
  override $viewName = 'WorldBossRoomView';

  private bossId = 0;
  private arena: BossArena | null = null;

  private get boss(): BossInfo | undefined {
    return WorldBossData.getDataById(this.bossId);
  }

  protected override onCreate(): void {
    this.bossId = this.data.bossId;
    const { boss, bossId } = this;
    this.showBack();
    this.showCoins(EFuncType.WorldBoss, GameRuleType.WorldBoss);
    // The attempts and the small fight button stand on the back button's bar.
    this.addChild(this.box_foot);
    this.keepBelowNotch(this.box_top);
    this.box_fightEff.addChild(new Skeleton(PathMgr.getDragonbone('hu_fight'))).play('1', true);
    for (const button of [this.btn_bigFight, this.btn_fight]) {
      button.on('click', this, this.onFight);
      this.dimWhileWaiting(button, ProtoDef.onAttackBossReq);
    }
    this.btn_info.on('click', this, () => R.notifyView(EEvent.WBossInfo, { bossId }));
    if (!boss) {
      sayError('bossInfo == null,bossId', bossId);
      return;
    }
    const card = bossCardOf(bossId);
    this.lbl_time.start(WorldBossData.closeTime, { format: formatTimeLeft });
    this.com_tickets.setIcon(TICKET);
    this.showSkills(card);
    this.arena = this.box_scene.addChild(new BossArena(card?.model ?? 0));
    this.onRefresh();
    OpeningRequests.record(() => WorldBossModel.BossInfoReq());
  }

  override onResizeAfter(): void {
    this.arena?.fit();
  }

  override toDestroy(): void {
    this.arena?.recover();
    WorldBossModel.QuitBossReq_1201006();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.onAttackBossReqSucc, ItemModel.ItemChange];
  }

  override handleMessage(name: string): void {
    if (name === EEvent.onAttackBossReqSucc) this.onRefresh();
    else this.showAttempts();
  }

  private showSkills(card?: Cfg<'HeroCfg'>): void {
    if (card) this.lbl_name.text = getNameByCardId(card.cardId);
    else sayError('heroCfg == null');
    for (const [i, icon] of [this.skill1, this.skill2, this.skill3].entries()) {
      const skill = card?.skill[i];
      icon.visible = skill !== undefined;
      if (skill)
        icon.updateCell({
          skillId: skill.skillId,
          isOpen: true,
          openLv: skill.open,
          showTips: true,
          isFirst: i ? 0 : 1,
        });
    }
  }

  override onRefresh(): void {
    const { boss } = this;
    if (!boss) return;
    const ranked = boss.bossRanks.filter(({ rank }) => rank);
    for (const [i, label] of [this.lbl_rank1, this.lbl_rank2, this.lbl_rank3, this.lbl_rank4, this.lbl_rank5].entries())
      label.text = ranked[i]?.name ?? '空';
    this.img_blood.scaleX = WorldBossData.getBlood(boss.curHp);
    this.showAttempts();
    this.arena?.showPlayers(boss.bossRanks);
  }

  private showAttempts(): void {
    const { boss } = this;
    if (!boss) return;
    this.lbl_times.text = `${boss.leftTimes}/${FREE_ATTACKS}`;
    this.com_tickets.setNum(ItemData.getPropNum(BOSS_TICKET));
    if (boss.leftTimes) this.btn_fight.hideItem();
    else this.btn_fight.setItemJSON(TICKET);
  }

  /** Says so when the period is over. */
  private checkTime(): boolean {
    if (!this.lbl_time.secondsLeft) MsgTips.tipsError2Tag(TEXT_BOSS_GONE);
    return this.lbl_time.secondsLeft > 0;
  }

  private onFight(): void {
    if (!this.checkTime()) return;
    if (!this.boss?.leftTimes && !ItemData.getPropNum(BOSS_TICKET)) ItemData.QuickBuy(BOSS_TICKET, EFuncType.WorldBoss);
    else R.notifyView(EEvent.Battle_BattleSetView, { formationType: FORMATION, cBack: () => this.attack() });
  }

  private attack(): void {
    if (!this.checkTime()) return;
    if (BattleSetData.getBattleTeamData(FORMATION).team.some(Boolean)) WorldBossModel.AttackBossReq(this.bossId);
    else MsgTips.tipsError2Tag(TEXT_NO_FORMATION);
  }
}
