import { AComponent } from '#core/component/AComponent';
import { subjects } from '#engine';
import { ButtonState } from '#enums/ComEnums';
import type { Nodes } from '#generated/nodes';
import type { ComButton } from '../extend/ComButton';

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

/** Lets a button claim a reward and, while it is unreached, lead to the goal. Without a `goText` it leads nowhere. */
export function showClaim(button: ComButton, state: ClaimState, goText = '前往'): void {
  const leadsAway = state === 'unreached' && goText !== '';
  const waitingColour = leadsAway ? ButtonState.BlueSmall : ButtonState.GraySmall;
  button.visible = state !== 'claimed';
  button.text = state === 'ready' ? '领取' : goText || '未达成';
  button.currentState = state === 'ready' ? ButtonState.YellowSmall : waitingColour;
  // Whoever taps through all rewards wants to stay when the last one is claimed.
  subjects.set(button, leadsAway, leadsAway ? 'decision' : 'reward');
}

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
    this.img_claimed.visible = state === 'claimed';
    this.button.img_redpoint.visible = state === 'ready';
    showClaim(this.button, state, this.goText);
  }

  private onTap(): void {
    this.emit(this.current === 'ready' ? 'claim' : 'unreached');
  }
}
