import { MsgTips } from '#app/components/pop/MsgTips';
import { standIn } from '#app/data/item/kinds';
import { AUtils } from '#app/utils/AUtils';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import { type Callback, callBack } from '#engine';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';

export interface MainItem extends Nodes<'prefabs/MainItem'> {}

/** A picture with an amount, and a button that code gives its meaning. It takes values also before it is added. */
export class MainItem extends AComponent {
  /** Decimals of the amount. */
  fixNum = 0;
  private onAdd: Callback = null;

  protected override onCreate(): void {
    this.addBtn.on('click', this, () => callBack(this.onAdd));
  }

  /** Without an id the kind itself is meant: gold, diamonds and the like have a prop that stands for them. */
  setIcon(kind: RoleAttrEnum, id: number, amount?: number, showAdd = false): void {
    const prop = id || standIn(kind);
    if (!id || kind === RoleAttrEnum.Prop) this.showProp(prop);
    if (amount !== undefined) this.setValue(amount);
    this.addBtn.visible = showAdd;
  }

  private showProp(id: number): void {
    const row = C.PropCfg[id];
    if (!row) {
      MsgTips.tipsError(`PropCfg表或id：${id}不存在`);
      return;
    }
    this.icon.src = PathMgr.getPropIcon(row.icon);
    if (this.lname.visible) this.lname.text = L.getLan(row.name);
  }

  setOnClick(handler: Callback): void {
    this.onAdd = handler;
  }

  setValue(amount: number): void {
    this.lbl.text = AUtils.numberFormat(amount, this.fixNum || undefined);
  }

  setLbName(name: string): void {
    this.lname.text = name;
    this.lname.visible = true;
  }

  setNumColor(colour: string): void {
    this.lbl.color = colour;
  }
}
