import type { MatrixView } from '#app/view/matrix/MatrixView';
import { Ctrl } from '#core/Ctrl';
import type { Reactions, ViewData } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.MatrixView]: ViewData<MatrixView> | undefined;
  }
}

export class MatrixCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.MatrixView]: this.opens(SkinEnum.MatrixView, PopEnum.Full),
    [EEvent.MatrixLog]: this.opens(SkinEnum.MatrixLog, PopEnum.Tips),
    [EEvent.MatrixUnfortunateRank]: this.opens(SkinEnum.MatrixUnfortunateRank, PopEnum.Comm),
  };
}
