import { FuncUtils } from '#app/utils/FuncUtils';
import type { StrongerCheckHero } from '#app/view/stronger/StrongerCheckHero';
import { Ctrl } from '#core/Ctrl';
import type { Reactions, ViewData } from '#core/notifications';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.FormCheckHero]: ViewData<StrongerCheckHero>;
  }
}

export class StrongerCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.StrongerView]: body => {
      if (FuncUtils.FuncOpen(EFuncType.Stronger, true)) this.popView(SkinEnum.StrongerView, body, PopEnum.Tips);
    },
    [EEvent.FormCheckHero]: this.opens(SkinEnum.StrongerCheckHero, PopEnum.Tips),
  };
}
