import { MsgTips } from '#app/components/pop/MsgTips';
import { HeroData } from '#app/data/HeroData';
import { getHeroByTeam } from '#app/data/hero/lists';
import { checkHeroBagCapacity } from '#app/data/hero/room';
import { ItemModel } from '#app/model/ItemModel';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { clamp } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { PropType } from '#enums/ItemEnums';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { CountDialog } from './CountDialog';
import type { TipsProp } from './ItemTips';

export interface CallNumView extends Nodes<'tips/CallNumView'> {}

const TEXT_BAG_FULL = 4000105;

interface Pieces {
  itemData: TipsProp;
  /** The most that they make. */
  num: number;
  /** Pieces for each. */
  sNum: number;
}

/** Asks how many to compose from pieces. Heroes need free slots. */
export class CallNumView extends CountDialog<Pieces> {
  override $viewName = 'CallNumView';
  /** The last number for which there was room. */
  private accepted = 1;

  override getObservers(): NotificationName[] {
    return [EEvent.RewCompose, EEvent.CloseCallView];
  }
  override handleMessage(): void {
    this.close();
  }

  private get isHero(): boolean {
    const type = C.PropCfg[this.data.itemData.id]?.type;
    return type === PropType.HeroPiece || type === PropType.HeroPieceGift;
  }
  private get room(): number {
    return this.isHero ? Math.max(0, HeroData.bagNum - getHeroByTeam().length) : Number.POSITIVE_INFINITY;
  }

  protected override onCreate(): void {
    const { itemData, num } = this.data;
    this.itemIcon.setItemJSON(itemData);
    const value = clamp(1, num, this.room);
    this.ask({ title: '选择召唤数量', button: '召唤', max: num, value, buttonTips: false });
    this.dimWhileWaiting(this.btn_sure, ProtoDef.onUseProp);
    this.closeWhenOwnDone(ProtoDef.onUseProp);
  }

  protected override onCount(): void {
    const room = Math.max(1, this.room);
    if (this.count <= room) {
      this.accepted = this.count;
      return;
    }
    this.com_selector.value = Math.min(this.accepted, room);
    MsgTips.tipsError(L.getLanFM(TEXT_BAG_FULL, this.room));
  }

  protected override confirm(): void {
    const { itemData, sNum } = this.data;
    if (this.isHero && checkHeroBagCapacity(this.count)) this.close();
    else ItemModel.use(itemData.id, itemData.propCode ?? 0, this.count * sNum);
  }
}
