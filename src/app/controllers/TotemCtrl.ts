import { FuncUtils } from '#app/utils/FuncUtils';
import type { TotemInfoView } from '#app/view/totem/TotemInfoView';
import type { TotemMainView } from '#app/view/totem/TotemMainView';
import type { TotemSkillPreviewView } from '#app/view/totem/TotemSkillPreviewView';
import type { TotemSkillTipsView } from '#app/view/totem/TotemSkillTipsView';
import type { TotemSkillTuPoView } from '#app/view/totem/TotemSkillTuPoView';
import { Ctrl } from '#core/Ctrl';
import type { Reactions, ViewData } from '#core/notifications';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.TotemMain]: Partial<ViewData<TotemMainView>> | undefined;
    [EEvent.TotemPreview]: ViewData<TotemSkillPreviewView>;
    [EEvent.TotemInfoView]: ViewData<TotemInfoView>;
    [EEvent.TotemSkillTips]: ViewData<TotemSkillTipsView>;
    [EEvent.TotemSkillTuPo]: ViewData<TotemSkillTuPoView>;
  }
}

export class TotemCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.TotemMain]: body => {
      if (!FuncUtils.FuncOpen(EFuncType.Totem, true)) return;
      this.popView(SkinEnum.TotemMain, { ...body, totemId: body?.totemId ?? 0 }, PopEnum.Full);
    },
    [EEvent.TotemPreview]: this.opens(SkinEnum.TotemSkillPreview, PopEnum.Tips),
    [EEvent.TotemInfoView]: this.opens(SkinEnum.TotemInfoView, PopEnum.Tips),
    [EEvent.TotemSkillTips]: this.opens(SkinEnum.TotemSkillTips, PopEnum.Tips),
    [EEvent.TotemSkillTuPo]: this.opens(SkinEnum.TotemSkillTuPo, PopEnum.Tips),
  };
}
