import { clock } from '../time';
import { Channel, type Ended, notifyEnd } from './Channel';
import { speaker } from './speaker';
import { type Tone, tones } from './tones';

/** An effect that takes longer than this to load is skipped. */
const TOO_LATE_MS = 2000;

const channels = new Set<Channel>();
let music: Channel | null = null;

function play(address: string, isMusic: boolean, ended: Ended): Channel | null {
  speaker.open(false);
  // Effects started while the page is hidden, or during a call, would all play at once afterwards.
  if (!speaker.isOpen || (speaker.context!.state !== 'running' && !isMusic)) {
    notifyEnd(ended);
    return null;
  }
  const channel = new Channel(address, isMusic, ended);
  for (const old of channels) if (old.isOver) channels.delete(old);
  channels.add(channel);
  const asked = clock.now;
  const begin = (tone: Tone | null) => {
    if (tone && (isMusic || clock.now - asked < TOO_LATE_MS)) channel.start(tone);
    else channel.stop();
  };
  // What the player waits for comes before music.
  tones.load(address, channel, begin, !isMusic);
  return channel;
}

/**
 * One music at a time, which loops, and any number of effects. Playing answers with a channel, or with null
 * while the browser refuses sound; `ended` runs once whatever happens, never inside the call.
 */
export const sound = {
  playMusic(address: string, ended: Ended = null): Channel | null {
    // The same piece goes on, and does not begin anew.
    if (music?.address === address && !music.isOver && !ended) return music;
    music?.stop();
    music = play(address, true, ended);
    return music;
  },

  play: (address: string, ended: Ended = null): Channel | null => play(address, false, ended),

  /** Every sound of that file. */
  stop(address: string): void {
    for (const channel of channels) if (channel.address === address) channel.stop();
  },
  stopEffects(): void {
    for (const channel of channels) if (!channel.isMusic) channel.stop();
  },

  /** Runs once sound can be heard; where it already can, at once. */
  whenOpen(owner: object, method: () => void): void {
    if (speaker.isOpen) method.call(owner);
    else speaker.once('open', owner, method);
  },
};

speaker.on('open', sound, () => {
  sound.stopEffects();
  music?.play();
});
