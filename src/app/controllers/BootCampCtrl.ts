import { Ctrl } from '#core/Ctrl';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

export class BootCampCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.BootCampMain]: this.opens(SkinEnum.BootCampMain, PopEnum.Full),
  };
}
