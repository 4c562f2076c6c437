/** MPEG-1 Layer III, by the codes in a frame's header. */
const KILOBITS = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320];
const HERTZ = [44_100, 48_000, 32_000];
const FRAME_SAMPLES = 1152;
/** Bytes of an ID3v1 tag, at a file's end. */
const OLD_TAG = 128;

/** Frames of a part: about two seconds. Multiples of five frames last whole samples in files of 32 and 48 kHz. */
const PART = 50;
/** Frames decoded on both sides of a part: a decoder needs those before, and the next part is compared with those after. */
const MARGIN = 5;
/** Parts that differ by more where they meet would click. */
const MOST_DIFFERENCE = 0.02;

interface Frames {
  hertz: number;
  /** The offset of each frame, and the end of the last. */
  offsets: number[];
}

function readFrames(file: Uint8Array): Frames {
  // An ID3 tag tells its size in four bytes of seven bits.
  let at = 10 + file.subarray(6, 10).reduce((size, byte) => size * 128 + byte, 0);
  const offsets = [at];
  let hertz = 0;
  while ((file[at + 1] & 0xfe) === 0xfa) {
    const codes = file[at + 2];
    hertz = HERTZ[(codes >> 2) & 3];
    const length = Math.floor((FRAME_SAMPLES / 8) * ((KILOBITS[codes >> 4] * 1000) / hertz)) + ((codes >> 1) & 1);
    // Frames of a free bitrate don't tell theirs.
    if (!(length > 1)) throw new Error('an MP3 frame without a length');
    at += length;
    offsets.push(at);
  }
  // Only the older kind of tag may follow. Else a spliced file would lose its end.
  if (file.length - at > OLD_TAG) throw new Error('an MP3 with something else between its frames');
  // The first frame describes the file. Decoders would cut the beginning of the first part after it.
  return { hertz, offsets: offsets.slice(1) };
}

/**
 * Decodes an MP3 that begins with an ID3 tag. Browsers decode in the background, but copy the result in one task, which
 * would stop the game for several frames with a minute of music. Throws where a browser's parts do not fit together.
 */
export async function decodeInParts(context: BaseAudioContext, file: ArrayBuffer): Promise<AudioBuffer> {
  const { hertz, offsets } = readFrames(new Uint8Array(file));
  const count = offsets.length - 1;
  const length = (FRAME_SAMPLES * context.sampleRate) / hertz;
  let whole: AudioBuffer | undefined;
  for (let first = 0; first < count; first += PART) {
    const from = Math.max(0, first - MARGIN);
    const to = Math.min(count, first + PART + MARGIN);
    const part = await context.decodeAudioData(file.slice(offsets[from], offsets[to]));
    whole ??= context.createBuffer(part.numberOfChannels, Math.ceil(count * length), part.sampleRate);
    const start = Math.round(first * length);
    for (let channel = 0; channel < part.numberOfChannels; channel++) {
      const samples = part.getChannelData(channel).subarray(Math.round((first - from) * length));
      const before = whole.getChannelData(channel).subarray(start, start + length);
      if (first && before.some((value, i) => !(Math.abs(value - samples[i]) < MOST_DIFFERENCE)))
        throw new Error(`the parts of music do not fit together at ${start}`);
      whole.copyToChannel(samples, channel, start);
    }
  }
  if (!whole) throw new Error('no MP3 frames');
  return whole;
}
