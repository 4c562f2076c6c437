import { MsgTips } from '#app/components/pop/MsgTips';
import { ChatData } from '#app/data/ChatData';
import { ItemData } from '#app/data/ItemData';
import { AModel } from '#core/base/Model';
import { alog } from '#core/common/log';
import { R } from '#core/R';
import { ChatType, GiftTarget } from '#enums/chat';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import { Pages } from './Pages';

/** The new props. */
interface Gained extends Reply<ProtoDef.onAddProp> {
  isAdd: true;
}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.chat_updateSendProp]: number;
    [EEvent.Bag_AddProp]: Gained;
    [ItemModel.ItemChange]: Gained | undefined;
  }
}

/** Handles prop pushes, and sends use, sell, buy and gift requests. */
export class ItemModel extends AModel {
  /** Posted at each change; what was gained comes along. */
  static readonly ItemChange = 'ItemModel.ItemChange' as const;

  private static readonly pages = new Pages(() => {
    ItemData.propData = {};
  });

  /** The code of the gift that is being claimed: the reply does not name it. */
  private static claimedCode = 0;

  static register(): void {
    ItemModel.addProto(
      ProtoDef.onLoadProp,
      ProtoDef.onAddProp,
      ProtoDef.onSubProp,
      ProtoDef.onQuickItemBuy,
      ProtoDef.onSendProp,
      ProtoDef.onGetSendProp,
    );
    ItemModel.addGuard(ProtoDef.onUseProp, {
      about: 'propCode',
      // The blood temple answers the use of its supplies by messages of its own. One of them also brings its shop's goods.
      reply: [ProtoDef.onUseProp, ProtoDef.DungeonUpdateRetainHeroResp, ProtoDef.DungeonMerchantReq],
      isOwnReply: ({ isMerchant = true }: { isMerchant?: boolean }) => isMerchant,
    });
    ItemModel.addGuard(ProtoDef.onSealProp, { about: 'propCode' });
    ItemModel.addGuard(ProtoDef.onQuickItemBuy);
    // The player has confirmed each gift.
    ItemModel.addGuard(ProtoDef.onSendProp, { repeats: true });
    ItemModel.addGuard(ProtoDef.onGetSendProp);
  }

  // --- Server messages ---------------------------------------------------------------------

  static onLoadProp({ list, isEnd }: Reply<ProtoDef.onLoadProp>): void {
    ItemModel.pages.turn(isEnd);
    ItemData.initPropList(list);
    if (!isEnd) return;
    alog('道具加载完成');
    R.notifyView(EEvent.Bag_UpdateProp);
    R.notifyView(ItemModel.ItemChange);
  }

  static onAddProp({ list }: Reply<ProtoDef.onAddProp>): void {
    ItemData.addProp(list);
    const gained: Gained = { list, isAdd: true };
    R.notifyView(EEvent.Bag_UpdateProp);
    R.notifyView(ItemModel.ItemChange, gained);
    R.notifyView(EEvent.Bag_AddProp, gained);
    ItemData.showNewCoupons(list);
  }

  static onSubProp({ list }: Reply<ProtoDef.onSubProp>): void {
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

  static onGetSendProp(): void {
    ChatData.setGiftTaken(ItemModel.claimedCode);
  }

  // --- Requests of the player; their results arrive as ordinary changes --------------

  /** For a choice box, `selects` are the indexes of the chosen contents. */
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
  static sendProp(type: GiftTarget, propCode: number, rid = 0): void {
    const mustWait = type === GiftTarget.Guild && ChatData.getCD(ChatType.Faction) > 0;
    if (mustWait) MsgTips.tipsError2Tag(1910021);
    else ItemModel.sendMsg(ProtoDef.onSendProp, { type, propCode, ...(rid && { rid }) });
  }
  /** Claims a gift from the chat, one at a time. */
  static getSendProp(propCode: number): void {
    if (ItemModel.sendMsg(ProtoDef.onGetSendProp, { propCode })) ItemModel.claimedCode = propCode;
  }
}
