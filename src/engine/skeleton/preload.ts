import type { SkeletonFile } from '#formats/skeleton';
import { files } from '../load/files';
import { kinds, loadGroup } from '../load/group';
import { picturesOf } from './SkeletonPose';

/** In a group, a skeleton comes with all its pictures. */
kinds.sk = (address, owner, done, urgent) => {
  const loadPictures = (file: SkeletonFile | null) => {
    const pictures = file ? picturesOf(file).filter(Boolean) : [];
    loadGroup(pictures, owner, { done: () => done(file) }, urgent);
  };
  files.loadJson(address, owner, loadPictures, urgent);
};
