import { FuncUtils } from '#app/utils/FuncUtils';
import type { XSAddMoreTask } from '#app/view/xuanshang/XSAddMoreTask';
import type { XSTaskInfoView } from '#app/view/xuanshang/XSTaskInfoView';
import { Ctrl } from '#core/Ctrl';
import type { Reactions, ViewData } from '#core/notifications';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.XSTaskInfoView]: ViewData<XSTaskInfoView>;
    [EEvent.XSTaskAddMore]: ViewData<XSAddMoreTask>;
  }
}

export class XSTaskCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.XSTaskView]: () => {
      if (FuncUtils.FuncOpen(EFuncType.XuanShang, true)) this.popView(SkinEnum.XuanShangView, undefined, PopEnum.Full);
    },
    [EEvent.XSTaskInfoView]: this.opens(SkinEnum.XSTaskInfoView, PopEnum.Comm),
    [EEvent.XSTaskAddMore]: this.opens(SkinEnum.XSTaskUseItem, PopEnum.Comm),
  };
}
