import { RedPointData } from '#app/data/RedPointData';
import { BuildMgr } from '#app/scene/city/BuildMgr';
import { MainActItem } from '#app/view/main/MainActItem';
import { MainBtnComp } from '#app/view/main/MainBtnComp';
import { MainCoinItem } from '#app/view/main/MainCoinItem';
import { R } from '#core/R';
import { Image, type Node } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { PLOTS } from '#formats/city';
import * as game from '../quietGame';

/** A way from the main screen into a feature. */
export interface Entrance {
  name: string;
  enter(): void;
  hasRedPoint(): boolean;
}

/** The red points that show below a node. That of the currency bar counts only there: it is in every window. */
export const redPointsIn = (root: Node): Node[] =>
  game.shownNodes(root).filter(node => node instanceof Image && node.src.endsWith('/com_red.png') && !isInCoins(node));

export const hasRedPoint = (root: Node): boolean => redPointsIn(root).length > 0;

function isInCoins(node: Node): boolean {
  for (let outer = node.parent; outer; outer = outer.parent) if (outer instanceof MainCoinItem) return true;
  return false;
}

const shown = <T extends Node>(type: abstract new () => T): T[] =>
  game.shownNodes(R.app.menu!).filter((node): node is T => node instanceof type);

/** What a button reads, without the countdown above it. */
const captionOf = (button: Node): string => game.texts(button).at(-1) ?? '';

/** The buttons of a kind on the main screen. Each is looked up again when it is used: lists reuse their cells. */
const buttons = (type: abstract new () => Node): Entrance[] =>
  shown(type).map((button, index, all) => {
    const name = captionOf(button);
    if (!name) throw new Error(`A ${type.name} lies outside the main screen: its row has too many buttons`);
    if (all.findIndex(other => captionOf(other) === name) < index) throw new Error(`Two buttons read "${name}"`);
    const find = () => shown(type).find(other => captionOf(other) === name);
    return {
      name,
      enter() {
        const now = find();
        if (now) game.tapAt(game.middleOf(now));
      },
      hasRedPoint() {
        const now = find();
        return now !== undefined && hasRedPoint(now);
      },
    };
  });

/** Every building, page and button that the main screen shows now. */
export function entrances(): Entrance[] {
  const buildings = Object.keys(PLOTS).map(func => ({
    name: EFuncType[Number(func)],
    enter: () => R.notifyView(EEvent.BuildOpenView, Number(func)),
    // A building creates its marker when it first scrolls near the screen.
    hasRedPoint: () => BuildMgr.getBuild(Number(func))?.red_point?.visible ?? RedPointData.check(func) === 1,
  }));
  return [...buildings, ...buttons(MainBtnComp), ...buttons(MainActItem)];
}
