import { ItemData } from '#app/data/ItemData';
import { HeroModel } from '#app/model/HeroModel';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { PClkSource } from '#enums/ItemEnums';
import { JumpType } from '#enums/JumpType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';

/** Gets a link's arguments as numbers. One that is no number is NaN; a missing one is undefined. */
export type LinkHandler = (...args: number[]) => void;

const handlers: Partial<Record<string, LinkHandler>> = {
  [JumpType.Hero]: (serverId, rid, heroId) => HeroModel.SeeHeroReq_1241028(serverId, rid, heroId),
  [JumpType.SendCoupon]: (id, propCode, overTime, sendRid) =>
    R.notifyView(EEvent.ItemInfo, {
      data: { attr: RoleAttrEnum.Prop, id, num: 0, propCode },
      clkSource: PClkSource.GetProp,
      param: { overTime, sendRid },
    }),
  [JumpType.Item]: (kind, id) => ItemData.showItemInfo(kind, id),
  [JumpType.HeroInfo]: cardId => R.notifyView(EEvent.HeroPreviewWindowView, { cardId, level: 1 }),
};

/** Follows the links of chat lines: "code_argument_…". */
export class ChatJumpUtils {
  /** A feature calls this in its model's `register()`. */
  static register(code: JumpType, handler: LinkHandler): void {
    handlers[code] = handler;
  }

  /** A code without a handler does nothing. */
  static doJump(link: string): void {
    const [code, ...args] = link.split('_');
    handlers[Number(code)]?.(...args.map(Number));
  }
}
