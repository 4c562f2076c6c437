import { ShareData } from '#app/data/ShareData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AView } from '#core/base/AView';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { timers } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { ShareBeinvateReward } from './ShareBeinvateReward';
import { ShareInvateListView } from './ShareInvateListView';
import { ShareInvateRewardView } from './ShareInvateRewardView';
import type { SharePage } from './SharePage';
import { ShareTab } from './ShareTab';

export interface ShareMainView extends Nodes<'share/verson2/ShareMainView'> {}

const TEXT_INVITED_COUNT = 1210002;
const TAB_STEP = 191;
/** The window has sprung to its place by then. */
const SETTLE_MS = 500;

const TABS = [
  { func: EFuncType.InvateShareRew, text: 1210003, header: 1210048, showsCount: true, Page: ShareInvateRewardView },
  { func: EFuncType.BeInvateShareRew, text: 1210005, header: 1210020, showsCount: false, Page: ShareBeinvateReward },
  { func: EFuncType.InvateShareList, text: 1210004, header: 1210048, showsCount: true, Page: ShareInvateListView },
];

/** The invitation window. Its data is the function id of the first tab to show, or 0. */
export class ShareMainView extends AView<number> {
  override $viewName = 'ShareMainView';

  private selected = TABS[0];
  private readonly tabs = new Map<EFuncType, ShareTab>();
  private readonly pages = new Map<EFuncType, SharePage>();

  protected override onCreate(): void {
    this.btn_rules.on('click', this, () => R.notifyView(EEvent.RulesView, GameRuleType.Share));
    const shown = TABS.filter(({ func }) => FuncUtils.FuncBtnShow(func));
    for (const [i, entry] of shown.entries()) {
      const tab = this.box_tabs.addChildAt(new ShareTab(), 0);
      tab.show(entry.func, L.getLan(entry.text));
      tab.x = i * TAB_STEP;
      tab.on('click', this, () => this.select(entry));
      this.tabs.set(entry.func, tab);
    }
    this.select(shown.find(({ func }) => func === this.viewInfo?.data) ?? shown[0] ?? TABS[0]);
  }

  override onRefresh(): void {
    this.select(this.selected);
  }

  protected override doDestroy(): void {
    ShareData.hideHtmlBtn();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.AddNewView, EEvent.Share_Update];
  }

  override handleMessage(name: string): void {
    if (name === EEvent.AddNewView) ShareData.hideHtmlBtn();
    else this.showHeader();
  }

  private select(entry: (typeof TABS)[number]): void {
    const { func, Page } = entry;
    this.selected = entry;
    if (!this.pages.has(func)) this.pages.set(func, this.box_pages.addChild(new Page()));
    for (const [each, tab] of this.tabs) tab.img_selected.visible = each === func;
    for (const [each, page] of this.pages) page.visible = each === func;
    this.pages.get(func)!.show();
    this.showHeader();
    ShareData.hideHtmlBtn();
    timers.once(SETTLE_MS, this, this.placePageButton);
  }

  private placePageButton(): void {
    if (ViewMgr.view === this) this.pages.get(this.selected.func)!.copyBox?.showPageButton();
  }

  private showHeader(): void {
    const { header, showsCount } = this.selected;
    const isShown = showsCount && ShareData.getShareData() !== null;
    this.lbl_header.text = L.getLan(header);
    this.lbl_count.text = isShown ? L.getLanFM(TEXT_INVITED_COUNT, ShareData.getInvateCount()) : '';
  }
}
