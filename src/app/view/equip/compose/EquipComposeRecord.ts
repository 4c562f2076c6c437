import { EquipModel } from '#app/model/EquipModel';
import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Nodes } from '#generated/nodes';

export interface EquipComposeRecord extends Nodes<'equip/EquipComposeRecord'> {}

export class EquipComposeRecord extends AView {
  override $viewName = 'EquipComposeRecord';

  protected override onCreate(): void {
    EquipModel.ECompoundOneKeyRecordReq_1012013();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.Equip_1012013];
  }
  override handleMessage(_name: string, { records }: Reply<ProtoDef.onECompoundOneKeyRecordReq_1012013>): void {
    this.list.array = [...records].reverse().sort((a, b) => b.time - a.time);
  }
}
