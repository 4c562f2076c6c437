import { PageHost } from '#app/components/base/PageHost';
import type { GuildTabInfo } from '#app/components/base/TabInfo';
import type { GuildTabRecord } from '#app/controllers/guildRoutes';
import { GuildData } from '#app/data/GuildData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { FuncUtils } from '#app/utils/FuncUtils';
import type { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import type { Node } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { GuildTab } from './GuildTab';

export interface GuildTabPanel extends Nodes<'guild/tab/GuildTabPanel'> {}

const STRIP_TOP = { titled: 68, plain: 45 };

/** The frame of every guild window with several pages. Like a `GuildView`, it closes when the player leaves the guild. */
export class GuildTabPanel extends PageHost {
  /** The last tab of each `cacheIndexType`. It outlives the panel. */
  private static readonly cacheIndexDic = new Map<number, number>();

  override $viewName = 'GuildTabPanel';
  private tabs: GuildTabInfo[] = [];
  private buttons: GuildTab[] = [];
  protected override selectedIndex = -1;

  static getCacheIndex(key: number): number {
    return GuildTabPanel.cacheIndexDic.get(key) ?? 0;
  }
  static setCacheIndex(key: number, index: number): void {
    GuildTabPanel.cacheIndexDic.set(key, index);
  }

  /** For the guide: the page that is shown. */
  get guildListNode(): AView | null {
    return this.view;
  }

  private get record(): GuildTabRecord {
    return this.viewInfo as GuildTabRecord;
  }

  protected override get pageBox(): Node {
    return this.box_content;
  }
  protected override tabAt(index: number): GuildTabInfo | undefined {
    return this.tabs[index];
  }

  protected override onCreate(): void {
    GuildData.addPanel(this.hashCode, this);
    const { title = '', gameRuleType, tab = [] } = this.record;
    this.popUp.title = title;
    this.btn_help.visible = Boolean(gameRuleType);
    this.btn_help.on('click', this, this.onHelpClick);
    this.scroll_tabs.top = title ? STRIP_TOP.titled : STRIP_TOP.plain;
    this.box_content.top = this.scroll_tabs.top + this.scroll_tabs.height;
    this.tabs = tab;
    this.initTab();
  }

  private onHelpClick(): void {
    R.notifyView(EEvent.RulesView, this.record.gameRuleType!);
  }

  private initTab(): void {
    let x = 0;
    this.buttons = this.tabs.map((tab, index) => {
      const button = this.box_tabs.addChild(new GuildTab());
      button.name = `guildTab_${index}`;
      button.setTab(tab, index, this.tabs.length);
      button.on('click', this, () => this.setTabSelectedIndex(index));
      button.x = x;
      x += button.width;
      return button;
    });
    this.box_tabs.width = x;
    this.box_tabs.x = Math.max(0, (this.scroll_tabs.width - x) / 2);
  }

  /** Also runs when a panel of the same name is requested while this one is open. */
  override onShow(): void {
    this.setTabIndex();
  }

  /** Selects the tab that the panel had last, or else the wanted one. */
  private setTabIndex(): void {
    const { cacheIndexType, tabIndex = 0 } = this.record;
    const wanted = cacheIndexType ? GuildTabPanel.getCacheIndex(cacheIndexType) : tabIndex;
    this.setTabSelectedIndex(this.tabs[wanted] ? wanted : 0);
  }

  /** A tab whose function is locked shows the reason, and the selection stays. */
  setTabSelectedIndex(index: number): void {
    const tab = this.tabs[index];
    if (!tab || tab.isLock || (tab.funcType && !FuncUtils.FuncOpen(tab.funcType, true))) return;
    this.selectedIndex = index;
    for (const [i, button] of this.buttons.entries()) button.selected = i === index;
    this.openPage(tab);
  }

  protected override onChosen({ gameRule }: GuildTabInfo): void {
    if (gameRule) this.popUp.ruleType = gameRule;
    else this.popUp.setWhShow(false);
    const { cacheIndexType } = this.record;
    if (cacheIndexType) GuildTabPanel.setCacheIndex(cacheIndexType, this.selectedIndex);
  }

  protected override onViewResize(page: AView): void {
    page.centerX = page.centerY = 0;
  }

  override getObservers(): NotificationName[] {
    return [EEvent.ReceiveBattleBoxInfo];
  }

  override handleMessage(): void {
    for (const { redKey } of this.tabs) if (redKey) RedPointMgr.updateRedPoint(redKey);
  }

  protected override onDestroy(): void {
    GuildData.removePanel(this.hashCode);
    super.onDestroy();
  }
}
