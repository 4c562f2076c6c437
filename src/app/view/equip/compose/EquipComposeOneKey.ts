import { MoneyMgr } from '#app/manager/MoneyMgr';
import { EquipModel } from '#app/model/EquipModel';
import { AUtils } from '#app/utils/AUtils';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { PathMgr } from '#core/utils/PathMgr';
import { subjects } from '#engine';
import { TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { COMPOSE_CHAIN_BASE } from '#enums/gear';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';
import { type OneKeyPreview, oneKeyOf } from './recipes';

export interface EquipComposeOneKey extends Nodes<'equip/EquipComposeOneKey'> {}

/** While one of these is unanswered, the server may have other pieces than the bag shows, such as those just taken off. */
const CHANGES = [
  ProtoDef.onHeroWear,
  ProtoDef.onHeroTakeOff,
  ProtoDef.onTakeOffAllReq_1241030,
  ProtoDef.onEquipSell,
  ProtoDef.onEquipCompose,
  ProtoDef.onECompoundOneKeyReq_1012012,
];

/** Shows what a one-key compose is expected to cost and to make, and starts it. */
export class EquipComposeOneKey extends AView<OneKeyPreview & { tid: number }> {
  override $viewName = 'EquipComposeOneKey';
  private costGold = 0;

  protected override onCreate(): void {
    this.img_gold.src = PathMgr.getIconJSON(RoleAttrEnum.Gold, 0);
    this.dimWhileWaiting(this.btn_sure, ...CHANGES);
    this.btn_sure.on('click', this, () => {
      if (!MoneyMgr.checkMoneyJSON({ attr: RoleAttrEnum.Gold, id: 0, num: this.costGold }, TipsType.TIPS)) return;
      EquipModel.ECompoundOneKeyReq_1012012(this.data.tid);
      this.close();
    });
    this.showPreview(this.data);
  }

  /** The server takes all that the bag holds by then, also what heroes have just taken off, as far as the gold goes. */
  protected override reactions(): Reactions {
    const refresh = () => this.onRefresh();
    return { [EEvent.Bag_UpdateEquip]: refresh, [EEvent.onPropertyUpdate]: refresh };
  }

  /** The details of a piece lead to the smithy, too, where the player may have used the materials. */
  override onRefresh(): void {
    const preview = oneKeyOf(this.data.tid - COMPOSE_CHAIN_BASE);
    if (preview.arrEquip.length) this.showPreview(preview);
    else this.close();
  }

  private showPreview({ costGold, arrEquip }: OneKeyPreview): void {
    this.costGold = costGold;
    subjects.set(this.btn_sure, costGold, 'decision');
    this.lbl_gold.text = `${AUtils.numberFormat(costGold)} 以及材料合成以下装备`;
    this.rewards.show(arrEquip.map(({ equipId: id, num }) => ({ attr: RoleAttrEnum.Equip, id, num })));
  }
}
