/** The first scripts to load, and the version string that busts the browser's cache. */
export interface Manifest {
  ResVer: number;
  loadList: string[];
}

let version = 0;

/** The manifest itself is never taken from a cache. */
export async function loadManifest(): Promise<Manifest> {
  const reply = await fetch(`manifest.json?v=${Date.now()}`);
  const manifest: Manifest = await reply.json();
  version = manifest.ResVer;
  return manifest;
}

/** Loads and runs one script. Scripts added together run in the order of adding. */
function loadSingleScript(src: string, callback: (loaded: boolean) => void): void {
  const script = document.createElement('script');
  script.src = src;
  script.async = false;
  const end = (loaded: boolean) => {
    script.remove();
    callback(loaded);
  };
  script.onload = () => end(true);
  script.onerror = () => end(false);
  document.body.append(script);
}

/** Loads scripts in parallel, runs them in order, and reports whether all of them loaded. */
export function loadScript(list: readonly string[], callback: (complete: boolean) => void): void {
  let left = list.length;
  let complete = true;
  for (const src of list) {
    loadSingleScript(`${src}?v=${version}`, loaded => {
      complete &&= loaded;
      if (--left === 0) callback(complete);
    });
  }
}

/** Prefetches scripts that will run later. */
export function fetchAhead(list: readonly string[]): void {
  for (const src of list) {
    const link = document.createElement('link');
    Object.assign(link, { rel: 'prefetch', as: 'script', href: `${src}?v=${version}` });
    document.head.append(link);
  }
}
