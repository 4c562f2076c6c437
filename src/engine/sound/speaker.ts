import { Events } from '../base/Events';

/**
 * The audio output. Browsers keep it suspended until the first user gesture. Event: `open`, once sound can be heard.
 */
class Speaker extends Events {
  context: AudioContext | null = null;
  isOpen = false;
  #resting = false;

  /** Another host may have its own. Without one the game is silent. */
  make = (): AudioContext | null => (typeof AudioContext === 'function' ? new AudioContext() : null);

  /** Tries to resume the audio context; only certain to succeed inside a user gesture. */
  open(): void {
    if (!this.context) {
      this.context = this.make();
      this.context?.addEventListener('statechange', () => this.#changed());
    }
    if (this.context && !this.#resting && this.context.state !== 'running') void this.context.resume();
    this.#changed();
  }

  /** While the page is hidden all sound is paused. */
  get resting(): boolean {
    return this.#resting;
  }
  set resting(resting: boolean) {
    this.#resting = resting;
    if (resting) void this.context?.suspend();
    else if (this.isOpen) this.open();
  }

  #changed(): void {
    if (this.isOpen || this.context?.state !== 'running') return;
    this.isOpen = true;
    this.emit('open');
  }
}

export const speaker = new Speaker();
