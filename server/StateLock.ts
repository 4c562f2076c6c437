import { once } from 'node:events';
import { mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { type AddressInfo, connect, createServer } from 'node:net';
import { dirname } from 'node:path';
import { UserError } from '#formats/UserError';

interface Owner {
  pid: number;
  /** Open as long as the process runs. */
  port: number;
  /** Where its game is. */
  url: string;
}

/** Keeps a state file to one `npm start`: of two, the last to save would undo what was played on the other. */
export class StateLock {
  /** Throws if another server uses the file, or will once it is built. */
  static async take(file: string): Promise<StateLock> {
    const path = `${file}.lock`;
    const owner = read(path);
    // A killed server leaves its lock behind. Another process may have its number since, or its port, but hardly both.
    if (owner && isRunning(owner.pid) && (await isOpen(owner.port)))
      throw new UserError(
        `Another server uses ${file}: process ${owner.pid}, ${owner.url}\nEnd it first, or start with --new.`,
      );
    const listener = createServer(socket => socket.destroy()).unref();
    await once(listener.listen(0, '127.0.0.1'), 'listening');
    return new StateLock(path, (listener.address() as AddressInfo).port);
  }

  private constructor(
    private readonly path: string,
    private readonly port: number,
  ) {
    this.write('still building');
    process.once('exit', () => rmSync(path, { force: true }));
  }

  /** For the message of other starts. */
  write(url: string): void {
    const owner: Owner = { pid: process.pid, port: this.port, url };
    mkdirSync(dirname(this.path), { recursive: true });
    writeFileSync(this.path, JSON.stringify(owner));
  }
}

function read(path: string): Owner | null {
  try {
    return JSON.parse(readFileSync(path, 'utf8'));
  } catch {
    return null;
  }
}

function isRunning(pid: number): boolean {
  try {
    return process.kill(pid, 0);
  } catch (reason) {
    // Of another user.
    return (reason as NodeJS.ErrnoException).code === 'EPERM';
  }
}

async function isOpen(port: number): Promise<boolean> {
  const socket = connect(port, '127.0.0.1');
  try {
    await once(socket, 'connect');
    return true;
  } catch {
    return false;
  } finally {
    socket.destroy();
  }
}
