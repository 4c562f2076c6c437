import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

const ANSWER_MS = 3000;

/** Keeps a state file to one `npm start`: of two, the last to save would undo what was played on the other. */
export class StateLock {
  /** Throws if another server uses the file. */
  static async take(file: string): Promise<StateLock> {
    const path = `${file}.lock`;
    const [pid, url] = read(path);
    // A killed server leaves its lock behind. In a container its number goes to another process at the next start.
    if (isRunning(pid) && (await answers(url)))
      throw new Error(`Another server uses ${file}: process ${pid}, ${url}\nEnd it first, or start with --new.`);
    return new StateLock(path);
  }

  private constructor(private readonly path: string) {
    process.once('exit', () => rmSync(path, { force: true }));
  }

  /** Where other starts find the server. */
  tell(url: string): void {
    mkdirSync(dirname(this.path), { recursive: true });
    writeFileSync(this.path, `${process.pid} ${url}`);
  }
}

function read(path: string): [pid: number, url: string] {
  try {
    const [pid, url] = readFileSync(path, 'utf8').split(' ');
    return [Number(pid), url];
  } catch {
    return [0, ''];
  }
}

function isRunning(pid: number): boolean {
  try {
    return pid > 0 && process.kill(pid, 0);
  } catch {
    return false;
  }
}

const answers = (url: string): Promise<boolean> =>
  fetch(url, { method: 'HEAD', signal: AbortSignal.timeout(ANSWER_MS) }).then(
    () => true,
    () => false,
  );
