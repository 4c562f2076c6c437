import type { Object3D } from 'three';
import { GLTFLoader } from 'three/examples/jsm/loaders/GLTFLoader.js';
import { kinds } from '../load/group';
import { Shelf } from '../load/Shelf';
import { Master } from './Master';

const reader = new GLTFLoader();

const masters = new Shelf(async (address, job) => {
  const bytes = await job.download(address);
  const { scene, animations } = await reader.parseAsync(bytes, '');
  const root = scene.children.length === 1 ? scene.children[0] : scene;
  root.removeFromParent();
  // The reader numbers namesakes, which only clips need: marks keep the names of the file.
  if (!animations.length) root.traverse(useOwnName);
  return new Master(address, root, animations, bytes.byteLength);
});

function useOwnName(node: Object3D): void {
  node.name = node.userData.name ?? node.name;
}

/** Model files by address: binary glTF, whatever the ending. */
export const models = {
  /** The master, if it is in memory. */
  get: (address: string): Master | null => masters.get(address),

  /** Answers once and never inside the call. For a file that can't be had, an empty stand-in comes. */
  load(address: string, owner: object, done: (master: Master) => void, urgent = true): void {
    masters.load(address, owner, master => done.call(owner, master ?? Master.standIn(address)), urgent);
  },

  withdraw: (owner: object): void => masters.withdraw(owner),
};

// Groups load them by their endings.
kinds.lh = kinds.ls = models.load;
