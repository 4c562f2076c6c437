import { Resource } from '../load/Resource';
import { ResourceCache } from '../load/ResourceCache';
import { speaker } from './speaker';

/** So many bytes of sounds that nobody hears may stay: a minute of music takes 20 MB. */
const ROOM = 64 * 2 ** 20;
/** A click whose sound is missing must not ask for it each time. */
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

/** The oldest go first. */
function makeRoom(bytes: number): void {
  const all = [...tones.all];
  let sum = all.reduce((total, tone) => total + tone.memory, bytes);
  for (const tone of all) if (sum > ROOM && tones.release(tone.address)) sum -= tone.memory;
}
