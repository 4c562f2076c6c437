import { EFuncType } from '#enums/EFuncType';
import * as album from './hero/album';
import * as attributes from './hero/attributes';
import * as cards from './hero/cards';
import * as comments from './hero/comments';
import * as gains from './hero/gains';
import { cloneHeroInfo, createHeroInfoInstance } from './hero/HeroInfo';
import { HeroStore } from './hero/HeroStore';
import * as lists from './hero/lists';
import * as materials from './hero/materials';
import * as redPoints from './hero/redPoints';
import * as room from './hero/room';
import * as strength from './hero/strength';
import * as worn from './hero/worn';
import { RedPointData } from './RedPointData';

export type { HeroInfo } from './hero/HeroInfo';

/** At the first game start. */
function init(): void {
  RedPointData.registerAlso(EFuncType.FZ_HeCheng, HeroStore, redPoints.checkComposeBuildingShowRed);
}

/** The player's heroes, with all that can be asked about them and about any hero's card. */
// The parts are copied as this module loads, so nothing that a part imports may import `HeroData` in turn.
export const HeroData = Object.assign(HeroStore, {
  init,
  cloneHeroInfo,
  createHeroInfoInstance,
  ...cards,
  ...lists,
  ...room,
  ...worn,
  ...attributes,
  ...gains,
  ...strength,
  ...materials,
  ...redPoints,
  ...album,
  ...comments,
});
