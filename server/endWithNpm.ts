import { readFileSync } from 'node:fs';

const INTERVAL_MS = 500;

/**
 * Ends this process when npm is gone, because not every signal that ends npm reaches it: it has another parent then, or
 * the shell has through which npm has started it. On Windows a process keeps its parent's number.
 */
export function endWithNpm(): void {
  if (!process.env.npm_lifecycle_event || process.platform === 'win32') return;
  const { ppid } = process;
  let npm = '';
  setInterval(() => {
    // A failure to look, for instance because too many files are open, must not end a game that somebody plays.
    const now = parentOfShell(ppid) ?? npm;
    npm ||= now;
    if (process.ppid !== ppid || now !== npm) process.exit(0);
  }, INTERVAL_MS);
}

/** Undefined where npm has started this process without a shell, or the system doesn't tell. */
function parentOfShell(pid: number): string | undefined {
  try {
    return /^\d+ \(sh\) \w (\d+)/.exec(readFileSync(`/proc/${pid}/stat`, 'utf8'))?.[1];
  } catch {
    return undefined;
  }
}
