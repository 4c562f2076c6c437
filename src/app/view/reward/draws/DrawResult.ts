import { whenGoodsChange } from '#app/components/base/whenGoodsChange';
import { ItemData } from '#app/data/ItemData';
import type { Award } from '#app/data/reward/record';
import { PopUpMgr } from '#app/manager/PopUpMgr';
import { ScreenShow, ShowPhase } from '#app/manager/ScreenShow';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { SRotation } from '#core/script/SRotation';
import { ViewMgr } from '#core/view/ViewMgr';
import type { Node } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { PoolType } from '#enums/fountain';
import type { RewardType } from '#enums/RewardType';
import { SummonHeroTimes } from '#enums/summon';
import type { Nodes } from '#generated/nodes';
import { type DrawScript, scriptFor } from './scripts';

export interface DrawResultData {
  rewData: Award[];
  rewardType: RewardType;
  params?: { type: PoolType };
}

/** Both result windows have the nodes of `drawResult` in the screens' kit. */
export interface DrawResult extends Nodes<'reward/SummonReward'> {}

const TEXT_BONUS = 1030008;
const SINGLE_REWARD_SCALE = 1.6;

/** Base of the windows that reveal a draw. Its buttons show, and a tap outside closes it, once the reveal is over. */
export abstract class DrawResult extends AView<DrawResultData> {
  override purpose: 'dialog' | 'result' = 'dialog';
  protected script!: DrawScript;

  /** Reveals at least one award, and posts `RewViewBtnShow` at the end. */
  protected abstract reveal(awards: Award[]): void;

  /** For the guide. */
  get sureBtn(): Node {
    return this.btn_sure;
  }

  protected override onCreate(): void {
    const { rewData, rewardType, params } = this.data;
    this.script = scriptFor(rewardType, params?.type);
    this.ani1.play();
    this.img_light.addScript(SRotation);
    this.btn_sure.on('click', this, this.onSure);
    this.btn_callOne.on('click', this, () => this.onAgain(SummonHeroTimes.ONCE));
    this.btn_callTen.on('click', this, () => this.onAgain(SummonHeroTimes.TEN));

    const bonus = this.script.getExtraRew();
    const isBonus = ({ item }: Award) => item.attr === bonus?.attr && item.id === bonus.id;
    const awards = rewData.filter(award => !isBonus(award));
    const amount = rewData.filter(isBonus).reduce((sum, { item }) => sum + item.num, 0);
    const tip =
      bonus && amount > 0
        ? L.getLanFM(TEXT_BONUS, ItemData.getItemNameByJson(bonus), amount)
        : this.script.showExTips(awards.length);
    this.lbl_tips.text = tip;
    this.lbl_tips.visible = tip !== '';

    if (awards.length === 1) this.m_pRewBox.setScale(SINGLE_REWARD_SCALE);
    this.setBtnShow(!awards.length);
    if (awards.length) this.reveal(awards);
  }

  protected override reactions(): Reactions {
    const showPrices = () => this.closesBeside && this.showPrices();
    return {
      [EEvent.RewViewBtnShow]: shown => this.setBtnShow(shown),
      [EEvent.MatrixGetInfo]: showPrices,
      // What pays for the next draw may come meanwhile.
      ...whenGoodsChange(showPrices),
    };
  }

  protected override doDestroy(): void {
    ScreenShow.end('draw');
    R.app.setLayerInput(true);
  }

  /** Not before the buttons show: prices are new to the player from then on. */
  private showPrices(): void {
    this.script.showButtons(this.btn_callOne, this.btn_callTen);
  }

  protected setBtnShow(shown: boolean): void {
    ScreenShow.enter('draw', shown ? ShowPhase.Revealed : ShowPhase.Revealing);
    for (const button of [this.btn_sure, this.btn_callOne, this.btn_callTen]) {
      button.visible = shown;
      if (shown) button.playInTw();
    }
    this.closesBeside = shown;
    this.purpose = shown ? 'result' : 'dialog';
    ViewMgr.updateTapSubject();
    if (!shown) return;
    this.showPrices();
    R.app.setLayerInput(true);
  }

  protected onSure(): void {
    this.close();
  }

  /** Closing gives input back, so it must come before the new draw takes it. No pop-up may open in between. */
  protected onAgain(count: number): void {
    const { script } = this;
    ScreenShow.enter('nextDraw', ShowPhase.Preparing);
    this.close();
    script.onBtn(count);
    ScreenShow.end('nextDraw');
    PopUpMgr.run();
  }
}
