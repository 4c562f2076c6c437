import { ActivityData } from '#app/data/ActivityData';
import { ItemModel } from '#app/model/ItemModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { GameConst } from '#client/GameConst';
import { sayError } from '#core/common/log';
import { ASprite } from '#core/component/ASprite';
import { C } from '#core/config/C';
import { GameRulesConfig } from '#core/config/GameRulesConfig';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { ScaleClick } from '#core/script/ScaleClick';
import { PathMgr } from '#core/utils/PathMgr';
import { Image } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { type CoinEntry, coinOf } from './coins';
import { type Coin, MainCoinItem } from './MainCoinItem';
import { MainCoinItem2 } from './MainCoinItem2';

const USUAL: readonly CoinEntry[] = [
  { attr: RoleAttrEnum.Gold, id: 0 },
  { attr: RoleAttrEnum.Diamond, id: 0 },
];
const RULE_SIZE = 46;

/** The currency bar of a screen. */
export class MainCoinList extends ASprite {
  /** Between two cells. */
  spac = 10;
  private iSpacX = 0;
  private m_iFunType = 0;
  private m_iRuleType: string | number = 0;
  private readonly m_pCoinList: MainCoinItem[] = [];
  private img_rule: Image | null = null;

  constructor() {
    super();
    for (const name of [EEvent.onPropertyUpdate, ItemModel.ItemChange, EEvent.LevelUp, EEvent.PayUpdateShow]) {
      this.addObserver(name);
    }
  }

  override handleMessage(name: string): void {
    if (name === EEvent.PayUpdateShow) this.onPayments();
    else for (const cell of this.m_pCoinList) cell.doRefresh();
  }

  get coins(): readonly MainCoinItem[] {
    return this.m_pCoinList.filter(cell => cell.visible);
  }

  // --- What it shows -----------------------------------------------------------------------

  /** The currencies of a function. */
  setCoinFun(func: number): void {
    this.show(func, C.FunctionOpenCfg[func]?.resBar ?? undefined);
  }

  /** Those of an activity; where it has none of its own, those of its kind. */
  setCoinAct(activityId: number, func: number): void {
    const activity = activityId > 0 ? ActivityData.getBusActCfg(activityId) : null;
    if (activity?.resBar.length) this.show(activity.type, activity.resBar);
    else this.setCoinFun(activity?.type ?? func);
  }

  private show(func: number, entries?: readonly CoinEntry[]): void {
    this.m_iFunType = func;
    if (!entries) sayError('找不到对应功能的顶部资源配置', func);
    const coins = (entries ?? USUAL).map(entry => coinOf(entry, func));
    this.layOut(entries ? coins : coins.map(coin => ({ ...coin, showAdd: true })));
  }

  private layOut(coins: readonly Coin[]): void {
    for (const child of this.children) child.visible = false;
    let x = 0;
    for (const [i, coin] of coins.entries()) {
      this.m_pCoinList[i] ??= this.addChild(this.makeCell());
      const cell = this.m_pCoinList[i];
      cell.visible = true;
      cell.setCoin(coin);
      cell.x = x;
      x += cell.width + this.spac;
    }
    this.iSpacX = this.width = x;
    this.fit(x);
  }

  /** Many currencies become smaller: the upper right corner is for a screen's own button. Place the bar first. */
  private fit(width: number): void {
    this.setScale(Math.min(1, (R.app.stage.width - 66 - this.x) / width));
  }

  private makeCell(): MainCoinItem {
    const isNarrow = this.m_iFunType === EFuncType.MainCity && !GameConst.isClient(GameConst.ClientEnum.Wx);
    return isNarrow ? new MainCoinItem2() : new MainCoinItem();
  }

  private onPayments(): void {
    const cell = this.m_pCoinList.find(({ coinInfo }) => coinInfo?.attr === RoleAttrEnum.Diamond);
    if (!cell) return;
    cell.coinInfo!.showAdd = FuncUtils.FuncOpen(EFuncType.Charge) && GameConst.isPay();
    cell.doRefresh();
  }

  // --- Rules -------------------------------------------------------------------------------

  /** Shows the rules button. Shops have it only if they have rules. */
  showRules(type: string | number): void {
    this.m_iRuleType = type;
    this.img_rule ??= this.makeRuleButton();
    const button = this.img_rule;
    button.x = this.iSpacX;
    const shop = Number(type);
    button.visible = !GameRulesConfig.checkShopRules(shop) || GameRulesConfig.getShopRules(shop) !== null;
    if (button.visible) this.fit(this.iSpacX + RULE_SIZE + this.spac);
  }

  private makeRuleButton(): Image {
    const button = this.addChild(new Image(PathMgr.getComUiPath('com_wh')));
    button.resize(RULE_SIZE, RULE_SIZE + 2);
    button.addScript(ScaleClick);
    return button.on('click', this, () => R.notifyView(EEvent.RulesView, Number(this.m_iRuleType)));
  }
}

ports.coins = () => new MainCoinList();
