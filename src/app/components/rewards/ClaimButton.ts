import { AComponent } from '#core/component/AComponent';
import { ButtonState } from '#enums/ComEnums';
import type { Nodes } from '#generated/nodes';

export interface ClaimButton extends Nodes<'components/ClaimButton'> {}

declare module '#engine/base/Events' {
  interface EventArguments {
    claim: [];
    unreached: [];
  }
}

export type ClaimState = 'unreached' | 'ready' | 'claimed';

export const claimState = (isReached: boolean, isClaimed: boolean): ClaimState =>
  isClaimed ? 'claimed' : isReached ? 'ready' : 'unreached';

/**
 * The button beside a reward: grey until the goal is reached, yellow with a red point, then a stamp.
 *
 * Events: `claim` for a tap while ready; `unreached` for a tap before that.
 */
export class ClaimButton extends AComponent {
  /** Replaces the grey "未达成" by a blue button with this caption, such as "前往". Set it before `state`. */
  goText = '';
  private current: ClaimState = 'unreached';

  protected override onCreate(): void {
    this.button.on('click', this, this.onTap);
  }

  get state(): ClaimState {
    return this.current;
  }
  set state(state: ClaimState) {
    this.current = state;
    const { button, img_claimed } = this;
    const isReady = state === 'ready';
    const unreachedColour = this.goText ? ButtonState.BlueSmall : ButtonState.GraySmall;
    img_claimed.visible = state === 'claimed';
    button.visible = state !== 'claimed';
    button.text = isReady ? '领取' : this.goText || '未达成';
    button.currentState = isReady ? ButtonState.YellowSmall : unreachedColour;
    button.img_redpoint.visible = isReady;
  }

  private onTap(): void {
    this.emit(this.current === 'ready' ? 'claim' : 'unreached');
  }
}
