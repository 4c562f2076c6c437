import { RewardShowData } from '#app/data/RewardShowData';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewMgr } from '#core/view/ViewMgr';
import { Image, timers, tweens } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface FuncNoticeView extends Nodes<'tips/FuncNoticeView'> {}

/** A newly opened function: the text ids of its name and description, and its icon. */
interface FunctionNews {
  name: number;
  funIcon: string;
  showHerald: number;
  funcDes: number;
}

const STAY_MS = 3000;
const FLIGHT_MS = 1500;
/** Where the buttons of functions gather, from the left and from the bottom. */
const HOME = { x: 60, bottom: 50 };

/** Announces a newly opened function; then its icon flies to the menu. */
export class FuncNoticeView extends AView<FunctionNews> {
  override $viewName = 'FuncNoticeView';
  override readonly purpose = 'dialog';

  protected override onCreate(): void {
    const { name, funIcon, funcDes } = this.data;
    this.ani1.play();
    this.funcImg.src = PathMgr.getFuncIcon(funIcon, true);
    this.funcName.text = L.getLan(name);
    this.funcDes.text = L.getLan(funcDes);
    ViewMgr.setCallback(this.flyAway, this);
    this.bgImg.on('click', this, this.flyAway);
    timers.once(STAY_MS, this, this.flyAway);
  }

  private flyAway(): void {
    const { funcImg } = this;
    const { width, height } = funcImg;
    const { x, y } = funcImg.toStage(width / 2, height / 2);
    const sign = R.app.topLayer.addChild(new Image(funcImg.src)).resize(width, height).moveTo(x, y);
    ATools.setAnchorCenter(sign);
    sign.mouseEnabled = false;
    const home = { x: HOME.x, y: R.app.stage.height - HOME.bottom, scaleX: 0.5, scaleY: 0.5 };
    tweens.to(sign, home, FLIGHT_MS, { done: () => sign.destroy() });
    this.close();
  }

  override toDestroy(): void {
    RewardShowData.newFunData = null;
  }
}
