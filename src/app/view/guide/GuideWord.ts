import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import { type Node, Skeleton, timers } from '#engine';
import { GuideModelShow, GuideTypeEunm } from '#enums/guide';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { GuideControll } from './GuideControll';
import { GuideView } from './GuideView';

export interface GuideWord extends Nodes<'guide/GuideWord'> {}

/** Steps that begin at once, whatever view is open. */
const UNBOUND: ReadonlySet<GuideTypeEunm> = new Set([
  GuideTypeEunm.UnPopView,
  GuideTypeEunm.Func,
  GuideTypeEunm.Check,
  GuideTypeEunm.Return,
]);

/** The guide figure with what it says: a story on the panel, or a short word in a bubble. */
export class GuideWord extends AComponent {
  private m_pMzEff: Skeleton | null = null;
  private m_pShopEff: Skeleton | null = null;
  /** A touch goes on to the next step. */
  private m_pIsClick = false;

  showType(row: Cfg<'GuideStepCfg'>): void {
    this.showFigure();
    this.m_pIsClick = row.showFinger !== 1 && row.effect !== 1;
    this.img_arr.visible = this.lab_goto.visible = this.m_pIsClick;
    // What the finger points at may lie below the panel.
    if (this.m_pIsClick) this.on('click', this, this.wordClick);
    else this.off('click', this, this.wordClick);
    this.box_word.visible = this.img_word.visible = Boolean(row.showStory);
    this.box_pop.visible = Boolean(row.showBubble);
    this.text_word.text = row.storyLan ? L.getLan(row.storyLan) : '';
    this.text_pop.text = row.bubbleLan ? L.getLan(row.bubbleLan) : '';
    if (row.jumpTime > 0) timers.once(row.jumpTime, this, this.wordClick);
    if (row.showModel !== GuideModelShow.None) this.turn(row.showModel === GuideModelShow.Left);
  }

  /** The shopkeeper speaks while the shop gives something away. */
  private showFigure(): void {
    const isGift = GuideControll.isGShowCost();
    if (isGift) this.m_pShopEff ??= this.makeEffect('ShanDian', 140, -80).play(0, true);
    else this.m_pMzEff ??= this.makeFigure();
    if (this.m_pShopEff) this.m_pShopEff.visible = isGift;
    if (this.m_pMzEff) this.m_pMzEff.visible = !isGift;
  }

  private makeFigure(): Skeleton {
    const figure = this.makeEffect('GuideMZ', 128, 0).play('idle1', true);
    figure.setScale(1.3);
    return figure;
  }

  private makeEffect(name: string, x: number, y: number): Skeleton {
    return this.box_model.addChild(new Skeleton(PathMgr.getDragonbone(name))).moveTo(x, y);
  }

  /** The figure stands on one side, looks to the other, and everything else makes room. */
  private turn(isLeft: boolean): void {
    const { img_word, box_word, text_word, box_model, box_pop, img_pop, text_pop, img_arr, lab_goto } = this;
    const side = isLeft ? 1 : -1;
    for (const picture of [img_word, box_model, img_pop, img_arr]) picture.scaleX = side;
    box_model.x = isLeft ? 0 : this.width;
    img_word.x = isLeft ? this.width - img_word.width : img_word.width;
    stand(box_word, isLeft ? 163 : 0, isLeft ? 0 : 163);
    stand(text_word, isLeft ? 100 : 56, isLeft ? 56 : 100);
    stand(img_arr, isLeft ? null : 56, isLeft ? 56 : null);
    stand(lab_goto, isLeft ? null : 83, isLeft ? 83 : null);
    stand(box_pop, isLeft ? 220 : null, isLeft ? null : 219);
    img_pop.x = isLeft ? 0 : img_pop.width;
    text_pop.centerX = side * 12;
  }

  wordClick(): void {
    if (!this.m_pIsClick || !GuideControll.isGuiding) return;
    this.rest();
    const step = GuideControll.getCurrStep();
    const next = step?.nextStep;
    if (!next?.uiView || UNBOUND.has(next.type)) GuideControll.handleNextGuide(1, 21);
    else if (!step?.uiView) GuideControll.handleNextGuide(1, 22);
    // The next step's view goes on when it opens.
    else GuideView.hideTarget();
  }

  /** Stops the automatic advance. */
  rest(): void {
    timers.clear(this, this.wordClick);
  }
}

/** Clears the other margin first: two would stretch the node. */
function stand(node: Node, left: number | null, right: number | null): void {
  node.left = node.right = null;
  node.left = left;
  node.right = right;
}
