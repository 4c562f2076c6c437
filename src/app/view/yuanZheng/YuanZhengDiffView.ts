import { YuanZhengModel } from '#app/model/YuanZhengModel';
import { AView } from '#core/base/AView';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { R } from '#core/R';
import { easing, type Node, tweens } from '#engine';
import { ButtonState } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import type { YuanZhengDiffCard } from './YuanZhengDiffCard';

export interface YuanZhengDiffView extends Nodes<'yuanZheng/YuanZhengDiff'> {}

const TEXT_CHOOSE_EASY = 1100009;
const SLIDE_MS = 500;

/** The choice of the difficulty. It is a part of the map. */
export class YuanZhengDiffView extends AView {
  override $viewName = 'YuanZhengDiffView';
  private diff = 1;

  private get cards(): readonly YuanZhengDiffCard[] {
    return [this.card1, this.card2, this.card3];
  }

  /** The guide points at this. */
  get fightNode(): Node {
    return this.btn_sure;
  }

  protected override onCreate(): void {
    for (const [i, card] of this.cards.entries()) card.on('click', this, () => this.choose(i + 1));
    this.btn_help.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.YuanZheng));
    this.btn_sure.on('click', this, this.onConfirm);
    this.dimWhileWaiting(this.btn_sure, ProtoDef.onExploreChooseDegreeReq);
  }

  /** Call also after a level-up, which may have unlocked one. */
  showCards(): void {
    for (const [i, card] of this.cards.entries()) card.setDegree(i + 1);
  }

  /** Plays the entrance. */
  show(): void {
    const { width, card1, btn_sure } = this;
    this.showCards();
    for (const [i, card] of this.cards.entries()) {
      const x = (width - card.width) / 2;
      card.img_selected.visible = false;
      card.x = x + (i === 1 ? width : -width);
      tweens.clearAll(card);
      tweens.to(card, { x }, SLIDE_MS, { ease: easing.back.out, done: () => this.choose(this.diff) });
    }
    this.diff = 1;
    btn_sure.lan = TEXT_CHOOSE_EASY;
    btn_sure.mouseEnabled = !card1.isLocked;
    btn_sure.currentState = card1.isLocked ? ButtonState.Gray : ButtonState.Yellow;
    this.entrance.play();
  }

  private choose(diff: number): void {
    this.diff = diff;
    this.btn_sure.lan = TEXT_CHOOSE_EASY + diff - 1;
    for (const [i, card] of this.cards.entries()) card.img_selected.visible = i + 1 === diff && !card.isLocked;
  }

  private onConfirm(): void {
    YuanZhengModel.ExploreChooseDegreeReq(this.diff);
  }
}
