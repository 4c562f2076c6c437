import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ComposeRecordType } from '#enums/gear';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { ComposeRecord } from '#formats/messages/gear';
import type { Nodes } from '#generated/nodes';

export interface EquipComposeRecordListItem extends Nodes<'equip/EquipComposeRecordListItem'> {}

export class EquipComposeRecordListItem extends ItemBox<ComposeRecord> {
  protected override dataChanged(): void {
    const { time, cost, process, type } = this.item;
    this.lbl_time.text = TimeUtils.formatDateAll(time);
    this.img_cost.src = PathMgr.getIconJSON(cost.attr, cost.id);
    this.lbl_cost.text = AUtils.numberFormat(cost.num);
    this.rewards.show(process.map(piece => ({ ...piece, attr: RoleAttrEnum.Equip })));
    this.lbl_oneKey.visible = type === ComposeRecordType.OneKey;
  }
}
