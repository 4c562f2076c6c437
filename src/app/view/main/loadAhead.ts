import { chatPictures } from '#app/components/chat/ChatComp';
import { HangUpData } from '#app/data/HangUpData';
import { ports } from '#core/ports';
import { PathMgr } from '#core/utils/PathMgr';
import { files, loadGroup } from '#engine';
import { SkinEnum } from '#enums/SkinEnum';
import type { SceneNode } from '#formats/scene';
import { chapterPictures } from '../hangUp/HangUpView';

/** Signs and small buttons, which the first window may need already. */
const SIGNS = PathMgr.getAtlas('a__com_ui');
/** Headings, cards, curtains and the chat appear soon on any way through the game. */
const SOON = ['a__shows', 'chat'].map(PathMgr.getAtlas);

/**
 * Loads the pictures of rewards, the campaign and the shop while the network is idle, so that they appear whole. The
 * campaign comes before the shop: most players go there first.
 */
export function loadAhead(): void {
  const pictures = [
    ...picturesOn(SkinEnum.HangUpView),
    ...chapterPictures(HangUpData.selMainLine.chap),
    ...picturesOn(SkinEnum.ShopMain),
  ];
  loadGroup([SIGNS], loadAhead, {});
  loadGroup([...SOON, ...chatPictures(), ...pictures.filter(Boolean)], loadAhead, {}, false);
  ports.guide.loadAhead();
}

function picturesOn(screen: SkinEnum): string[] {
  const scene = files.scene(PathMgr.getAppSkin(screen));
  return scene ? picturesOf(scene) : [];
}

function picturesOf({ props, children = [] }: SceneNode): string[] {
  const own = typeof props?.src === 'string' ? [props.src] : [];
  return [...own, ...children.flatMap(picturesOf)];
}
