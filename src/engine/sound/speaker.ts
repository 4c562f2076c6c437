import { Events } from '../base/Events';

/** Sooner, the clock of a context that has just been resumed may not have moved yet. */
const STUCK_AFTER_MS = 1000;

/**
 * The audio output. Browsers keep it suspended until the first user gesture. Event: `open`, once sound can be heard, and
 * again when a new context has taken the place of a broken one.
 */
class Speaker extends Events {
  context: AudioContext | null = null;
  isOpen = false;
  #resting = false;

  /** Another host may have its own. Without one the game is silent. */
  make = (): AudioContext | null => (typeof AudioContext === 'function' ? new AudioContext() : null);

  /**
   * Tries to resume the audio context; only certain to succeed inside a user gesture. Elsewhere an interruption, such as a
   * call, is left to end by itself: resumed too early, an iPhone's context stands still for ever.
   */
  open(isGesture = true): void {
    if (!this.context) this.#create();
    const state = this.context?.state;
    if (!this.#resting && (state === 'suspended' || (isGesture && state === 'interrupted')))
      void this.context!.resume();
    this.#changed();
  }

  /** While the page is hidden all sound is paused. */
  get resting(): boolean {
    return this.#resting;
  }
  set resting(resting: boolean) {
    this.#resting = resting;
    if (resting) void this.context?.suspend();
    else if (this.isOpen) this.open(false);
  }

  #create(): void {
    const context = this.make();
    this.context = context;
    let wasInterrupted = false;
    context?.addEventListener('statechange', () => {
      const { state, currentTime } = context;
      wasInterrupted ||= state === 'interrupted';
      if (wasInterrupted && state === 'running')
        setTimeout(() => context.currentTime === currentTime && this.#replace(context), STUCK_AFTER_MS);
      this.#changed();
    });
  }

  /** Replaces a context that says that it runs, and stands still. */
  #replace(stuck: AudioContext): void {
    if (this.context !== stuck || stuck.state !== 'running') return;
    void stuck.close();
    this.#create();
    this.open(false);
    this.emit('open');
  }

  #changed(): void {
    if (this.isOpen || this.context?.state !== 'running') return;
    this.isOpen = true;
    this.emit('open');
  }
}

export const speaker = new Speaker();
