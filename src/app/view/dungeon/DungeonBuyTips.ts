import { MsgTips } from '#app/components/pop/MsgTips';
import { ItemData } from '#app/data/ItemData';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { EItemId } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';
import { isForHero, isUseless, TEXT_ALL_PASSED, useAllTokens, useSupply } from './supplies';

export interface DungeonBuyTips extends Nodes<'dungeon/DungeonBuyTips'> {}

const EFFECT_TEXTS: Record<number, number | undefined> = {
  [EItemId.ITEM_11034]: 1170035,
  [EItemId.ITEM_11035]: 1170036,
};
/** From this many tokens on, the button uses them all. */
const MANY_TOKENS = 5;

/** Asks before a supply is used. Its data is the prop id. */
export class DungeonBuyTips extends AView<number> {
  private isOneKey = false;

  protected override onCreate(): void {
    const propId = this.data;
    const effect = EFFECT_TEXTS[propId];
    this.icon.setItem(RoleAttrEnum.Prop, propId, 0);
    this.icon.hideNum();
    this.lbl_question.text = `是否使用${this.icon.getItemName()}补给`;
    this.lbl_effect.text = effect ? L.getLan(effect) : '';
    this.isOneKey = propId === EItemId.ITEM_11037 && ItemData.getPropNum(propId) >= MANY_TOKENS;
    if (this.isOneKey) Object.assign(this.btn_confirm, { text: '一键使用', width: 200 });
    this.btn_confirm.on('click', this, () => this.confirm(propId));
    this.btn_cancel.on('click', this, this.close);
  }

  private confirm(propId: number): void {
    if (isUseless(propId)) {
      MsgTips.tipsError2Tag(TEXT_ALL_PASSED);
      return;
    }
    if (this.isOneKey) useAllTokens();
    else useSupply(propId);
    this.close();
    if (isForHero(propId)) R.notifyView(EEvent.DungeonUseItem_Sk, propId);
  }
}
