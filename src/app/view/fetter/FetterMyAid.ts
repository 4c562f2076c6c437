import { FetterData } from '#app/data/FetterData';
import { FetterModel } from '#app/model/FetterModel';
import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface FetterMyAid extends Nodes<'fetter/FetterMyAid'> {}

/** The heroes that the player lends, a row for each slot. */
export class FetterMyAid extends AView {
  protected override onCreate(): void {
    this.btn_oneKey.on('click', this, () => {
      const best = FetterData.getOneKeyMyAid().slice(0, FetterData.lendingSlots);
      FetterModel.FitHelpHeroReq_1321001(best.map(({ id }) => id));
    });
    if (FetterData.arrMyAid) this.showRows();
    else FetterModel.GetHelpHeroReq_1321000();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.Fetter_1321000, EEvent.Fetter_1321001, EEvent.Fetter_1321002];
  }
  override handleMessage(name: string): void {
    if (name === EEvent.Fetter_1321000) this.showRows();
    else FetterModel.GetHelpHeroReq_1321000();
  }

  private showRows(): void {
    this.list.update(Array.from({ length: FetterData.lendingSlots }, (_, i) => ({ hero: FetterData.arrMyAid?.[i] })));
    this.btn_oneKey.redPoint = FetterData.checkMyAidShowRed();
  }
}
