import { ShopData } from '#app/data/ShopData';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import { Skeleton } from '#engine';
import { SUMMON_SHOP } from '#enums/shop';
import type { Nodes } from '#generated/nodes';
import type { ShopRow } from './shopTabs';

export interface ShopTabItem extends Nodes<'shop/ShopTabItem'> {}

const SELECTED = { icon: { y: 62, scaleX: 1, scaleY: 1 }, name: { color: '#fffdf5', strokeColor: '#5d2a08' } };
const PLAIN = { icon: { y: 72, scaleX: 0.85, scaleY: 0.85 }, name: { color: '#d9def0', strokeColor: '#0c1124' } };

/** A main tab of the shop window. */
export class ShopTabItem extends ItemBox<ShopRow> {
  private readonly light = new Skeleton(PathMgr.getDragonbone('XuanZhong1'));

  protected override onCreate(): void {
    this.box_light.addChild(this.light).setScale(0.7);
  }

  protected override dataChanged(): void {
    const { typeId, funId, icon } = this.item;
    this.lbl_name.text = L.getLan(C.FunctionOpenCfg[funId]!.name);
    this.img_icon.src = PathMgr.getRes(`shop/${icon}`);
    this.img_red.visible = typeId === SUMMON_SHOP && ShopData.checkSummerShowRed();
  }

  protected override showSelected(selected: boolean): void {
    const look = selected ? SELECTED : PLAIN;
    Object.assign(this.img_icon, look.icon);
    Object.assign(this.lbl_name, look.name);
    this.img_selected.visible = this.light.visible = selected;
    if (selected) this.light.play(0, true);
    else this.light.stop();
  }
}
