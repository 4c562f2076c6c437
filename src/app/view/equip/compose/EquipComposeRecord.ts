import { EquipModel } from '#app/model/EquipModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface EquipComposeRecord extends Nodes<'equip/EquipComposeRecord'> {}

export class EquipComposeRecord extends AView {
  override $viewName = 'EquipComposeRecord';

  protected override onCreate(): void {
    EquipModel.ECompoundOneKeyRecordReq_1012013();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Equip_1012013]: ({ records }) =>
        (this.list.array = [...records].reverse().sort((a, b) => b.time - a.time)),
    };
  }
}
