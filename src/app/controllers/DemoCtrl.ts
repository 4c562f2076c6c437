import { TabInfo } from '#app/components/base/TabInfo';
import { Ctrl } from '#core/Ctrl';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import { PopEnum } from '#enums/view';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Demo_TabView]: { index?: number } | undefined;
    [EEvent.Demo_Tab2View]: { index?: number } | undefined;
  }
}

/** More tabs than a screen is wide. */
const TABS = [SkinEnum.TestView, SkinEnum.DemoView, SkinEnum.TestView, ...Array(8).fill(SkinEnum.DemoView)];

/** Opens what testers use. */
export class DemoCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.Demo_GMView]: this.opens(SkinEnum.GMView, PopEnum.Comm),
    [EEvent.Demo_TweenView]: this.opens(SkinEnum.DemoTween, PopEnum.Comm),
    [EEvent.Demo_TestView]: this.opens(SkinEnum.TestView, PopEnum.Comm),
    [EEvent.Demo_DemoView]: this.opens(SkinEnum.DemoView, PopEnum.Comm),
    [EEvent.Demo_TabView]: data => this.popTabView(EEvent.Demo_TabView, TABS.map(tabOf), data),
    [EEvent.Demo_Tab2View]: data => this.popTabView(EEvent.Demo_Tab2View, [], data),
  };
}

const tabOf = (skin: SkinEnum, i: number): TabInfo => new TabInfo(skin, i % 2 ? 'pifu' : 'yingxiong');
