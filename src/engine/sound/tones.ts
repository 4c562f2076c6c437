import { log } from '../base/log';
import { Resource } from '../load/Resource';
import { ResourceCache } from '../load/ResourceCache';
import { decodeInParts } from './decodeInParts';
import { speaker } from './speaker';

/** For decoded sounds, with the music that is playing. A minute of it takes 23 MB. */
const CACHE_BYTES = 64 * 2 ** 20;
const RETRY_AFTER_MS = 60_000;

/** A part of a sound, in seconds. */
interface Part {
  from: number;
  to: number;
}

/** A decoded sound file. */
export class Tone extends Resource {
  constructor(
    address: string,
    readonly buffer: AudioBuffer,
    /** What music repeats. Without it, the whole file. */
    readonly loop: Part | null,
  ) {
    super(address, buffer.length * buffer.numberOfChannels * Float32Array.BYTES_PER_ELEMENT);
  }
}

/** Pieces of music as they were loaded, by address. Only the one that is playing stays decoded (`Channel.stop`). */
const musicFiles = new Map<string, ArrayBuffer>();

export const tones = new ResourceCache<Tone>(
  async (address, job) => {
    const file = musicFiles.get(address) ?? (await job.download(address));
    const loop = loopOf(file);
    const buffer = await (loop ? decodeMusic(file) : speaker.context!.decodeAudioData(file));
    if (loop) musicFiles.set(address, file);
    const tone = new Tone(address, buffer, loop);
    makeRoom(tone.memory);
    return tone;
  },
  { rest: RETRY_AFTER_MS },
);

async function decodeMusic(file: ArrayBuffer): Promise<AudioBuffer> {
  const context = speaker.context!;
  try {
    return await decodeInParts(context, file);
  } catch (reason) {
    log.warn('music is decoded whole', reason);
    // Decoding takes the bytes away.
    return context.decodeAudioData(file.slice(0));
  }
}

const TAG_BYTES = 256;
/**
 * The ID3 tag `loop` at the beginning of a file: "0.15 60.15". Decoders add silence to both ends of an MP3, so a whole
 * file never repeats without a gap.
 */
export function loopOf(file: ArrayBuffer): Part | null {
  const head = new Uint8Array(file, 0, Math.min(file.byteLength, TAG_BYTES));
  const found = /loop.([\d.]+) ([\d.]+)/s.exec(String.fromCharCode(...head));
  return found && { from: Number(found[1]), to: Number(found[2]) };
}

/** Evicts the oldest sounds first. */
function makeRoom(bytes: number): void {
  const all = [...tones.all];
  let sum = all.reduce((total, tone) => total + tone.memory, bytes);
  for (const tone of all) if (sum > CACHE_BYTES && tones.release(tone.address)) sum -= tone.memory;
}
