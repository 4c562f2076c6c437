import { ASkeleton } from '#app/components/model/ASkeleton';
import { onceAt } from '#app/view/reward/draws/onceAt';
import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import type { SummonHeroType } from '#enums/summon';
import type { Nodes } from '#generated/nodes';

export interface MatrixPlatform extends Nodes<'matrix/MatrixPlatform'> {}

const SUMMON_CLIP = '1';
const FREE_CLIP = '2';

/** One platform of the summon screen. Its relic floats while a draw is free, and rises when a summon starts. */
export class MatrixPlatform extends AComponent {
  private readonly relic = new ASkeleton();
  private isFree = false;
  private isSummoning = false;

  set kind(kind: SummonHeroType) {
    const { img_base, img_icon, img_title } = this;
    img_base.src = PathMgr.getRes(`matrix/base_${kind}.png`);
    img_icon.src = PathMgr.getRes(`matrix/icon_${kind}.png`);
    img_title.src = PathMgr.getRes(`matrix/title_${kind}.png`);
  }

  loadSkeleton(): void {
    const { relic, img_icon } = this;
    for (const slot of ['replace', 'add_replace']) relic.setPicture(slot, img_icon.src);
    this.point_relic.addChild(relic).load(PathMgr.getDragonbone('zhaohuan/platform', false), () => {
      img_icon.visible = false;
    });
    relic.setPlayEnd(() => {
      this.isSummoning = false;
      this.rest();
    });
    this.rest();
  }

  /** The red point is for the platforms that are not in front. */
  showFree(isFree: boolean, isChosen: boolean): void {
    this.img_red.visible = isFree && !isChosen;
    if (isFree === this.isFree) return;
    this.isFree = isFree;
    if (!this.isSummoning) this.rest();
  }

  playSummon(atPeak: () => void): void {
    this.isSummoning = true;
    onceAt(this.relic, 'eventName', atPeak);
    this.relic.play(SUMMON_CLIP);
  }

  private rest(): void {
    if (this.isFree) this.relic.play(FREE_CLIP, true);
    else this.relic.showFrame(SUMMON_CLIP);
  }
}
