import type { AComponent } from '#core/component/AComponent';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { timers } from '#engine';
import { ProtoDef } from '#enums/ProtoDef';

/** A request that nobody answers is given up after this time. */
const REPLY_TIMEOUT_MS = 10_000;

/**
 * Lets a button rest once its request has gone out: a second tap would pay again. The answer wakes it, or a
 * refusal, or the end of the player's patience.
 */
export function restUntilAnswer(button: AComponent, answer: ProtoDef): void {
  button.mouseEnabled = false;
  button.gray = true;
  for (const id of [answer, ProtoDef.onErrorResq]) ServiceBuilder.registerProxy(id, wake, button);
  timers.once(REPLY_TIMEOUT_MS, button, wake);
}

function wake(this: AComponent): void {
  timers.clear(this, wake);
  ServiceBuilder.removeProxy(this);
  this.mouseEnabled = true;
  this.gray = false;
}
