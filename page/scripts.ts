/** Which scripts the page begins with, and the version under which browsers keep them. */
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

/** Runs one script. Those that are added together run in the order in which they were added. */
export function loadSingleScript(src: string, callback: (loaded: boolean) => void): void {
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

/** Loads scripts side by side, runs them in their order, and tells at the end whether all of them came. */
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

/** Lets the browser bring scripts that will run later. */
export function fetchAhead(list: readonly string[]): void {
  for (const src of list) {
    const link = document.createElement('link');
    Object.assign(link, { rel: 'prefetch', as: 'script', href: `${src}?v=${version}` });
    document.head.append(link);
  }
}
