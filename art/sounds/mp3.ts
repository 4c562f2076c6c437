import LibAV from '@libav.js/variant-obsolete';
import { RATE, type Samples } from './Track';

/** A second of an effect, and of stereo music. With fewer, music above 7000 Hz comes and goes. */
const KILOBITS = [44, 64];
/** The encoder's own limit for so few kilobits would be lower. */
const HIGHEST_HERTZ = 14_500;

let library: ReturnType<typeof load> | undefined;
const load = () => LibAV.LibAV({ noworker: true });

/** Encodes one or two channels, with tags by name. */
export async function encode(channels: readonly Samples[], tags: Record<string, string> = {}): Promise<Uint8Array> {
  library ??= load();
  // From here on nothing waits, so calls can't get into each other's way.
  const av = await library;
  const sound = {
    sample_rate: RATE,
    channel_layout: channels.length === 1 ? 4 : 3,
  };
  const [, encoder, frame, packet, size] = av.ff_init_encoder_sync('libmp3lame', {
    ctx: { ...sound, sample_fmt: av.AV_SAMPLE_FMT_FLTP, bit_rate: KILOBITS[channels.length - 1] * 1000 },
    time_base: [1, RATE],
    // The slowest level keeps far more of the high frequencies.
    options: { cutoff: String(HIGHEST_HERTZ), abr: '1', compression_level: '0' },
  });
  const frames = [];
  for (let pts = 0; pts < channels[0].length; pts += size) {
    const data = channels.map(samples => samples.subarray(pts, pts + size));
    frames.push({ ...sound, format: av.AV_SAMPLE_FMT_FLTP, data, pts, ptshi: 0 });
  }
  const packets = av.ff_encode_multi_sync(encoder, frame, packet, frames, true);

  const name = 'sound.mp3';
  const [file, , output] = av.ff_init_muxer_sync({ filename: name, open: true }, [[encoder, 1, RATE]]);
  let metadata = 0;
  for (const [tag, text] of Object.entries(tags)) metadata = av.av_dict_set_js_sync(metadata, tag, text, 0);
  av.AVFormatContext_metadata_s_sync(file, metadata);
  av.avformat_write_header_sync(file, 0);
  av.ff_write_multi_sync(file, packet, packets);
  av.av_write_trailer_sync(file);
  av.ff_free_muxer_sync(file, output);
  av.ff_free_encoder_sync(encoder, frame, packet);
  const bytes = av.readFile_sync(name);
  av.unlink_sync(name);
  return bytes;
}

/** Sound of the loop's other end that the file has before and after it. Longer than the delay of any decoder. */
const MARGIN_SECONDS = 0.15;

/**
 * Encodes a loop with more of it around it, and with a tag for the part to repeat, in seconds: "0.15 60.15". Decoders
 * blur both ends of a file, and some leave the encoder's delay at its beginning. Neither is heard this way.
 */
export function encodeLoop(channels: readonly Samples[]): Promise<Uint8Array> {
  const margin = MARGIN_SECONDS * RATE;
  const longer = channels.map(samples => {
    const around = new Float32Array(samples.length + 2 * margin);
    around.set(samples.subarray(-margin));
    around.set(samples, margin);
    around.set(samples.subarray(0, margin), margin + samples.length);
    return around;
  });
  const end = MARGIN_SECONDS + channels[0].length / RATE;
  return encode(longer, { loop: `${MARGIN_SECONDS} ${end.toFixed(2)}` });
}
