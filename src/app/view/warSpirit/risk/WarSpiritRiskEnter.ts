import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { RankData } from '#app/data/RankData';
import { WarSpiritModel } from '#app/model/WarSpiritModel';
import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { fightsLeft, offerFight } from './fights';

export interface WarSpiritRiskEnter extends Nodes<'warSpirit/risk/WarSpiritRiskEnter'> {}

const TEXT_NO_BUYS = 90911051;
const LEAST_CHAPTERS = 10;

/** The entrance of the war spirit trial: its chapters. */
export class WarSpiritRiskEnter extends AView {
  protected override onCreate(): void {
    this.showBack();
    this.showCoins(EFuncType.WarSpiritRisk, GameRuleType.WarSpiritRisk);
    this.keepBelowNotch(this.box_page);
    this.btn_add.on('click', this, () => offerFight(L.getLan(TEXT_NO_BUYS)));
    this.btn_rank.on('click', this, () => R.notifyView(EEvent.OpenRankView, { funcType: EFuncType.WarSpiritRisk }));
    this.onRefresh();
    WarSpiritModel.WarSpiritRiskData();
  }

  override onRefresh(): void {
    this.img_rankRed.visible = RankData.checkRankRed();
  }

  override getObservers(): NotificationName[] {
    return [
      EEvent.WarSpiritRiskData,
      EEvent.WarSpiritRiskNumUpdate,
      EEvent.WarSpiritRiskUpdateStar,
      EEvent.WarSPiritRiskUpdateStarRew,
    ];
  }
  override handleMessage(): void {
    this.showChapters();
  }

  private showChapters(): void {
    const open = HeroWarSpiritData.getRiskCurMaxChapter();
    const chapters = [...new Set(rowsOf(C.WarSpiritTryCfg).map(({ page }) => page))]
      .filter(chapter => chapter <= Math.max(open, LEAST_CHAPTERS))
      .sort((a, b) => a - b);
    const isFirst = this.list.array.length === 0;
    this.list.update(chapters);
    if (isFirst) this.list.scrollTo(Math.max(0, chapters.indexOf(open)));
    this.lbl_fights.text = fightsLeft();
  }
}
