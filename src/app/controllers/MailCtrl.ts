import { Ctrl, type Routes } from '#core/Ctrl';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

/** Opens the mail window. */
export class MailCtrl extends Ctrl {
  protected override readonly routes: Routes = {
    [EEvent.MailView]: this.opens(SkinEnum.MailBaseView, PopEnum.Comm),
  };
}
