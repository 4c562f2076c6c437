import type { Published } from '#client/main';

/** Absent until the launcher has loaded, and in a mini-game host, whose game runs in a worker. */
const launcher = globalThis as unknown as Partial<Published>;
const PLAYED = 'played before the reload';
const PAUSE_MS = 20;

const { build } = document.currentScript!.dataset;
let news: EventSource;

/** Reloads the page when the local server has another build than the page's own. */
function follow(): void {
  news?.close();
  news = new EventSource('reload');
  news.onmessage = ({ data }) => {
    // Browsers allow a server six connections from all tabs together, so hidden ones only look once.
    if (document.hidden) news.close();
    if (data === build) return;
    // Still true in the game. Another change may come while the page goes back into it.
    if (launcher.LoadCtrl?.isLoginClick) sessionStorage.setItem(PLAYED, 'yes');
    location.reload();
  };
}

document.addEventListener('visibilitychange', follow);
follow();

/** Presses start as soon as the start screen allows it. */
function enterAgain(): void {
  const { view, serverData } = launcher.LoadCtrl ?? {};
  if (view && serverData) view.onLogin();
  if (launcher.LoadCtrl?.isLoginClick) sessionStorage.removeItem(PLAYED);
  else setTimeout(enterAgain, PAUSE_MS);
}

if (sessionStorage.getItem(PLAYED)) enterAgain();
