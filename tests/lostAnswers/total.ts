import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';

/** Each test file leaves its numbers here, and the end of the run adds them up. */
const FOLDER = '.cache/lostAnswers';

export interface Tried {
  screens: number;
  /** Screens that were filled first. */
  choices: number;
  buttons: number;
  /** Buttons that change something on the server. */
  changes: number;
  /** The names of the requests that did so. */
  requests: string[];
  /** The names of all requests that may do so. */
  guarded: string[];
}

export const saveTried = (name: string, tried: Tried): void =>
  writeFileSync(`${FOLDER}/${name}.json`, JSON.stringify(tried));

/** Runs before all tests, and returns what runs after them. */
export default function beforeTests(): () => void {
  rmSync(FOLDER, { recursive: true, force: true });
  mkdirSync(FOLDER, { recursive: true });
  return () => {
    const all = readdirSync(FOLDER).map((file): Tried => JSON.parse(readFileSync(`${FOLDER}/${file}`, 'utf8')));
    const sum = (kind: Exclude<keyof Tried, 'requests' | 'guarded'>) =>
      all.reduce((total, tried) => total + tried[kind], 0);
    const requests = new Set(all.flatMap(tried => tried.requests));
    if (!all.length) return;
    const untried = [...new Set(all.flatMap(tried => tried.guarded))].filter(name => !requests.has(name));
    writeFileSync(`${FOLDER}/untried.txt`, `${untried.join('\n')}\n`);
    console.log(
      `Lost answers: ${sum('screens')} screens, ${sum('choices')} of them filled first; ${sum('buttons')} buttons, ${sum('changes')} change something, by ${requests.size} different requests; ${FOLDER}/untried.txt names ${untried.length} that no screen has sent`,
    );
  };
}
