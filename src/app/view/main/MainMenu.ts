import { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { MainBtnType } from '#enums/MainEnums';
import type { Nodes } from '../../../generated/nodes';
import { MainBtnComp } from './MainBtnComp';
import { isPage, makePage } from './pages';

export interface MainMenu extends Nodes<'a__main/MainMenu'> {}

/** What `MeunSelect` carries: a page, and the function of the tab to show on it. */
interface Selection {
  btnType: number;
  funType?: number;
}

/** The frame in which the game is played: five pages, and what leads from the city to everything else. */
export class MainMenu extends AView {
  override $viewName = 'MainMenu';
  private readonly m_pViewDict: Record<string, AView> = {};
  private m_pCurView: AView | null = null;
  private m_pMainIndex?: MainBtnType;

  /** The page that is shown. */
  get view(): AView | null {
    return this.m_pCurView;
  }
  /** The pages that were opened so far, by their type. */
  get viewMap(): Readonly<Record<string, AView>> {
    return this.m_pViewDict;
  }
  getView(type: MainBtnType): AView | null {
    return this.m_pViewDict[type] ?? null;
  }

  private readonly ears: Record<string, (body: never) => void> = {
    [EEvent.MeunSelect]: (selection: Selection) => this.doSelectView(selection),
    [EEvent.MenuVisible]: (on: boolean) => this.show(on),
    [EEvent.MenuTopVisible]: () => this.showTopBar(),
  };

  override getObservers(): string[] {
    return Object.keys(this.ears);
  }

  override handleMessage(name: string, body: unknown): void {
    this.ears[name](body as never);
  }

  private show(on: boolean): void {
    this.visible = this.active = on;
  }

  override doOpen(): void {
    R.app.menuLayer.addChildAt(this, 1);
    R.app.menu = this;
    this.doSelectView({ btnType: MainBtnType.City });
  }

  protected override onCreate(): void {
    this.m_pMainCity.setInfo('a__mainMenu/main_city.png', MainBtnType.City);
    this.m_pHero.setInfo('a__mainMenu/main_hero.png', MainBtnType.Hero);
    this.m_pBattle.setInfo('a__mainMenu/main_battle.png', MainBtnType.Battle);
    this.m_pBag.setInfo('a__mainMenu/main_bag.png', MainBtnType.Bag);
    this.m_pFaction.setInfo('a__mainMenu/main_faction.png', MainBtnType.Faction);
    this.onResize();
    this.styleButtons();
  }

  override onResize(): void {
    const { width, height } = R.app.stage;
    this.resize(width, height);
  }

  protected override doDestroy(): void {
    // The page that is shown goes with the menu's own children.
    for (const page of Object.values(this.m_pViewDict)) page.destroy();
  }

  // --- Pages -------------------------------------------------------------------------------

  doSelectView({ btnType, funType = 0 }: Selection): void {
    if (!isPage(btnType)) {
      sayError('不存在的索引', btnType);
      return;
    }
    if (btnType === this.m_pMainIndex) return;
    this.m_pMainIndex = btnType;
    this.styleButtons();
    for (const page of [...this.m_pViewBox.children]) {
      page.visible = false;
      page.removeSelf();
    }
    this.m_pViewDict[btnType] ??= makePage(btnType, funType);
    const page = this.m_pViewDict[btnType];
    this.m_pViewBox.addChild(page);
    page.visible = true;
    this.showTopBar();
    this.m_pCurView = page;
    ports.chat.checkChatIcon(ViewMgr.view);
  }

  private styleButtons(): void {
    for (const [i, button] of this.box_bottom.children.entries()) {
      if (button instanceof MainBtnComp) button.setSelected(i === this.m_pMainIndex, i + 1);
    }
  }

  private showTopBar(): void {
    const { m_pMainIndex } = this;
    R.notifyView(EEvent.MainTopUpVisible, m_pMainIndex === MainBtnType.City || m_pMainIndex === MainBtnType.Battle);
  }
}
