import { QiriData } from '#app/data/QiriData';
import { Ctrl, type Routes } from '#core/Ctrl';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

export class QiriCtrl extends Ctrl {
  protected override readonly routes: Routes = {
    [EEvent.QiriView]: this.opens(SkinEnum.QiriMainView, PopEnum.Full),
    [EEvent.ZeroReset]: QiriData.nextDay,
  };
}
