import { BattleStudio } from '#app/battle/play/BattleStudio';
import { ItemIcon } from '#app/components/extend/ItemIcon';
import { LoadResView } from '#app/view/battle/load/LoadResView';
import { MainBtnComp } from '#app/view/main/MainBtnComp';
import { LoadCtrl } from '#client/LoadCtrl';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { type Node, stage } from '#engine';
import { hit } from '#engine/input/hit';
import { chance } from '../../server/game/fight/chance';
import { buttonsOf, canTap } from '../buttons';
import { CONNECTION_ENDED } from '../quiet/errors';
import * as game from '../quietGame';
import { type Entrance, entrances } from './entrances';

/** What a test does during the tour. `inspect` returns the faults that it finds. */
export interface TourOptions {
  /** Runs before each tap. `random` gives numbers from 0 to 1. */
  disturb?(random: () => number): Promise<unknown>;
  /** Runs after each tap. */
  inspect?(): string[];
  /** Runs after each visit, back on the main screen. */
  audit?(): Promise<string[]>;
}

/**
 * A visit ends after so many turns without a new button. For a longer search by hand:
 * `ONLY=JJC,公会 TURNS=100 SEED=7 npx vitest run --project unit tour`.
 */
const IDLE_TURNS = Number(process.env.TURNS ?? 8);
const ONLY = process.env.ONLY?.split(',');
const SEED = Number(process.env.SEED ?? 1);
/** A tour that reaches fewer views is stuck somewhere, and proves nothing. */
const LEAST_VIEWS = 60;
const AFTER_TAP_MS = 600;
/** Longer than every wait for a reply, and than every animation that holds the input. */
const WAY_OUT_LIMIT_MS = 60_000;
/** The operators' tools, which can end the guides, move the clock and stop the server. */
const TOOLS = /btn_gm|btn_test|btn_demo/i;
/** How often a button is tapped again to finish the view behind it. */
const MOST_RETURNS = 8;

/**
 * Enters every feature from the main screen, taps through it, and finds the way back by taps alone.
 * Returns the faults: logged errors, screens without a way out, and what the options report.
 */
export async function tour(options: TourOptions = {}): Promise<string[]> {
  const faults = new Map<string, string>();
  const seen = new Set<string | undefined>();
  const random = chance(SEED);
  const explorer = new Explorer(random);
  const visits = entrances().filter(isWanted);
  for (const visit of visits) {
    const { name, enter } = visit;
    let hasNews = false;
    const report = (found: string[]) => {
      for (const fault of found)
        if (!faults.has(fault))
          faults.set(fault, `${fault}\n  in ${name}, after ${explorer.trail.slice(-3).join(' > ')}`);
    };
    for (let idle = 0; idle < IDLE_TURNS; idle++) {
      await options.disturb?.(random);
      if (LoadCtrl.view) await game.enterAs();
      try {
        if (isWatchingBattle()) BattleStudio.close();
        else if (isInCity()) enter();
        else if (explorer.tap()) {
          hasNews = true;
          idle = 0;
        }
      } catch (error) {
        report([String((error as Error).stack)]);
      }
      await game.pass(AFTER_TAP_MS);
      explorer.noteTarget();
      seen.add(game.topView());
      report([...unexpectedErrors(), ...(options.inspect?.() ?? [])]);
    }
    if (!(await findWayOut())) {
      const cover = hit(stage, BESIDE);
      report([
        `no way out of ${game.topView() ?? 'the main menu'}; a tap beside it hits ${cover && game.nameOf(cover)}`,
      ]);
      await game.enterAs();
    }
    report([...unexpectedErrors(), ...((await options.audit?.()) ?? [])]);
    // It may have ended behind a window, with untapped buttons below.
    if (hasNews) visits.push(visit);
  }
  return !ONLY && seen.size < LEAST_VIEWS
    ? [`the tour reached only ${seen.size} views`, ...faults.values()]
    : [...faults.values()];
}

function unexpectedErrors(): string[] {
  game.takeErrors(CONNECTION_ENDED);
  // A second shop window is refused with a line in the log.
  game.takeErrors(/^商店已打开/);
  return game.takeErrors();
}

const isWanted = ({ name }: Entrance): boolean => !ONLY || ONLY.some(word => name.includes(word));
const page = (): Node | null => (R.app.menu as { view?: Node } | null)?.view ?? null;
const isInCity = (): boolean => !ViewMgr.view && page()?.constructor.name === 'MainCity';

/** Chooses the taps: new buttons first, then those that lead to a view with new buttons, else mostly the way back. */
class Explorer {
  /** The paths of the latest taps. */
  readonly trail: string[] = [];
  private readonly taps = new Map<string, number>();
  /** The view that each button opened. */
  private readonly targets = new Map<string, string | undefined>();
  /** The views that had untapped buttons when they were last seen. */
  private readonly unfinished = new Set<string | undefined>();

  constructor(private readonly random: () => number) {}

  /** Returns whether there was a new button, or a way to one. */
  tap(): boolean {
    const root = ViewMgr.view ?? page()!;
    const view = game.topView();
    const known = buttonsOf(root);
    const ways = waysOut(root, BACK, known);
    const buttons = [...known]
      .filter(([path, node]) => !TOOLS.test(path) && !ways.includes(node))
      .map(([path, node]) => ({ node, key: node instanceof ItemIcon ? `${view}/item` : path }));
    const fresh = buttons.filter(({ key }) => !this.taps.has(key));
    const leading = buttons.filter(({ key }) => this.leadsOn(key, view));
    if (fresh.length) this.unfinished.add(view);
    else this.unfinished.delete(view);

    const again = this.random() < 0.4 ? buttons : [];
    const choice = this.pick([fresh, leading, again].find(list => list.length) ?? []);
    const node = choice ? choice.node : this.pick(ways);
    const key = choice?.key ?? `${view}/back`;
    this.taps.set(key, (this.taps.get(key) ?? 0) + 1);
    this.trail.push(key);
    game.tapAt(node ? game.middleOf(node) : BESIDE);
    return fresh.length + leading.length > 0;
  }

  /** Call it once the last tap has had its effect. */
  noteTarget(): void {
    this.targets.set(this.trail.at(-1)!, game.topView());
  }

  private leadsOn(key: string, from: string | undefined): boolean {
    const target = this.targets.get(key);
    return target !== from && this.unfinished.has(target) && (this.taps.get(key) ?? 0) < MOST_RETURNS;
  }

  private pick<T>(list: readonly T[]): T | undefined {
    return list[Math.floor(this.random() * list.length)];
  }
}

const BACK = /(close|back|cancel)[^/]*$/i;
const BACK_OR_CONFIRM = /(close|back|cancel|sure|ok|exit|leave)[^/]*$/i;
/** The corner, which windows leave free. Further in, a press may reach the coins of a page. */
const BESIDE = { x: 0, y: 0 };

function backButtonOf(view: Node | null): Node | undefined {
  const { _btn_back, btn_sBack } = (view ?? {}) as Record<string, Node | undefined>;
  return [_btn_back, btn_sBack].find(button => button && canTap(button));
}

/** Goes back to the city as a player would: by back buttons, taps beside windows, and the buttons of dialogs. */
async function findWayOut(): Promise<boolean> {
  for (let turn = 0; turn * AFTER_TAP_MS < WAY_OUT_LIMIT_MS; turn++) {
    if (LoadCtrl.view) await game.enterAs();
    const cityButton = R.app.menu && game.shownNodes(R.app.menu).find(node => node instanceof MainBtnComp);
    if (isInCity() && cityButton && canTap(cityButton)) return true;
    if (isWatchingBattle()) BattleStudio.close();
    else if (!ViewMgr.view && cityButton && canTap(cityButton)) game.tapAt(game.middleOf(cityButton));
    else {
      const ways = waysOut(ViewMgr.view ?? stage, BACK_OR_CONFIRM);
      const way = ways[turn % ways.length];
      game.tapAt(way ? game.middleOf(way) : BESIDE);
    }
    await game.pass(AFTER_TAP_MS);
  }
  return false;
}

/** What may close a view; undefined stands for a tap beside it. */
function waysOut(view: Node, names: RegExp, buttons = buttonsOf(view)): (Node | undefined)[] {
  const named = [...buttons].filter(([path]) => names.test(path));
  return [backButtonOf(view), ...named.map(([, node]) => node), undefined];
}

/** Not behind the curtain, where no player can end a battle. */
function isWatchingBattle(): boolean {
  return game.topView() === 'BattleView' && Boolean(BattleStudio.battleView) && !LoadResView.loadView?.isShow;
}
