import { AView } from '#core/base/AView';
import { askFeature } from '#core/features';
import { ViewInfo } from '#core/view/ViewInfo';
import { classes } from '#engine';
import { MainBtnType } from '#enums/MainEnums';
import { EmptyPage } from './EmptyPage';

interface Page {
  /** Its class, by the path under which scenes name it. */
  type: string;
  /** Who gives the record that the page is opened with. */
  record?: string;
}

const BAG = 'app/view/bag/verson2/BagTemplateView';
const PAGES: Record<MainBtnType, Page> = {
  [MainBtnType.City]: { type: 'app/scene/city/MainCity' },
  [MainBtnType.Hero]: { type: BAG, record: 'BagCtrl.getHeroBagViewInfo' },
  [MainBtnType.Battle]: { type: 'app/view/hangUp/HangUpView' },
  [MainBtnType.Bag]: { type: BAG, record: 'BagCtrl.getBagViewInfo' },
  [MainBtnType.Faction]: { type: 'app/view/guild/GuildMenu' },
};

export const isPage = (type: number): type is MainBtnType => type in PAGES;

export const isBuilt = (type: MainBtnType): boolean => classes.node(PAGES[type].type) !== undefined;

/** Makes a page of the main menu. One whose feature is still to come says so. */
export function makePage(type: MainBtnType, funType: number): AView {
  const { type: path, record } = PAGES[type];
  const page = new (classes.node(path) ?? EmptyPage)();
  if (!(page instanceof AView)) throw new Error(`a page of the main menu must be a view: ${path}`);
  page.viewInfo = (record && askFeature<ViewInfo>(record, funType)) || new ViewInfo('');
  return page;
}
