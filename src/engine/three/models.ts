import { type Object3D, SkinnedMesh } from 'three';
import { GLTFLoader } from 'three/examples/jsm/loaders/GLTFLoader.js';
import { kinds } from '../load/group';
import { ResourceCache } from '../load/ResourceCache';
import { ModelTemplate, meshes } from './ModelTemplate';
import { paintPlain } from './paintPlain';
import { prepareSigns } from './particles/signs';

const reader = new GLTFLoader();

const templates = new ResourceCache(async (address, job) => {
  const bytes = await job.download(address);
  const { scene, animations } = await reader.parseAsync(bytes, '');
  const root = scene.children.length === 1 ? scene.children[0] : scene;
  root.removeFromParent();
  for (const mesh of meshes(root)) paintPlain(mesh);
  prepareSigns(root);
  // The loader numbers duplicate names, which only clips need: markers keep the file's names.
  if (!animations.length) root.traverse(useOwnName);
  measure(root);
  return new ModelTemplate(address, root, animations, bytes.byteLength);
});

function useOwnName(node: Object3D): void {
  node.name = node.userData.name ?? node.name;
}

/** three.js sorts what it draws by these spheres. It would compute them for each instance, in its first frame. */
function measure(root: Object3D): void {
  root.updateMatrixWorld(true);
  for (const mesh of meshes(root)) if (mesh instanceof SkinnedMesh) mesh.computeBoundingSphere();
}

/** Model files by address: binary glTF, whatever the ending. */
export const models = {
  /** The template, if it is in memory. */
  get: (address: string): ModelTemplate | null => templates.get(address),

  /** Calls back once and never inside the call. A file that fails to load gives an empty placeholder. */
  load(address: string, owner: object, done: (template: ModelTemplate) => void, urgent = true): void {
    templates.load(address, owner, template => done.call(owner, template ?? ModelTemplate.standIn(address)), urgent);
  },

  withdraw: (owner: object): void => templates.withdraw(owner),
};

// Group loads find them by extension.
kinds.lh = kinds.ls = models.load;
