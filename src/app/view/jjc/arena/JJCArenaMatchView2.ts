import { L } from '#app/config/L';
import { JJCData } from '#app/data/JJCData';
import { JJCModel } from '#app/model/JJCModel';
import { AUtils } from '#app/utils/AUtils';
import { AView } from '#core/base/AView';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface JJCArenaMatchView2 extends Nodes<'jjc/arena/v2/JJCArenaMatch2'> {}

const TEXT_FREE = 1091004;

/** The opponents whom the server offers. */
export class JJCArenaMatchView2 extends AView {
  protected override onCreate(): void {
    this.lbl_myPower.text = AUtils.numberFormat(JJCData.myPower);
    this.btn_refresh.on('click', this, () => JJCModel.ArenaRefreshOpponentInfoReq_110003());
    this.showOpponents();
  }

  override getObservers(): string[] {
    return [EEvent.jjc_110003, EEvent.jjc_110004, EEvent.ItemBuyTipsSucc];
  }

  override handleMessage(name: string): void {
    if (name === EEvent.jjc_110004) ViewMgr.history(this);
    else this.showOpponents();
  }

  private showOpponents(): void {
    this.list.array = JJCData.arenaData?.opponents.sort((a, b) => b.point - a.point) ?? [];
    this.lbl_free.text = L.getLanFM(TEXT_FREE, JJCData.freeFightsLeft);
  }
}
