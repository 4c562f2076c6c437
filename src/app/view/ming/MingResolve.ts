import { ItemData } from '#app/data/ItemData';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import { EItemCilckType } from '#enums/EItemCilckType';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { askToResolve } from './rules';

export interface MingResolve extends Nodes<'ming/MingResolve'> {}

/** Resolves copies of one inscription. */
export class MingResolve extends AView<{ mingId: number }> {
  override $viewName = 'MingResolve';

  protected override onCreate(): void {
    const { mingId } = this.data;
    const owned = Math.max(1, ItemData.getMingNum(mingId));
    this.icon.clickType = EItemCilckType.None;
    this.icon.setItem(RoleAttrEnum.Ming, mingId, 0);
    this.com_count.visible = owned > 1;
    this.com_count.init(1, owned, () => this.showCount(C.MingCfg[mingId]!));
    this.btn_resolve.on('click', this, () => askToResolve([{ temId: mingId, num: this.com_count.value }]));
    this.btn_cancel.on('click', this, this.close);
    this.closeWhenOwnDone(ProtoDef.onEpigraphResolveReq_1320004);
  }

  private showCount({ mingName, resolve: [gain] }: Cfg<'MingCfg'>): void {
    const count = this.com_count.value;
    this.lbl_question.text = `确定要分解${L.getLan(mingName)}x${count}?`;
    if (!gain) return;
    this.img_gain.src = PathMgr.getIconJSON(gain.attr, gain.id);
    this.lbl_gain.text = `x${gain.num * count}`;
  }
}
