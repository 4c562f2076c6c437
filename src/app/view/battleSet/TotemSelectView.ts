import { TotemData } from '#app/data/TotemData';
import { TotemModel } from '#app/model/TotemModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { ArraySort, SortTools } from '#app/utils/SortTools';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import type { TotemChoice } from './comp/BattleTotemCom';
import type { TotemEntry } from './comp/TotemSelectItem';

export interface TotemSelectView extends Nodes<'battleSet/TotemSelectView'> {}

const { LOWER, UPPER } = ArraySort;

/** The totem picker. The choice is passed to the formation editor. */
export class TotemSelectView extends AView<TotemChoice> {
  override $viewName = 'TotemSelectView';

  protected override onCreate(): void {
    if (!FuncUtils.FuncOpen(EFuncType.Totem)) this.showLocked();
    else if (TotemData.data) this.fill();
    else TotemModel.TotemListReq();
  }

  /** The list is not requested while the function is closed. */
  private showLocked(): void {
    this.list_item.emptyText = `图腾还在沉睡，${L.getLan(FuncUtils.getFunc(EFuncType.Totem)!.des)}`;
    this.list_item.array = [];
  }

  override getObservers(): NotificationName[] {
    return [EEvent.TotemListReqSucc];
  }
  override handleMessage(): void {
    this.fill();
  }

  private fill(): void {
    const { craftId, filterCraftId, formationType } = this.data;
    const free = TotemData.arrOpenList.filter(({ id }) => id === craftId || !filterCraftId.includes(id));
    const entries = free.map(({ id }): TotemEntry => {
      const data = TotemData.getTotemDataById(id)!;
      return { data, isSelect: id === craftId, formationType, parentView: this, activeLv: data.activeLv, id };
    });
    this.list_item.array = SortTools.MoreKeysSorter(entries, ['isSelect', 'activeLv', 'id'], [LOWER, LOWER, UPPER]);
  }
}
