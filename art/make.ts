import { atlasAddress, type PictureTable } from '#formats/atlas';
import { activityIcons } from './atlases/activityIcon';
import { battle, battleBar, battleNum } from './atlases/battle';
import { chat, emoticons } from './atlases/chat';
import { comMain } from './atlases/comMain';
import { common } from './atlases/common';
import { comUi } from './atlases/comUi';
import { pictureFonts } from './atlases/fonts';
import { heroFrames, heroMarks, itemFrames } from './atlases/frames';
import { funTips } from './atlases/funTips';
import { guide } from './atlases/guide';
import { hangUp } from './atlases/hangUp';
import { heroBag } from './atlases/heroBag';
import { launch } from './atlases/launch';
import { lineup } from './atlases/lineup';
import { mainMenu } from './atlases/mainMenu';
import { mainMenu1 } from './atlases/mainMenu1';
import { heroPlaces, rewards } from './atlases/marks';
import { scene } from './atlases/scene';
import { vipIcons } from './atlases/vipIcon';
import { bakeAtlas } from './bake/atlas';
import { checkLetters } from './bake/fonts';
import { bakePicture } from './bake/picture';
import type { Sprites } from './draw/sprite';
import { makeModels } from './figures/make';
import { type Picture, pictures } from './pictures/pictures';
import { makeTiles } from './scenery/town/tiles';
import { effects, makeSkeletons } from './skeletons/make';
import { makeSounds } from './sounds/make';

/** A resource under the plain address by which the game asks for it. */
export interface Made {
  address: string;
  bytes: Uint8Array;
  /** Pixels for each unit of the stage, for loose pictures. */
  scale?: number;
}

/** Interface pictures are a little finer than the stage: phones have more pixels than that, and memory has an end. */
const SHARP = 1.5;

const ATLASES: Record<string, () => Sprites> = {
  a__launch: launch,
  a__common: common,
  a__com_main: comMain,
  a__com_ui: comUi,
  a__mainMenu: mainMenu,
  a__mainMenu1: mainMenu1,
  'activity/activityIcon': activityIcons,
  itemFrame: itemFrames,
  heroFrame: heroFrames,
  heroType: heroMarks,
  hero: heroPlaces,
  heroBag,
  battleSet: lineup,
  a__hangUp: hangUp,
  battle,
  battleBar,
  battlenum: battleNum,
  reward: rewards,
  chat,
  emoticon: emoticons,
  vipIcon: vipIcons,
  guide,
  funtips: funTips,
  ...pictureFonts,
  a__effects: effects,
  a__scene: scene,
};

export interface Drawings {
  atlases: [name: string, sprites: Sprites][];
  loose: Picture[];
}
/** The text of every picture; nothing is rendered yet. */
export const drawAll = (): Drawings => ({
  atlases: Object.entries(ATLASES).map(([name, draw]) => [name, draw()]),
  loose: pictures(),
});

/** Everything that `art` gives to the game. */
export async function makeResources(): Promise<Made[]> {
  const { atlases, loose } = drawAll();
  checkLetters();
  const made = await Promise.all([
    ...atlases.map(([name, sprites]) => bakeAtlas(name, sprites, SHARP)),
    ...loose.map(bakePicture),
    makeSounds(),
    makeTiles(),
    makeModels(),
  ]);
  return [...made.flat(), ...makeSkeletons()];
}

export interface Studio {
  table: PictureTable;
  /** What stands at an address, or null where there is no picture and no effect. */
  draw(address: string): Promise<Uint8Array | null>;
}

/** Draws each picture when it is asked for: for looking at single screens. */
export function openStudio(): Studio {
  const { atlases, loose } = drawAll();
  const table: PictureTable = {
    atlases: Object.fromEntries(
      atlases.map(([name, sprites]) => [name, Object.keys(sprites).map(each => `${each}.png`)]),
    ),
    scales: Object.fromEntries(loose.map(({ address, scale }) => [address, scale])),
  };
  const draw = async (address: string): Promise<Uint8Array | null> => {
    const packed = atlases.find(([name]) => address.replace(/\.\w+$/, '.atlas') === atlasAddress(name));
    const picture = loose.find(each => each.address === address);
    const made = packed ? await bakeAtlas(...packed, SHARP) : picture ? [await bakePicture(picture)] : makeSkeletons();
    return made.find(each => each.address === address)?.bytes ?? null;
  };
  return { table, draw };
}
