import { Handler } from '#engine';
import type { ProtoDef } from '#enums/ProtoDef';
import { SkinEnum } from '#enums/SkinEnum';
import { SoundIds } from '#enums/sound';
import { PopEnum, TabType } from '#enums/view';
import type { AView } from './base/AView';
import { GKernel } from './GKernel';
import { RequestGuard } from './net/RequestGuard';
import type { Reactions } from './notifications';
import { ports } from './ports';
import { PathMgr } from './utils/PathMgr';
import { type TabRecord, ViewInfo } from './view/ViewInfo';
import { ViewMgr } from './view/ViewMgr';

/** The tab host's scene for each `TabType`. */
const TAB_SCENES = [SkinEnum.TabView, SkinEnum.TabView1, SkinEnum.TabView2, SkinEnum.TabView2];

/**
 * Base of every controller: it opens one feature's screens on notifications. One instance lives as long as the
 * program runs, also across logouts. A subclass only fills `routes`:
 *
 *     protected override readonly routes: Reactions = {
 *       [EEvent.HangUpDrop]: this.opens(SkinEnum.HangUpDrop, PopEnum.Tips),
 *       [EEvent.HangUpMap]: purpose => this.openMap(purpose),
 *     };
 */
export class Ctrl extends GKernel {
  protected readonly routes: Reactions = {};

  static register(): void {
    new this().register();
  }

  override registerListens(): readonly string[] {
    return Object.keys(this.routes);
  }

  override execute(name: string, body: unknown): void {
    (this.routes as Record<string, (body: unknown) => void>)[name](body);
  }

  /** Makes the route that opens a screen, with the notification's body as the screen's data. */
  protected opens(skin: SkinEnum, popType: PopEnum, soundId?: SoundIds): (body: unknown) => void {
    return body => this.popView(skin, body, popType, soundId);
  }

  /**
   * As `opens`, for the pop-up that offers the next fight. While that fight is requested or shown, the screen behind still
   * shows the stage that it may have won: the player would fight there again, or unseen for the one after it. An open
   * pop-up closes after the fight: it may have been fought from a second screen of the mode, opened above.
   */
  protected offersFight(
    skin: SkinEnum,
    request: ProtoDef | readonly ProtoDef[],
    popType = PopEnum.Tips,
  ): (body: unknown) => void {
    const requests = [request].flat();
    const closeAfterFight = (view: AView | null): void => {
      if (view) for (const id of requests) RequestGuard.whenDone(id, view, () => view.close());
    };
    return body => {
      if (RequestGuard.isWaiting(...requests) || ports.battle.isInBattle) return;
      ViewMgr.popView(this.getView(skin, body, popType), new Handler(this, closeAfterFight));
    };
  }

  protected popView(skin: SkinEnum, data: unknown, popType: PopEnum, soundId?: SoundIds): void {
    ViewMgr.popView(this.getView(skin, data, popType, soundId));
  }

  getView<Data>(key: string, data?: Data, popType = PopEnum.Comm, soundId = SoundIds.Sound_1003): ViewInfo<Data> {
    return new ViewInfo(PathMgr.getAppSkin(key), data, popType, soundId);
  }

  /** The record of a window with tabs. An `index` above 0 in the data overrides `tabIndex`. */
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
