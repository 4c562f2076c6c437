import { Ctrl, type Routes } from '#core/Ctrl';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

export class MatrixCtrl extends Ctrl {
  protected override readonly routes: Routes = {
    [EEvent.MatrixView]: this.opens(SkinEnum.MatrixView, PopEnum.Full),
    [EEvent.MatrixLog]: this.opens(SkinEnum.MatrixLog, PopEnum.Tips),
    [EEvent.MatrixUnfortunateRank]: this.opens(SkinEnum.MatrixUnfortunateRank, PopEnum.Comm),
  };
}
