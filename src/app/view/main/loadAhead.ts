import { HangUpData } from '#app/data/HangUpData';
import { ports } from '#core/ports';
import { PathMgr } from '#core/utils/PathMgr';
import { files, loadGroup } from '#engine';
import { SkinEnum } from '#enums/SkinEnum';
import type { SceneNode } from '#formats/scene';
import { chapterPictures } from '../hangUp/HangUpView';

/** The screens that a player opens first, and that show much. */
const SCREENS = [SkinEnum.HangUpView, SkinEnum.ShopMain];

/** Headings, cards and curtains appear soon on any way through the game. */
const SHOWS = PathMgr.getAtlas('a__shows');

/** Loads the pictures of rewards, the campaign and the shop while the network is idle, so that they appear whole. */
export function loadAhead(): void {
  const scenes = SCREENS.map(key => files.scene(PathMgr.getAppSkin(key)));
  const pictures = [
    ...scenes.flatMap(scene => (scene ? picturesOf(scene) : [])),
    ...chapterPictures(HangUpData.selMainLine.chap),
  ];
  loadGroup([SHOWS, ...pictures.filter(Boolean)], loadAhead, {}, false);
  ports.guide.loadAhead();
}

function picturesOf({ props, children = [] }: SceneNode): string[] {
  const own = typeof props?.src === 'string' ? [props.src] : [];
  return [...own, ...children.flatMap(picturesOf)];
}
