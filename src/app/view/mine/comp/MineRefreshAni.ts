import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import { easing, pictures, tweens } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface MineRefreshAni extends Nodes<'mine/comp/MineRefreshAni'> {}

const CLOSE_MS = 600;
const LIFT_MS = 500;
/** From the middle of the map to that of a closed bank. */
const CLOSED_X = 130;
const CLOUDS = [1, 2].map(n => PathMgr.getAImages(`mine/mine_flog${n}.png`));

/** Two banks of fog that close over the map. */
export class MineRefreshAni extends AComponent {
  private loadedCount = 0;

  private get banks() {
    return [this.img_left, this.img_right];
  }

  protected override onCreate(): void {
    this.visible = false;
    for (const [i, address] of CLOUDS.entries())
      pictures.load(address, this, picture => {
        if (!picture) return;
        this.banks[i].src = address;
        this.loadedCount++;
      });
  }

  /** Starts again while it plays. Without its pictures it calls back at once. */
  play(onClosed: () => void): void {
    if (this.loadedCount < CLOUDS.length) {
      onClosed();
      return;
    }
    tweens.clearAll(this);
    Object.assign(this, { visible: true, alpha: 0 });
    for (const [i, bank] of this.banks.entries()) {
      tweens.clearAll(bank);
      const side = i ? 1 : -1;
      bank.centerX = side * this.width;
      tweens.to(bank, { centerX: side * CLOSED_X }, CLOSE_MS, { ease: easing.quad.out });
    }
    const done = (): void => {
      onClosed();
      tweens.to(this as MineRefreshAni, { alpha: 0 }, LIFT_MS);
    };
    tweens.to(this as MineRefreshAni, { alpha: 1 }, CLOSE_MS, { done });
  }
}
