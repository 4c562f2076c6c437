import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';

export interface DiamondGroupButton extends Nodes<'jjc/cross/DiamondGroupButton'> {}

export class DiamondGroupButton extends ItemBox<{ id: number; isOwn: boolean }> {
  protected override dataChanged(): void {
    const { id, isOwn } = this.item;
    this.lbl_name.text = `高级钻石赛${id}组`;
    this.img_gem.src = PathMgr.getAImages(`jjc/group_${id}.png`);
    this.img_red.visible = isOwn;
  }
}
