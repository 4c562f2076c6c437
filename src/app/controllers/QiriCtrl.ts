import { QiriData } from '#app/data/QiriData';
import { Ctrl } from '#core/Ctrl';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

export class QiriCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.QiriView]: this.opens(SkinEnum.QiriMainView, PopEnum.Full),
    [EEvent.ZeroReset]: QiriData.nextDay,
  };
}
