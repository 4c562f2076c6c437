import { AUtils } from '#app/utils/AUtils';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { LADDER_ARENA } from './Ladder';

export interface JJCArenaMatchView2 extends Nodes<'jjc/arena/v2/JJCArenaMatch2'> {}

const TEXT_FREE = 1091004;

/** The opponents whom the server offers. */
export class JJCArenaMatchView2 extends AView {
  protected readonly ladder = LADDER_ARENA;

  protected override onCreate(): void {
    this.lbl_myPower.text = AUtils.numberFormat(this.ladder.data.myPower);
    this.btn_refresh.on('click', this, () => this.ladder.askOpponents());
    this.closeWhenDone(ProtoDef.onArenaPkReq_110004, ProtoDef.onTimeArenaPkReq_363004);
    this.onRefresh();
  }

  protected override reactions(): Reactions {
    const { info, opponents, fight } = this.ladder.events;
    return {
      // After a fight the list may be open before the server's new offer has come.
      [info]: () => this.onRefresh(),
      [opponents]: () => this.onRefresh(),
      [EEvent.ItemBuyTipsSucc]: () => this.onRefresh(),
      [fight]: () => this.close(),
    };
  }

  override onRefresh(): void {
    this.list.update(this.ladder.data.arenaData?.opponents.sort((a, b) => b.point - a.point) ?? []);
    this.lbl_free.visible = this.ladder.data.freeFightsPerDay > 0;
    this.lbl_free.text = L.getLanFM(TEXT_FREE, this.ladder.data.freeFightsLeft);
  }
}
