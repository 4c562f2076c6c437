import { MsgTips } from '#app/components/pop/MsgTips';
import { ShopCtrl } from '#app/controllers/ShopCtrl';
import { exceedsCap } from '#app/data/drawPrices';
import { FountainModel } from '#app/model/FountainModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C } from '#core/config/C';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FountainSetting, PoolType } from '#enums/fountain';
import type { Nodes } from '#generated/nodes';
import { FountainPage } from './FountainPage';

export interface CommonFountain extends Nodes<'fountain/CommonFountainView'> {}

const TEXT_CAP_REACHED = 1130027;

/** The common pool alone has a treasure box, the luck shop and a daily cap. */
export class CommonFountain extends FountainPage {
  protected readonly setup = {
    type: PoolType.Common,
    func: EFuncType.CommonFountain,
    buysFrom: EFuncType.CommonFountain,
    oddsType: GameRuleType.ComFoutain,
    rulesType: GameRuleType.ComFountainRule,
    again: FountainModel.ComFountainTurn,
  };

  protected override onCreate(): void {
    super.onCreate();
    this.img_box.visible = this.box_pro.visible = FuncUtils.FuncBtnShow(EFuncType.FounBoxRew);
    this.img_box.on('click', this, this.onBoxClick);
    this.lbl_name.text = L.getLan(C.FunctionOpenCfg[EFuncType.LuckShop]?.name ?? 0);
    this.luckShop.on('click', this, () => ShopCtrl.OpenShop(EFuncType.LuckShop));
  }

  private get neededProgress(): number {
    return setting(FountainSetting.BoxProgress);
  }

  private get isBoxFull(): boolean {
    return (this.pool?.boxSch ?? 0) >= this.neededProgress;
  }

  protected override showState(): void {
    super.showState();
    this.box_pro.max = this.neededProgress;
    this.box_pro.value = this.pool?.boxSch ?? 0;
    if (this.pool) this.box_pro.setText();
  }

  protected override mayDraw(count: number): boolean {
    if (!super.mayDraw(count)) return false;
    const isOverCap = exceedsCap(this.pool?.luckDrawNum ?? 0, count);
    if (isOverCap) MsgTips.tipsError2Tag(TEXT_CAP_REACHED);
    return !isOverCap;
  }

  private onBoxClick(): void {
    if (!FuncUtils.FuncOpen(EFuncType.FounBoxRew, true)) return;
    if (this.isBoxFull) FountainModel.getBoxReward();
    else R.notifyView(EEvent.Fountain_FountainBoxPreview);
  }
}
