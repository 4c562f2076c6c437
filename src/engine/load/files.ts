import type { SceneNode, ScenePack } from '#formats/scene';
import { fromUtf8 } from '../base/Bytes';
import { call, type Method } from '../base/Handler';
import { Resource } from './Resource';
import { ResourceCache } from './ResourceCache';

class File<T> extends Resource {
  constructor(
    address: string,
    readonly content: T,
    memory: number,
  ) {
    super(address, memory);
  }
}

type Files<T> = ResourceCache<File<T>>;
type Done<T> = (content: T | null) => void;

/** A cache for one kind of file; `read` parses its bytes. */
const kind = <T>(read: (bytes: ArrayBuffer) => T): Files<T> =>
  new ResourceCache(async (address, job) => {
    const bytes = await job.download(address);
    return new File(address, read(bytes), bytes.byteLength);
  });

const parse = <T>(bytes: ArrayBuffer): T => JSON.parse(fromUtf8(bytes));

/** Scenes are never released, because views are built from them synchronously. */
function asScene(address: string, scene: SceneNode, memory = 0): File<SceneNode> {
  const file = new File(address, scene, memory);
  file.lock = true;
  return file;
}

const texts = kind(fromUtf8);
const values = kind<unknown>(parse);
const raw = kind(bytes => bytes);
const scenes: Files<SceneNode> = new ResourceCache(async (address, job) => {
  const bytes = await job.download(address);
  return asScene(address, parse(bytes), bytes.byteLength);
});
const packs: Files<true> = new ResourceCache(async (address, job) => {
  const bytes = await job.download(address);
  files.addScenes(parse(bytes));
  return new File(address, true, bytes.byteLength);
});
const archives: Files<ArrayBuffer> = new ResourceCache(
  async (url, job) => new File(url, await job.download(url, 'no-store'), 0),
  {
    keep: false,
  },
);

const get = <T>(from: Files<T>, address: string): T | null => from.get(address)?.content ?? null;

function load<T>(from: Files<T>, address: string, owner: object, done: Done<T>, urgent: boolean): void {
  from.load(address, owner, file => call(done as Method, owner, [file ? file.content : null]), urgent);
}

/** Files by their plain address. Every load answers exactly once, never inside the call; failure answers null. */
export const files = {
  text: (address: string): string | null => get(texts, address),
  loadText(address: string, owner: object, done: Done<string>, urgent = true): void {
    load(texts, address, owner, done, urgent);
  },

  json: <T>(address: string): T | null => get(values, address) as T | null,
  loadJson<T>(address: string, owner: object, done: Done<T>, urgent = true): void {
    load(values, address, owner, done as Done<unknown>, urgent);
  },

  bytes: (address: string): ArrayBuffer | null => get(raw, address),
  loadBytes(address: string, owner: object, done: Done<ArrayBuffer>, urgent = true): void {
    load(raw, address, owner, done, urgent);
  },

  /** A scene that is in memory. */
  scene: (address: string): SceneNode | null => get(scenes, address),
  loadScene(address: string, owner: object, done: Done<SceneNode>, urgent = true): void {
    load(scenes, address, owner, done, urgent);
  },
  /** Adds scenes that were loaded elsewhere. */
  addScenes(pack: ScenePack): void {
    for (const [address, scene] of Object.entries(pack)) scenes.put(asScene(address, scene));
  },
  /** Loads all scenes of a pack. */
  loadScenes(address: string, owner: object, done: Done<true>, urgent = true): void {
    load(packs, address, owner, done, urgent);
  },

  /** Loads data that the server generates per request: bypasses all caches, and is not kept. */
  loadArchive(url: string, owner: object, done: Done<ArrayBuffer>): void {
    load(archives, url, owner, done, true);
  },
};
