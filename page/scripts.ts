/** The first scripts to load, and the version string that busts the browser's cache. */
export interface Manifest {
  ResVer: number;
  loadList: string[];
}

/** A download has failed after this time without data from any: on a slow line they may come one after the other. */
const STALLED_MS = 15_000;
const CHECK_MS = 1000;
const ATTEMPTS = 2;
const PAUSE_MS = 1000;
/** For a script that is in the browser's cache. */
const RUN_LIMIT_MS = 60_000;

let version = 0;

/** The manifest itself is never taken from a cache. */
export async function loadManifest(): Promise<Manifest> {
  // The page names that of its own release.
  const file = await download(`${document.body.dataset.manifest}?v=${Date.now()}`);
  const manifest: Manifest = JSON.parse(await file.text());
  version = manifest.ResVer;
  return manifest;
}

/** Tries twice. */
async function download(url: string, cache?: RequestCache): Promise<Blob> {
  for (let attempt = 1; ; attempt++) {
    try {
      return await receive(url, cache);
    } catch (reason) {
      if (attempt === ATTEMPTS) throw reason;
      await new Promise(next => setTimeout(next, PAUSE_MS));
    }
  }
}

/** How many pieces of data have come, of all downloads. */
let pieces = 0;

async function receive(url: string, cache?: RequestCache): Promise<Blob> {
  const abort = new AbortController();
  let known = pieces;
  // Counts only while the device is awake: asleep, it gets no data.
  let silentMs = 0;
  const watch = setInterval(() => {
    silentMs = pieces === known ? silentMs + CHECK_MS : 0;
    known = pieces;
    if (silentMs >= STALLED_MS) abort.abort();
  }, CHECK_MS);
  try {
    const reply = await fetch(url, { signal: abort.signal, cache });
    if (!reply.ok) throw new Error(`${url}: ${reply.status}`);
    const chunks: Uint8Array<ArrayBuffer>[] = [];
    const reader = reply.body!.getReader();
    for (let next = await reader.read(); !next.done; next = await reader.read()) {
      chunks.push(next.value);
      pieces++;
    }
    return new Blob(chunks);
  } finally {
    clearInterval(watch);
  }
}

/** The scripts that are in the browser's cache, or on their way. */
const arrivals = new Map<string, Promise<void>>();

/**
 * Brings a script into the browser's cache. A script element could not tell a slow download from one that has stopped for
 * good.
 */
function fetchScript(url: string): Promise<void> {
  const known = arrivals.get(url);
  if (known) return known;
  const arrival = download(url).then(() => {});
  arrivals.set(url, arrival);
  arrival.catch(() => arrivals.delete(url));
  return arrival;
}

const addressOf = (src: string): string => `${src}?v=${version}`;

/** Loads and runs one script. Scripts added together run in the order of adding. */
function loadSingleScript(src: string, callback: (loaded: boolean) => void): void {
  const script = document.createElement('script');
  script.src = src;
  script.async = false;
  const end = (loaded: boolean) => {
    clearTimeout(limit);
    script.onload = script.onerror = null;
    script.remove();
    callback(loaded);
  };
  const limit = setTimeout(end, RUN_LIMIT_MS, false);
  script.onload = () => end(true);
  script.onerror = () => end(false);
  document.body.append(script);
}

/** Loads scripts in parallel, runs them in order, and reports whether all of them loaded and have set that global. */
export async function loadScript(
  list: readonly string[],
  callback: (complete: boolean) => void,
  global: string,
): Promise<void> {
  const urls = list.map(addressOf);
  try {
    await Promise.all(urls.map(fetchScript));
  } catch {
    callback(false);
    return;
  }
  let left = urls.length;
  let complete = true;
  for (const url of urls) {
    loadSingleScript(url, loaded => {
      complete &&= loaded;
      if (--left > 0) return;
      if (!complete || global in globalThis) callback(complete);
      else renew(urls).then(() => callback(false));
    });
  }
}

/** Replaces scripts in the browser's cache. One came damaged, and would stay there for a year. */
const renew = (urls: readonly string[]) => Promise.allSettled(urls.map(url => download(url, 'reload')));

/** Downloads scripts that will run later. */
export function fetchAhead(list: readonly string[]): void {
  for (const src of list) fetchScript(addressOf(src)).catch(() => {});
}
