import { askToConfirm } from '#app/components/pop/askToConfirm';
import { ItemData } from '#app/data/ItemData';
import { ItemModel } from '#app/model/ItemModel';
import { TextUtils } from '#app/utils/TextUtils';
import type { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { GiftTarget } from '#enums/chat';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';

/** The guild, or one player. */
export interface Receiver {
  type: GiftTarget;
  friendId?: number;
  nick?: string;
}

const TEXT_TO_GUILD = 1806004;
const TEXT_TO_PLAYER = 1806005;

/** Asks, then gives one prop away and closes the view. */
export function confirmGift(view: AView, id: number, propCode: number, { type, friendId, nick = '' }: Receiver): void {
  const attr = RoleAttrEnum.Prop;
  const name = TextUtils.setColorString(ItemData.getItemName(attr, id), ItemData.getItemQuaColor(attr, id));
  askToConfirm(
    L.getLanFM(type === GiftTarget.Guild ? TEXT_TO_GUILD : TEXT_TO_PLAYER, name, TextUtils.fromPlayer(nick)),
    () => {
      ItemModel.sendProp(type, propCode, friendId);
      view.close();
    },
    { cost: { attr, id, num: 1 } },
  );
}
