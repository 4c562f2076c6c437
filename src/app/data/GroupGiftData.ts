import { R } from '#core/R';
import { fresh } from '#core/utils/fresh';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { MsgFundRew } from '#formats/messages/offers';
import { RedPointData } from './RedPointData';

/** The growth fund. `ChargeModel` handles its messages. */
export class GroupGiftData {
  /** The fund is bought. */
  static isGroupGift = false;
  /** By `GrowthFundsRewCfg` id. */
  static msgFundRews: Record<number, MsgFundRew | undefined> = {};
  static isUsePush = false;

  static readonly clear = fresh(GroupGiftData);

  static init(): void {
    RedPointData.register(EFuncType.GroupGift, GroupGiftData, GroupGiftData.isRedPoint);
  }

  static setGroupData({ open, msgFundRew }: Reply<ProtoDef.FundDataResp>): void {
    GroupGiftData.isGroupGift = Boolean(open);
    for (const record of msgFundRew) GroupGiftData.msgFundRews[record.id] = record;
    GroupGiftData.isUsePush = false;
    R.notifyView(EEvent.RedCheck, { key: EFuncType.GroupGift, isAll: false });
  }

  /** Only the server's flag makes the fund red, and only until it has been opened that day. */
  static isRedPoint(): boolean {
    if (LocalSaveData.getDayLimit(EFuncType.GroupGift)) GroupGiftData.isUsePush = false;
    return false;
  }
}
