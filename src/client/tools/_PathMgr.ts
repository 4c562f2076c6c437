import { atlasAddress } from '#formats/atlas';
import { appScene, componentScene } from '#formats/scene';

const itemIcon = (name: string): string => `res/assets/icon/itemIcon/${name}`;

/** The resource paths that the launcher needs. The game has the rest in `PathMgr`. */
export const _PathMgr = {
  getAppSkin: appScene,
  getComSkin: componentScene,
  getComUiPath: (name: string, ext = '.png'): string => `pack/com_ui/${name}${ext}`,
  /** A file that is not packed into an atlas. */
  getUnRes: (path: string): string => `res/assets/${path}`,
  getAtlas: atlasAddress,
  /** A picture inside an atlas. */
  getRes: (path: string): string => `pack/${path}`,
  getPropIcon: itemIcon,
  /** The launcher takes the heads of heroes from the item icons. */
  getHeroIcon: itemIcon,
};
