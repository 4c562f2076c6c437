import { MoneyMgr } from '#app/manager/MoneyMgr';
import { EquipModel } from '#app/model/EquipModel';
import { AUtils } from '#app/utils/AUtils';
import { AView } from '#core/base/AView';
import { PathMgr } from '#core/utils/PathMgr';
import { TipsType } from '#enums/common';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { EquipBase } from '#formats/messages/gear';
import type { Nodes } from '#generated/nodes';

export interface EquipComposeOneKey extends Nodes<'equip/EquipComposeOneKey'> {}

/** Shows what a one-key compose is expected to cost and to make, and starts it. */
export class EquipComposeOneKey extends AView<{ costGold: number; arrEquip: EquipBase[]; tid: number }> {
  override $viewName = 'EquipComposeOneKey';

  protected override onCreate(): void {
    const { costGold, arrEquip, tid } = this.data;
    this.img_gold.src = PathMgr.getIconJSON(RoleAttrEnum.Gold, 0);
    this.lbl_gold.text = `${AUtils.numberFormat(costGold)} 以及材料合成以下装备`;
    this.rewards.show(arrEquip.map(({ equipId: id, num }) => ({ attr: RoleAttrEnum.Equip, id, num })));
    this.btn_sure.on('click', this, () => {
      if (!MoneyMgr.checkMoneyJSON({ attr: RoleAttrEnum.Gold, id: 0, num: costGold }, TipsType.TIPS)) return;
      EquipModel.ECompoundOneKeyReq_1012012(tid);
      this.close();
    });
  }
}
