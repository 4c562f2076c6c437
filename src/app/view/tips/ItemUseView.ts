import { ItemModel } from '#app/model/ItemModel';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { Nodes } from '#generated/nodes';
import { CountDialog } from './CountDialog';
import type { TipsProp } from './ItemTips';

export interface ItemUseView extends Nodes<'tips/ItemUseView'> {}

const TEXT_USE = 1897004;

/** How many of a stack to use. */
export class ItemUseView extends CountDialog<TipsProp> {
  override $viewName = 'ItemUseView';

  protected override onCreate(): void {
    const prop = this.data;
    this.itemIcon.setItemJSON(prop);
    const title = L.getLan(C.PropCfg[prop.id]!.name);
    this.ask({ title, button: L.getLan(TEXT_USE), max: prop.num, value: prop.num, buttonTips: false });
  }

  protected override confirm(): void {
    const { id, propCode = 0 } = this.data;
    ItemModel.use(id, propCode, this.count);
    this.close();
  }
}
