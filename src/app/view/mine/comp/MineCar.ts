import { MineModel } from '#app/model/MineModel';
import { AComponent } from '#core/component/AComponent';
import { ATweenAction } from '#core/utils/ATweenAction';
import type { Nodes } from '#generated/nodes';
import { MineCarScript } from '../script/MineCarScript';

export interface MineCar extends Nodes<'mine/comp/MineCar'> {}

const ROCK = { degrees: 5, ms: 200 };
const BOUNCE = { height: 30, ms: 300 };

/** The ore cart of a mine. A tap collects. */
export class MineCar extends AComponent {
  mineId = -1;
  private shake?: ATweenAction;
  private bounce?: ATweenAction;

  get playing(): boolean {
    return this.shake !== undefined;
  }

  protected override onCreate(): void {
    this.addScript(MineCarScript);
    this.on('click', this, () => MineModel.sendGetMineRewardsReq(this.mineId));
  }

  setMineId(mineId: number): void {
    this.mineId = mineId;
    this.removeShake();
    this.removeArrowTween();
  }

  /** Without a picture the cart is empty. */
  setState(picture: string, offset: number): void {
    const { img_load } = this;
    if (img_load.src === picture && img_load.y === offset) return;
    img_load.src = picture;
    img_load.y = offset;
  }

  playShake(): void {
    const { degrees, ms } = ROCK;
    this.shake = ATweenAction.get(this.box_cart).set().rotateTo(0).next(ms).rotateTo(degrees);
    this.shake.set().rotateTo(0).next(ms).rotateTo(-degrees).play(0);
  }

  removeShake(): void {
    this.shake?.clear();
    this.shake = undefined;
    this.box_cart.rotation = 0;
  }

  /** Points at the cart that the player can empty. */
  playArrowTween(): void {
    this.img_arrow.visible = true;
    this.bounce = ATweenAction.get(this.img_arrow).next(BOUNCE.ms).orderToY(-BOUNCE.height);
    this.bounce.next(BOUNCE.ms).orderToY(0).play(0);
  }

  removeArrowTween(): void {
    this.bounce?.clear();
    Object.assign(this.img_arrow, { visible: false, y: 0 });
  }

  override toDestroy(): void {
    this.removeShake();
    this.removeArrowTween();
  }
}
