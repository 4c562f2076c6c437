import { BagCtrl } from '#app/controllers/BagCtrl';
import { MainCity } from '#app/scene/city/MainCity';
import type { AView } from '#core/base/AView';
import { MainBtnType } from '#enums/MainEnums';
import { BagTemplateView } from '../bag/verson2/BagTemplateView';
import { GuildMenu } from '../guild/GuildMenu';
import { HangUpView } from '../hangUp/HangUpView';

const PAGES: Record<MainBtnType, (funType: number) => AView> = {
  [MainBtnType.City]: () => new MainCity(),
  [MainBtnType.Hero]: funType => bag(BagCtrl.getHeroBagViewInfo(funType)),
  [MainBtnType.Battle]: () => new HangUpView(),
  [MainBtnType.Bag]: funType => bag(BagCtrl.getBagViewInfo(funType)),
  [MainBtnType.Faction]: () => new GuildMenu(),
};

export const isPage = (type: number): type is MainBtnType => type in PAGES;

/** Makes a page of the main menu; `funType` is the function of the tab to show first. */
export const makePage = (type: MainBtnType, funType: number): AView => PAGES[type](funType);

function bag(record: BagTemplateView['viewInfo']): BagTemplateView {
  const page = new BagTemplateView();
  page.viewInfo = record;
  return page;
}
