import { BagCtrl } from '#app/controllers/BagCtrl';
import { MainCity } from '#app/scene/city/MainCity';
import { AView } from '#core/base/AView';
import { classes } from '#engine';
import { MainBtnType } from '#enums/MainEnums';
import { BagTemplateView } from '../bag/verson2/BagTemplateView';
import { EmptyPage } from './EmptyPage';

/** Pages still to come, by the paths under which scenes will name them. */
const CAMPAIGN = 'app/view/hangUp/HangUpView';
const GUILD = 'app/view/guild/GuildMenu';

const PAGES: Record<MainBtnType, (funType: number) => AView> = {
  [MainBtnType.City]: () => new MainCity(),
  [MainBtnType.Hero]: funType => bag(BagCtrl.getHeroBagViewInfo(funType)),
  [MainBtnType.Battle]: () => awaited(CAMPAIGN),
  [MainBtnType.Bag]: funType => bag(BagCtrl.getBagViewInfo(funType)),
  [MainBtnType.Faction]: () => awaited(GUILD),
};

export const isPage = (type: number): type is MainBtnType => type in PAGES;
export const isGuildBuilt = (): boolean => classes.node(GUILD) !== undefined;

/** Makes a page of the main menu; `funType` is the function of the tab to show first. */
export const makePage = (type: MainBtnType, funType: number): AView => PAGES[type](funType);

function bag(record: BagTemplateView['viewInfo']): BagTemplateView {
  const page = new BagTemplateView();
  page.viewInfo = record;
  return page;
}

/** Until a page is there, another one says so. */
function awaited(path: string): AView {
  const page = new (classes.node(path) ?? EmptyPage)();
  return page instanceof AView ? page : new EmptyPage();
}
