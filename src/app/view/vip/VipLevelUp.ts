import type { VipLevelChange } from '#app/data/VipData';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { Nodes } from '#generated/nodes';

export interface VipLevelUp extends Nodes<'vip/VipLevelUp'> {}

/** Shows what a new VIP level brings. */
export class VipLevelUp extends AView<VipLevelChange> {
  override readonly purpose = 'dialog';

  protected override onCreate(): void {
    const { oldLevel, newLevel } = this.data;
    const row = C.VIPCfg[newLevel];
    this.fnt_old.text = String(oldLevel);
    this.fnt_new.text = String(newLevel);
    this.lbl_old.text = `VIP${oldLevel}`;
    this.lbl_new.text = `VIP${newLevel}`;
    this.lbl_heading.text = `VIP${newLevel}特权`;
    this.lbl_privileges.text = row ? L.getLan(row.desShow) : '';
    this.rewards.show(row?.reward ?? []);
    for (const button of [this.btn_sure, this.btn_close]) button.on('click', this, this.close);
  }
}
