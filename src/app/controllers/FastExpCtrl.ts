import { FuncUtils } from '#app/utils/FuncUtils';
import { Ctrl } from '#core/Ctrl';
import type { Reactions } from '#core/notifications';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

export class FastExpCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.FastExp_Open]: body => {
      if (FuncUtils.FuncOpen(EFuncType.FastExp, true)) this.popView(SkinEnum.FastExpView, body, PopEnum.Tips);
    },
  };
}
