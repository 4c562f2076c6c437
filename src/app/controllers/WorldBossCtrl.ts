import { FuncUtils } from '#app/utils/FuncUtils';
import { Ctrl } from '#core/Ctrl';
import type { Reactions } from '#core/notifications';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.WBossRoom]: { bossId: number };
    [EEvent.WBossInfo]: { bossId: number };
  }
}

export class WorldBossCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.WBossMain]: body => this.openMain(body),
    [EEvent.WBossRoom]: this.opens(SkinEnum.WorldBossRoom, PopEnum.Full),
    [EEvent.WBossInfo]: this.opens(SkinEnum.WorldBossInfo, PopEnum.Tips),
  };

  private openMain(body: unknown): void {
    if (!FuncUtils.FuncOpen(EFuncType.WorldBoss, true)) return;
    if (ViewMgr.isHaveView('WorldBossMainView') || ViewMgr.isHaveView('WorldBossRoomView')) return;
    this.popView(SkinEnum.WorldBossMain, body, PopEnum.Full);
  }
}
