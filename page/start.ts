import type { LaunchQuery } from '#client/GameConst';
import type { Published } from '#client/main';
import { platforms } from './platforms';
import { fetchAhead, loadManifest, loadScript } from './scripts';

/** The globals that the launcher sets. */
const launcher = globalThis as unknown as Published;

/** A query parameter of the page's address, not decoded. */
export function GetQueryString(name: string): string | null {
  const pieces = location.href.split('?')[1]?.split('&') ?? [];
  const found = pieces.map(piece => piece.split('=')).find(([key]) => key === name);
  return found?.[1] ?? null;
}

/** Loads the launcher and starts it. */
export async function start(): Promise<void> {
  // `support.js` has looked at the browser.
  if (!tooOld().hidden) return;
  fault().hidden = true;
  const manifest = await loadManifest().catch(() => null);
  if (!manifest) showFault();
  else loadScript(manifest.loadList, complete => (complete ? onScriptLoaded() : showFault()), 'hasRelease');
}

/** All scripts have run: applies the address's settings and starts the launcher. */
export function onScriptLoaded(): void {
  const { ClientMain, GameConst, ResMgr } = launcher;
  ResMgr.loadScript = loadScript;
  ResMgr.showFault = showFault;
  ResMgr.showTooOld = () => {
    tooOld().hidden = false;
  };
  ResMgr.onScreen = onScreen;
  const known = platforms(location.origin);
  const qd = GetQueryString('qd') ?? '';
  Object.assign(GameConst, Object.hasOwn(known, qd) ? known[qd] : known.test);
  Object.assign(GameConst, { DEBUG: true, showGM: true, isProto: false, isShowAccount: true });
  readAddress();
  new ClientMain();
}

/** An empty value counts as absent. */
function readAddress(): void {
  const { ALocalData, GameConst } = launcher;
  const read = (name: string, take: (value: string) => void) => {
    const value = GetQueryString(name);
    if (value) take(value);
  };
  const isOn = (value: string) => Number(value) === 1;
  read('platform', value => {
    GameConst.platform = value;
  });
  read('superOpenId', super_open_id => {
    GameConst.platformOther = { super_open_id };
  });
  read('gm', value => {
    GameConst.showGM = isOn(value);
  });
  read('openId', value => {
    ALocalData.m_sOpenId = value;
  });
  read('isAutoLogin', value => {
    GameConst.isAutoLogin = isOn(value);
  });
  const invitation: LaunchQuery = {};
  for (const name of ['I', 'R', 'N', 'T', 'S', 'O', 'C', 'P', 'E'] as const) {
    read(name, value => {
      invitation[name] = value;
    });
  }
  GameConst.parseQuery(invitation);
}

/** The page shows it by itself as long as no start script has come. */
const fault = (): HTMLElement => document.getElementById('fault')!;

const tooOld = (): HTMLElement => document.getElementById('old')!;

/** Shows the error for a script or table that failed to load. */
function showFault(): void {
  fault().style.animation = 'none';
  fault().hidden = false;
}

/** The start screen is visible: fades the page's own picture of it and prefetches the rest of the game. */
function onScreen(): void {
  document.getElementById('sign')!.hidden = true;
  fetchAhead(launcher.GameConst.asynchScripts);
  launcher.ResMgr.loadAhead();
}
