import { FunctionOpen } from '#app/manager/activity/FunctionOpen';
import { Ctrl } from '#core/Ctrl';
import type { Reactions } from '#core/notifications';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

export class DarkWalkCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.DarkWalkOpen]: () => {
      if (FunctionOpen.checkFuncIsOpen(EFuncType.DarkWalk))
        this.popView(SkinEnum.DarkWalkView, undefined, PopEnum.Tips);
    },
  };
}
