import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { TEXT_BOSS_CLOSED, WorldBossData } from '#app/data/WorldBossData';
import { WorldBossModel } from '#app/model/WorldBossModel';
import { sayError } from '#core/common/log';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { ButtonState } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import type { BossInfo } from '#formats/messages/worldBoss';
import type { Nodes } from '#generated/nodes';
import { bossCardOf, formatTimeLeft } from './bossUi';

export interface WorldBossMainListItemView extends Nodes<'worldBoss/WorldBossMainListItem'> {}

const TEXT_CONFIRM_CHOICE = 1190004;
const TEXT_POWER = 1190016;
/** By difficulty, from 1. */
const DIFFICULTIES = ['easy', 'normal', 'hard'];
const MAX_REWARDS = 4;

/** The card of one boss. It is hidden until it is given one. */
export class WorldBossMainListItemView extends AComponent {
  /** Null in a preview. */
  private boss: BossInfo | null = null;

  protected override onCreate(): void {
    this.btn_enter.on('click', this, this.onEnter);
  }

  setData(boss: BossInfo, isAnySelected: boolean): void {
    this.showRow(boss.bossId, bossCardOf(boss.bossId)?.cardId);
    this.boss = boss;
    const { btn_enter, lbl_time } = this;
    const chosenState = boss.isSelect ? ButtonState.BlueSmall : ButtonState.GraySmall;
    const openState = isAnySelected ? chosenState : ButtonState.YellowSmall;
    btn_enter.mouseEnabled = !isAnySelected || Boolean(boss.isSelect);
    this.img_blood.scaleX = WorldBossData.getBlood(boss.curHp);
    this.bar_blood.visible = lbl_time.visible = true;
    lbl_time.start(WorldBossData.closeTime, {
      format: formatTimeLeft,
      onEnd: () => (btn_enter.currentState = ButtonState.GraySmall),
    });
    // The last attacks of a period may be told after its end.
    btn_enter.currentState = lbl_time.secondsLeft ? openState : ButtonState.GraySmall;
  }

  doNotOpen(bossId: number, monsterId: number): void {
    this.showRow(bossId, C.MonsterCfg[monsterId]?.cardId);
    this.btn_enter.currentState = ButtonState.GraySmall;
  }

  private showRow(bossId: number, cardId?: number): void {
    const row = C.BossCfg[bossId];
    if (!row) {
      sayError('bossCfg == null,bossId', bossId);
      return;
    }
    const difficulty = DIFFICULTIES[row.difficulty - 1];
    this.visible = true;
    this.img_ground.src = PathMgr.getUnRes(`worldBoss/card_${difficulty}.png`);
    this.img_difficulty.src = PathMgr.getRes(`worldBoss/wb_${difficulty}.png`);
    this.lbl_power.text = L.getLanFM(TEXT_POWER, row.commend);
    this.rewards.show(row.rewardShow.slice(0, MAX_REWARDS));
    if (cardId) this.icon.setHeroCardId(cardId);
  }

  private onEnter(): void {
    if (!this.boss || !this.lbl_time.secondsLeft) {
      MsgTips.tipsError2Tag(TEXT_BOSS_CLOSED);
      return;
    }
    const { bossId, isSelect } = this.boss;
    const confirmHandler = () => WorldBossModel.SelectBossReq(bossId);
    if (isSelect) R.notifyView(EEvent.onSelectBossReqSucc, { bossId });
    else askToConfirm(TEXT_CONFIRM_CHOICE, confirmHandler);
  }
}
