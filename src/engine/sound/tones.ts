import { Resource } from '../load/Resource';
import { ResourceCache } from '../load/ResourceCache';
import { speaker } from './speaker';

/** Cache size for decoded sounds that are not playing, in bytes. A minute of music takes 20 MB. */
const ROOM = 64 * 2 ** 20;
/** Milliseconds before a missing sound is requested again. */
const REST = 60_000;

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
  { rest: REST },
);

/** Evicts the oldest sounds first. */
function makeRoom(bytes: number): void {
  const all = [...tones.all];
  let sum = all.reduce((total, tone) => total + tone.memory, bytes);
  for (const tone of all) if (sum > ROOM && tones.release(tone.address)) sum -= tone.memory;
}
