import { WorldBossData } from '#app/data/WorldBossData';
import { WorldBossModel } from '#app/model/WorldBossModel';
import { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { easing, timers, tweens } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { BOSS_PREVIEWS } from '#enums/worldBoss';
import type { Nodes } from '#generated/nodes';
import type { WorldBossMainListItemView } from './WorldBossMainListItemView';

export interface WorldBossMainView extends Nodes<'worldBoss/WorldBossMain'> {}

const TEXT_UNTIL_OPENING = 1091043;

const formatOpening = (seconds: number): string => `${L.getLan(TEXT_UNTIL_OPENING)} ${TimeUtils.formatLeft(seconds)}`;

/** The choice of a boss; while no period is open, a preview with the time until the next one. */
export class WorldBossMainView extends AView {
  override $viewName = 'WorldBossMainView';

  /** A room goes on listening to the attacks, and quits by itself. */
  private isEnteringRoom = false;

  /** By difficulty. */
  private get cards(): WorldBossMainListItemView[] {
    return [this.card1, this.card2, this.card3];
  }

  protected override onCreate(): void {
    this.showBack();
    this.showCoins(EFuncType.WorldBoss, GameRuleType.WorldBoss);
    if (WorldBossData.checkOpen(false)) WorldBossModel.BossInfoReq();
    else this.showPreview();
    this.whenDone(ProtoDef.onSelectBossReq_1201005, isLost => isLost && this.enterChosenRoom());
    this.playEntrance();
  }

  override toDestroy(): void {
    if (!this.isEnteringRoom) WorldBossModel.QuitBossReq_1201006();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.onBossInfoReqSucc]: () => this.showBosses(),
      [EEvent.onAttackBossReqSucc]: () => this.showBosses(),
      [EEvent.onSelectBossReqSucc]: reply => this.enterRoom(reply),
    };
  }

  private showBosses(): void {
    const bosses = WorldBossData.getCurrentBosses();
    const isAnySelected = bosses.some(({ isSelect }) => isSelect);
    for (const boss of bosses) {
      const row = C.BossCfg[boss.bossId];
      if (row) this.cards[row.difficulty - 1]?.setData(boss, isAnySelected);
      else sayError('bossCfg == null,bossId', boss.bossId);
    }
  }

  /** The reply to the choice would have led there. */
  private enterChosenRoom(): void {
    const chosen = WorldBossData.getCurrentBosses().find(({ isSelect }) => isSelect);
    if (chosen) this.enterRoom(chosen);
  }

  private enterRoom({ bossId }: { bossId: number }): void {
    this.isEnteringRoom = true;
    this.close();
    R.notifyView(EEvent.WBossRoom, { bossId });
  }

  private showPreview(): void {
    const { lbl_openTime, img_openTime } = this;
    for (const [i, { bossId, monsterSetting }] of BOSS_PREVIEWS.entries())
      this.cards[i].doNotOpen(bossId, setting(monsterSetting));
    lbl_openTime.start(WorldBossData.nextOpenTime, { format: formatOpening });
    Object.assign(lbl_openTime, { visible: true, centerX: -100, alpha: 0 });
    tweens.to(lbl_openTime, { centerX: 0, alpha: 1 }, 500, { delay: 1000 });
    timers.once(700, this, () => (img_openTime.visible = true));
  }

  private playEntrance(): void {
    const { img_bg, img_title } = this;
    img_bg.setScale(1.2);
    tweens.to(img_bg, { scaleX: 1, scaleY: 1 }, 500, { ease: easing.quad.out });
    for (const [i, card] of this.cards.entries()) {
      const { x } = card;
      card.x += i === 1 ? this.width : -this.width;
      tweens.to(card, { x }, 500, { delay: 300, ease: easing.back.out });
    }
    const { y } = img_title;
    Object.assign(img_title, { y: y - 100, alpha: 0 });
    tweens.to(img_title, { y, alpha: 1 }, 300, { delay: 500 });
  }
}
