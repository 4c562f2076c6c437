import { TabInfo } from '#app/components/base/TabInfo';
import { Ctrl } from '#core/Ctrl';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';

const VIEWS: Record<string, SkinEnum> = {
  [EEvent.Demo_GMView]: SkinEnum.GMView,
  [EEvent.Demo_TweenView]: SkinEnum.DemoTween,
  [EEvent.Demo_TestView]: SkinEnum.TestView,
  [EEvent.Demo_DemoView]: SkinEnum.DemoView,
};

/** More tabs than a screen is wide. */
const TABS = [SkinEnum.TestView, SkinEnum.DemoView, SkinEnum.TestView, ...Array(8).fill(SkinEnum.DemoView)];

/** Opens what testers use. */
export class DemoCtrl extends Ctrl {
  override registerListens(): readonly string[] {
    return [...Object.keys(VIEWS), EEvent.Demo_TabView, EEvent.Demo_Tab2View];
  }

  override execute(name: string, data?: { index?: number }): void {
    if (name in VIEWS) ViewMgr.popView(this.getView(VIEWS[name], data));
    else this.popTabView(name, name === EEvent.Demo_TabView ? TABS.map(tabOf) : [], data);
  }
}

const tabOf = (skin: SkinEnum, i: number): TabInfo => new TabInfo(skin, i % 2 ? 'pifu' : 'yingxiong');
