import { Resource } from '../load/Resource';
import { ResourceCache } from '../load/ResourceCache';
import { speaker } from './speaker';

/** For decoded sounds that are not playing. A minute of music takes 20 MB. */
const CACHE_BYTES = 64 * 2 ** 20;
const RETRY_AFTER_MS = 60_000;

/** A decoded sound file. */
export class Tone extends Resource {
  constructor(
    address: string,
    readonly buffer: AudioBuffer,
  ) {
    super(address, buffer.length * buffer.numberOfChannels * Float32Array.BYTES_PER_ELEMENT);
  }
}

export const tones = new ResourceCache<Tone>(
  async (address, job) => {
    const file = await job.download(address);
    const tone = new Tone(address, await speaker.context!.decodeAudioData(file));
    makeRoom(tone.memory);
    return tone;
  },
  { rest: RETRY_AFTER_MS },
);

/** Evicts the oldest sounds first. */
function makeRoom(bytes: number): void {
  const all = [...tones.all];
  let sum = all.reduce((total, tone) => total + tone.memory, bytes);
  for (const tone of all) if (sum > CACHE_BYTES && tones.release(tone.address)) sum -= tone.memory;
}
