import { ScreenShow } from '#app/manager/ScreenShow';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { Skeleton } from '#engine';
import { TriggerGType } from '#enums/offers';
import type { Nodes } from '#generated/nodes';

export interface TriggerGiftTips extends Nodes<'triggerGift/TriggerGiftTips'> {}

const TEXT_GROW = 1805004;
const TEXT_OTHER = 1805005;

/** The guide figure announces a gift, above all views. Any tap removes it. */
export class TriggerGiftTips extends AView {
  static showTips(id: number): void {
    if (ScreenShow.isOn) {
      ScreenShow.atNextChange(() => TriggerGiftTips.showTips(id));
      return;
    }
    const { topLayer } = R.app;
    const tips =
      topLayer.children.find(child => child instanceof TriggerGiftTips) ?? topLayer.addChild(new TriggerGiftTips());
    tips.bottom = 0;
    tips.lbl_words.text = L.getLan(C.SparkGiftCfg[id]?.type === TriggerGType.Grow ? TEXT_GROW : TEXT_OTHER);
  }

  protected override onCreate(): void {
    const figure = this.box_figure.addChild(new Skeleton(PathMgr.getDragonbone('GuideMZ')));
    figure.play('idle1', true).setScale(1.3);
    R.app.stage.on('up', this, this.destroyAll);
  }

  protected override doDestroy(): void {
    R.app.stage.off('up', this, this.destroyAll);
  }
}
