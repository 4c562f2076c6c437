import { Ctrl, type Routes } from '#core/Ctrl';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { SoundIds } from '#enums/sound';
import { PopEnum } from '#enums/view';

export class BootCampCtrl extends Ctrl {
  protected override readonly routes: Routes = {
    [EEvent.BootCampMain]: this.opens(SkinEnum.BootCampMain, PopEnum.Full, SoundIds.BootCamp),
  };
}
