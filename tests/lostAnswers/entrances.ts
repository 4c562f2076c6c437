import { FuncUtils } from '#app/utils/FuncUtils';
import { ActivityBase } from '#app/view/activity/ActivityBase';
import { LoadResView } from '#app/view/battle/load/LoadResView';
import type { MainMenu } from '#app/view/main/MainMenu';
import { LoadCtrl } from '#client/LoadCtrl';
import { AView } from '#core/base/AView';
import { R } from '#core/R';
import { ViewInfo } from '#core/view/ViewInfo';
import { ViewMgr } from '#core/view/ViewMgr';
import { Handler } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { tables } from '../../server/tables';
import { showActivity } from '../activityKinds/kindCase';
import { allScreens } from '../allScreens';
import { openings } from '../openings';
import * as game from '../quietGame';
import { CHOICES, follow } from './choices';

/** A way to open a screen. */
export interface Entrance {
  name: string;
  /** Of its scene file; empty for a jump. */
  address: string;
  enter(): unknown;
  /** Makes the choices that its buttons need. */
  choose?(): Promise<void>;
  /** Whether it makes any. Some only name their button. */
  hasChoices?: boolean;
  /** Runs once before. */
  prepare?(): unknown;
  /** The only one to try. */
  button?: string;
  effectMs?: number;
  /** Opened as players open it, so that the windows behind its buttons get real data. */
  isJump: boolean;
}

const OPENING_MS = 800;
/** The operators' tools. */
const TOOLS = ['GMView', 'DemoView'];
/** The main screen's own parts, which are always there; a jump opens the campaign. */
const MAIN_SCREEN = ['MainCity', 'MainMenu', 'HangUpView'];
/** Its questions and the other players' answers go on while the client reconnects. */
const RUNNING = ['LuckyQue', 'LuckyQueMainView'];
/** Their samples exist only on the client, and a reconnect brings the server's state. The jumps open them, too. */
const UNREAL = ['BattleView', 'DungeonMainView', 'WorldBossRoomView'];

/**
 * Every function that a jump opens and every activity, with the player's real data; then every scene, with that of
 * `tests/openings/`.
 */
export function entrances(): Entrance[] {
  const functions = new Set([...tables.InterfaceIdCfg.values()].map(({ functionId }) => functionId));
  const jumps = [...functions]
    .filter(id => id && EFuncType[id])
    .map(id => ({
      name: EFuncType[id],
      address: '',
      isJump: true,
      enter: () => void FuncUtils.jumpByFunId(id),
    }));
  const activities = [...tables.BusActShowTypeCfg.values()]
    .filter(({ btn }) => btn.startsWith('act_tabIcon_'))
    .map(({ id }) => ({ name: `activity ${id}`, address: '', isJump: true, enter: () => showActivity(id) }));
  const scenes = allScreens().map(({ name, address }) => ({
    name,
    address,
    isJump: false,
    // Some are pages, which their window refreshes when it shows them.
    enter: () =>
      ViewMgr.popView(
        new ViewInfo(address, openings()[name]?.()),
        new Handler(null, (view?: AView) => view?.onRefresh()),
      ),
  }));
  const leftOut = [...TOOLS, ...MAIN_SCREEN, ...RUNNING, ...UNREAL];
  const fresh = [...jumps, ...activities, ...scenes].filter(({ name }) => !leftOut.includes(name));
  const filled = CHOICES.map(({ screen: name, enter, steps, ...more }): Entrance => {
    const scene = fresh.find(entrance => !entrance.isJump && entrance.name === name.split(',')[0]);
    if (!enter && !scene) throw new Error(`There is no screen "${name}"`);
    return {
      // Vitest cuts long names off at their end, and `npm run quick` asks for this word.
      name: `filled ${name}`,
      address: scene?.address ?? '',
      isJump: false,
      enter: enter ?? scene!.enter,
      choose: () => follow(steps),
      hasChoices: steps.length > 0,
      ...more,
    };
  });
  return [...fresh, ...filled];
}

/** The top view, or the main menu's page. */
export const topScreen = (): AView | undefined => {
  const top = ViewMgr.view ?? (R.app.menu as MainMenu | null)?.view;
  return top instanceof AView ? top : undefined;
};

/** A tap may have begun a battle. Players can't do anything before its curtain has opened. */
export const untilCurtainOpens = (): Promise<unknown> => game.until(() => !LoadResView.loadView?.isShow);

export async function open({ enter }: Entrance): Promise<AView | undefined> {
  if (LoadCtrl.view) await game.enterAs();
  await untilCurtainOpens();
  ViewMgr.close(true);
  await enter();
  await game.pass(OPENING_MS);
  const view = topScreen();
  // An activity's page works only in the window of activities.
  return view instanceof ActivityBase && !view.tabView ? undefined : view;
}

export const openNamed = (wanted: string): Promise<AView | undefined> =>
  open(entrances().find(({ name }) => name === wanted)!);
