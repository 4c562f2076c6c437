import { MsgTips } from '#app/components/pop/MsgTips';
import { ChatData } from '#app/data/ChatData';
import { ItemData } from '#app/data/ItemData';
import { AModel } from '#core/base/Model';
import { alog } from '#core/common/log';
import { R } from '#core/R';
import { ChatType } from '#enums/chat';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import { Pages } from './Pages';

/** The kinds of those who can be given a prop. */
const TO_GUILD = 1;

/** Keeps the player's props as the server tells of them, and asks it to use, sell, buy and give them. */
export class ItemModel extends AModel {
  /** Posted at each change; what was gained comes along. */
  static readonly ItemChange = 'ItemModel.ItemChange';

  private static readonly pages = new Pages(() => {
    ItemData.propData = {};
  });

  static register(): void {
    ItemModel.addProto(
      ProtoDef.onLoadProp,
      ProtoDef.onAddProp,
      ProtoDef.onSubProp,
      ProtoDef.onQuickItemBuy,
      ProtoDef.onSendProp,
    );
    ItemModel.addGuard(ProtoDef.onUseProp);
    ItemModel.addGuard(ProtoDef.onSealProp);
    ItemModel.addGuard(ProtoDef.onQuickItemBuy);
    ItemModel.addGuard(ProtoDef.onSendProp);
  }

  // --- What the server tells ---------------------------------------------------------------

  static onLoadProp({ list, isEnd }: Reply<ProtoDef.onLoadProp>): void {
    ItemModel.pages.turn(isEnd);
    ItemData.initPropList(list);
    if (isEnd) alog('道具加载完成');
  }

  static onAddProp({ list = [] }: Reply<ProtoDef.onAddProp>): void {
    ItemData.addProp(list);
    const gained = { list, isAdd: true };
    R.notifyView(EEvent.Bag_UpdateProp);
    R.notifyView(ItemModel.ItemChange, gained);
    R.notifyView(EEvent.Bag_AddProp, gained);
  }

  static onSubProp({ list = [] }: Reply<ProtoDef.onSubProp>): void {
    if (!list.length) return;
    ItemData.subProp(list);
    R.notifyView(EEvent.Bag_UpdateProp);
    R.notifyView(ItemModel.ItemChange);
    R.notifyView(EEvent.Bag_SubProp);
  }

  static onQuickItemBuy(): void {
    R.notifyView(EEvent.ItemBuyTipsSucc);
  }

  static onSendProp(): void {
    MsgTips.tipsInfo('赠送成功');
  }

  // --- What the player asks for; what comes of it is told like any other change --------------

  /** Of a gift to choose from, `selects` are the places of what the player wants. */
  static use(configId: number, propCode: number, num: number, selects: readonly number[] = []): void {
    ItemModel.sendMsg(ProtoDef.onUseProp, { configId, propCode, num, selects });
  }
  static sell(propCode: number, num: number): void {
    ItemModel.sendMsg(ProtoDef.onSealProp, { propCode, num });
  }
  static QuickItemBuy(itemId: number, num: number): void {
    ItemModel.sendMsg(ProtoDef.onQuickItemBuy, { itemId, num });
  }
  /** Throws away what has expired. */
  static removeItem(propCode: readonly number[]): void {
    ItemModel.sendMsg(ProtoDef.onRemoveTimeItem, { propCode });
  }

  /** Gives a prop away: to the guild, or to somebody. */
  static sendProp(type: number, propCode: number, rid: number): void {
    const mustWait = type === TO_GUILD && ChatData.getCD(ChatType.Faction) > 0;
    if (mustWait) MsgTips.tipsError2Tag(1910021);
    else ItemModel.sendMsg(ProtoDef.onSendProp, { type, propCode, rid });
  }
  /** Takes what somebody gave. */
  static getSendProp(propCode: number): void {
    ItemModel.sendMsg(ProtoDef.onGetSendProp, { propCode });
  }
}
