import type { IconButton } from '#app/components/extend/IconButton';
import { ItemData } from '#app/data/ItemData';
import { JJCData } from '#app/data/JJCData';
import { JJCModel } from '#app/model/JJCModel';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';

export const TICKET = { attr: RoleAttrEnum.Prop, id: JJCData.ITEM_ID, num: 1 };

export const ticketsOwned = (): number => ItemData.getItemNum(TICKET.attr, TICKET.id);

/** A fight button names the ticket once the free fights are used. */
export function showFightCost(button: IconButton): void {
  if (JJCData.freeFightsLeft > 0) button.hideItem();
  else button.setItemJSON(TICKET);
}

/** Opens the formation editor, whose save starts the fight; or offers tickets, in the name of `funcId`. */
export function challenge(rid: number, funcId = 0): void {
  if (JJCData.freeFightsLeft === 0 && ticketsOwned() < TICKET.num) {
    ItemData.QuickBuy(TICKET.id, funcId);
    return;
  }
  const cBack = () => JJCModel.ArenaPkReq_110004(rid);
  R.notifyView(EEvent.Battle_BattleSetView, { formationType: FormationType.ARENA_ATK, cBack });
}
