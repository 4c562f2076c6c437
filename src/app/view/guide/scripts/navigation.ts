import type { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { MainBtnType } from '#enums/MainEnums';
import type { Draft } from '../GuideStep';
import { GuideStepMaker } from '../GuideStepMaker';
import type { ViewName } from '../viewNames';

const { checkGuideCondi, checkMainMenu, closeView, handleNotify, showBuild, switchMainMenu, talk, touchUnPopView } =
  GuideStepMaker;

/** Navigation steps that many guides begin with. */

type Page = 'City' | 'Hero' | 'Battle' | 'Bag';

/** The view of each page, and the button of the main menu that leads there. */
const PAGES: Record<Page, [view: ViewName, button: string]> = {
  City: ['MainCity', 'mainCityMenu'],
  Hero: ['BagTemplateView', 'heroMenu'],
  Battle: ['HangUpView', 'battleMenu'],
  Bag: ['BagTemplateView', 'bagMenu'],
};

/** The player goes to a page, unless it is shown already. */
export function toPage(offset: number, page: Page): Draft[] {
  const [view, button] = PAGES[page];
  return [checkMainMenu(view, MainBtnType[page], 1, 2), touchUnPopView(offset, 'MainMenu', button)];
}

/** The guide itself brings the player to the city. */
export const backToCity = (): Draft[] => [
  closeView(),
  checkMainMenu('MainCity', MainBtnType.City, 1, 2),
  switchMainMenu(EEvent.MainCity, MainBtnType.City),
];

/** Buildings stand in one of the layers of the city. */
type Layer = 'buildLayerNode' | 'imageLayerNode|mid' | 'imageLayerNode|midTop';

export const building = (func: EFuncType, layer: Layer = 'buildLayerNode'): string =>
  `cityRootNode|${layer}|#buidingFunc:${func}`;

/** Holds the city still while the finger points at a building. */
export const holdCity = (): Draft => handleNotify('MainCity', EEvent.CityMove, false);
export const freeCity = (view: ViewName): Draft => handleNotify(view, EEvent.CityMove, true);

interface Entrance {
  /** Goes through a building that stands in another layer. */
  layer?: Layer;
  /** The building of the front layer next to it. */
  beside?: EFuncType;
  /** The maker of the step that waits for a tap on the building. */
  touch?: typeof touchUnPopView;
}

/** A function has just opened: its building is shown, and the player enters it. */
export const intoBuilding = (func: EFuncType, opens: ViewName, entrance: Entrance = {}): Draft[] => [
  checkGuideCondi(),
  closeView(),
  ...toPage(0, 'City'),
  showBuild(entrance.beside ?? func),
  holdCity(),
  talk(5),
  (entrance.touch ?? touchUnPopView)(10, 'MainCity', building(func, entrance.layer)),
  freeCity(opens),
];
