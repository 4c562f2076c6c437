import { transports } from '../net/transports';
import { clock } from '../time';

/** A small binary glTF: a box with the bone "Hand" on an arm that one clip lifts by 2 in a second. */
export function armModel(clips = true): ArrayBuffer {
  const numbers = new Float32Array([0, 1, 0, 0, 0, 0, 2, 0]);
  const view = (byteOffset: number, byteLength: number) => ({ buffer: 0, byteOffset, byteLength });
  const lift = {
    name: 'lift',
    samplers: [{ input: 0, output: 1, interpolation: 'LINEAR' }],
    channels: [{ sampler: 0, target: { node: 1, path: 'translation' } }],
  };
  return glb(
    {
      scenes: [{ nodes: [0] }],
      nodes: [
        { name: 'whatever', children: [1] },
        { name: 'Arm', children: [2] },
        { name: 'Hand', translation: [1, 0, 0], children: clips ? [] : [3] },
        { name: 'Hand' },
      ],
      animations: clips ? [lift, { ...lift, name: 'again', extras: { loop: true } }] : undefined,
      accessors: [
        { bufferView: 0, componentType: 5126, count: 2, type: 'SCALAR', min: [0], max: [1] },
        { bufferView: 1, componentType: 5126, count: 2, type: 'VEC3' },
      ],
      bufferViews: [view(0, 8), view(8, 24)],
    },
    numbers.buffer,
  );
}

function glb(json: object, numbers: ArrayBuffer): ArrayBuffer {
  const text = JSON.stringify({
    asset: { version: '2.0' },
    scene: 0,
    buffers: [{ byteLength: numbers.byteLength }],
    ...json,
  });
  const head = new TextEncoder().encode(text.padEnd(Math.ceil(text.length / 4) * 4));
  const file = new ArrayBuffer(28 + head.length + numbers.byteLength);
  new Uint32Array(file, 0, 5).set([0x46546c67, 2, file.byteLength, head.length, 0x4e4f534a]);
  new Uint8Array(file, 20).set(head);
  new Uint32Array(file, 20 + head.length, 2).set([numbers.byteLength, 0x004e4942]);
  new Uint8Array(file, 28 + head.length).set(new Uint8Array(numbers));
  return file;
}

/** Serves files by address, and lets time pass until a condition holds. */
export function serve(files: Record<string, ArrayBuffer>): void {
  transports.request = ({ url }, outcome) => {
    if (files[url]) outcome.end(files[url]);
    else outcome.fail('missing');
    return () => {};
  };
}

export async function until(condition: () => boolean): Promise<void> {
  while (!condition()) {
    clock.tick(100);
    await new Promise(done => setTimeout(done));
  }
}
