import type { SkeletonFile } from '#formats/skeleton';
import { centred, type Sprites } from '../draw/sprite';
import type { Made } from '../make';
import { chest, coins, headSwords, unlock, walker, warButton } from './campaign';
import { heroCard, turningPrize } from './cards';
import { click } from './click';
import { flash } from './flash';
import { guideFigure, lightning, swipe, touch } from './guide';
import { inkCurtain } from './inkCurtain';
import { edgeLight, rays } from './lights';
import { buttonLight, crossedSwords, speedHint } from './menu';
import { defeat, victory } from './outcome';
import { skillOpens } from './skillOpens';
import { SPRITES } from './sprites';
import { LETTERS, levelUp, prize } from './titles';
import { citySkeletons } from './town/make';

const FOLDER = 'res/assets/a__dragonbone/';

const SKELETONS: Record<string, () => SkeletonFile> = {
  'com/SceneClick': click,
  'ZaiRu/ZaiRu': inkCurtain,
  'BianYuanGuang_A/BianYuanGuang_A': () => edgeLight('itemEdge', 104, 104, '#ffd24a'),
  'hero/hero_item': () => edgeLight('itemEdge', 104, 104, '#62e0dc'),
  'hero/hero_card': () => edgeLight('cardEdge', 134, 178, '#62e0dc'),
  'LightEff/LightEff': () => rays('#ffcf5a', 0.62),
  'ShengLiBGguang/ShengLiBGguang': () => rays('#ffe6a0', 1.7),
  'PropTurnEff/PropTurnEff': turningPrize,
  'chouka/ChouKa': heroCard,
  'HuoDe/HuoDe': prize,
  'ShengLi/ShengLi': victory,
  'ShiBai/ShiBai': defeat,
  'DengJiTiSheng/DengJiTiSheng': levelUp,
  'zhaohuan/whiteLight': flash,
  'ShuiJinShengJi/ShuiJinShengJi': skillOpens,
  ...citySkeletons(),
  'GuideMZ/GuideMZ': guideFigure,
  'DianJi/DianJi': touch,
  'huaGuide/huaGuide': swipe,
  'ShanDian/ShanDian': lightning,
  'menu/iconZhanYi': crossedSwords,
  'saoguang/saoguang': () => buttonLight(0.5),
  'XuanZhong1/XuanZhong1': buttonLight,
  'BtnChange/BtnChange': warButton,
  'HangUpBox/HangUpBox': chest,
  'JinBi/JinBi': coins,
  'WalkMan/WalkMan': walker,
  'HeadSword/HeadSword': headSwords,
  'JieSuoDiTu/JieSuoDiTu': unlock,
  'JiaSu/JiaSu': speedHint,
};

/** Every animated effect of the interface. */
export const makeSkeletons = (): Made[] =>
  Object.entries(SKELETONS).map(([name, make]) => ({
    address: `${FOLDER}${name}.sk`,
    bytes: Buffer.from(JSON.stringify(make())),
  }));

/** The pictures of the atlas that they share. */
export const effects = (): Sprites =>
  Object.fromEntries(
    Object.entries({ ...SPRITES, ...LETTERS }).map(([name, { width, height, drawing }]) => [
      name,
      centred(width, height, drawing),
    ]),
  );
