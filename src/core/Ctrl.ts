import { SkinEnum } from '#enums/SkinEnum';
import { SoundIds } from '#enums/sound';
import { PopEnum, TabType } from '#enums/view';
import { GKernel } from './GKernel';
import { PathMgr } from './utils/PathMgr';
import { type TabRecord, ViewInfo } from './view/ViewInfo';
import { ViewMgr } from './view/ViewMgr';

/** The windows that hold tabs, by the kind of their tab bar. */
const TAB_SCENES = [SkinEnum.TabView, SkinEnum.TabView1, SkinEnum.TabView2, SkinEnum.TabView2];

/** Opens the views of one feature when it is told to. Each controller exists once, as long as the game runs. */
export class Ctrl extends GKernel {
  static register(): void {
    new this().register();
  }

  getView<Data>(key: string, data?: Data, popType = PopEnum.Comm, soundId = SoundIds.Sound_1003): ViewInfo<Data> {
    return new ViewInfo(PathMgr.getAppSkin(key), data, popType, soundId);
  }

  /** A window with tabs. Where the data names a tab, that one opens. */
  getTabView<Data extends { index?: number }>(
    name: string,
    tabs: TabRecord[],
    data?: Data,
    tabIndex = 0,
    tabType = TabType.normal,
    popType = PopEnum.Full,
  ): ViewInfo<Data> {
    const info = this.getView(TAB_SCENES[tabType], data, popType);
    return Object.assign(info, { name, tab: tabs, tabIndex: data?.index || tabIndex, tabType });
  }

  popTabView<Data extends { index?: number }>(name: string, tabs: TabRecord[], data?: Data, tabIndex = 0): void {
    ViewMgr.popView(this.getTabView(name, tabs, data, tabIndex));
  }
}
