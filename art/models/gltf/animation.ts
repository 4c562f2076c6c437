import type { ClipExtras } from '#formats/show';
import type { Rig } from '../rig/bones';
import type { Clip } from '../rig/clip';
import type { GltfBuffer } from './GltfBuffer';

const TOLERANCE = 1e-4;

/**
 * Converts a clip to a glTF animation. Bones at rest get no channel, constant values a single keyframe. `first` is the
 * index of the first bone's node.
 */
export function writeAnimation(store: GltfBuffer, { bones }: Rig, clip: Clip, first: number): object {
  const { frames, seconds } = clip;
  const channels: object[] = [];
  const samplers: object[] = [];
  const times = new Float32Array(frames.map((_, i) => (i * seconds) / (frames.length - 1)));
  const range = { min: [0], max: [seconds] };
  const every = store.put(times, { type: 'SCALAR', of: 'float', count: frames.length, ...range });
  let once: number | undefined;

  const track = (bone: number, path: 'rotation' | 'translation' | 'scale', rows: number[][], rest: number) => {
    const holds = rows.every(row => row.every((value, i) => Math.abs(value - rows[0][i]) < TOLERANCE));
    if (holds && [0, 1, 2].every(i => Math.abs(rows[0][i] - rest) < TOLERANCE)) return;
    if (holds) {
      const zero = { type: 'SCALAR', of: 'float', count: 1, min: [0], max: [0] } as const;
      once ??= store.put(new Float32Array([0]), zero);
    }
    const kept = holds ? [rows[0]] : rows;
    const data = kept.flat();
    const count = kept.length;
    const output =
      path === 'rotation'
        ? store.put(new Int16Array(data.map(value => Math.round(value * 32767))), {
            type: 'VEC4',
            of: 'short',
            normalized: true,
            count,
          })
        : store.put(new Float32Array(data), { type: 'VEC3', of: 'float', count });
    samplers.push({ input: holds ? once : every, output, interpolation: 'LINEAR' });
    channels.push({ sampler: samplers.length - 1, target: { node: first + bone, path } });
  };

  for (const [i, { name, isAttachmentPoint }] of bones.entries()) {
    if (!isAttachmentPoint)
      track(
        i,
        'rotation',
        frames.map(frame => frame.turns[name]),
        0,
      );
    if (name === 'Hips')
      track(
        i,
        'translation',
        frames.map(frame => frame.hips),
        0,
      );
    if (name === 'Eyes')
      track(
        i,
        'scale',
        frames.map(frame => [1, frame.eyes, 1]),
        1,
      );
  }
  const extras: ClipExtras = { loop: clip.loop, hit: clip.hit };
  return { name: clip.name, channels, samplers, extras };
}
