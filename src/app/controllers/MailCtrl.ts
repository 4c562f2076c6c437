import { Ctrl } from '#core/Ctrl';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

/** Opens the mail window. */
export class MailCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.MailView]: this.opens(SkinEnum.MailBaseView, PopEnum.Comm),
  };
}
