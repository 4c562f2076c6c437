import type { HeroInfo } from '#app/data/HeroData';
import type { Node } from '#engine';
import type { EFuncType } from '#enums/EFuncType';
import { defaultsOf } from '#formats/folder';

/** What a tab of the hero's page shows. It lies in `box_content` (738 by 388), below the info box. */
export interface HeroPage extends Node {
  /** Called whenever the tab is shown, and when the shown hero is replaced or rebuilt. */
  setData(hero: HeroInfo): void;
  /** Posts `HeroTopBar` with the function whose currencies the top bar shows. */
  updateTopBar(): void;
  /** The hero's page is the top view again. */
  onRefresh(): void;
}

/** The default export of every other file in this folder. */
export interface TabContent {
  /** The tabs that show this content. */
  types: readonly EFuncType[];
  /** Runs at the first selection. The page is kept until the screen closes. */
  create(): HeroPage;
  /** Whether the line with the hero's job and level stays visible. */
  hasInfoBox?: boolean;
  /** Address of a picture that covers the panel behind the content. */
  background?: string;
}

const modules = import.meta.glob(['./*.ts', '!./*.test.ts'], { eager: true });

export const findContent = (type: EFuncType): TabContent =>
  defaultsOf<TabContent>(modules).find(({ types }) => types.includes(type))!;
