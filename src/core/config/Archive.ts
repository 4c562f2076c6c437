import { GameConst } from '#client/GameConst';
import { DotPlatformUtils, type ELoginDotType } from '#client/net/DotPlatformUtils';
import { files, fromUtf8, spread, unzip } from '#engine';
import { alog, sayError } from '../common/log';

/** What an entry of a data archive holds. */
export interface Entry {
  name: string;
  /** Rows of cells. */
  data: unknown[][];
}

/** The bytes that are parsed in one frame: some 20 ms on a desktop machine. */
const BYTES_IN_FRAME = 2 ** 19;

/** How far a new account is, and how far a new role of an old one. */
type Dots = readonly [account: ELoginDotType, role: ELoginDotType];

/** Data loaded at each login: a zip archive with one JSON file per table. */
export abstract class Archive {
  protected abstract readonly file: 'config' | 'language';
  protected abstract readonly loaded: Dots;
  protected abstract readonly read: Dots;
  /** Counts the logins, so that an archive that comes after the next one's has begun changes nothing. */
  private readings = 0;

  /** Calls back when everything is read, or `failed` when the archive can't be had. */
  loadConfig(callback: () => void, context: unknown, failed?: () => void): void {
    const reading = ++this.readings;
    const address = GameConst.configHost(this.file);
    alog('url', address);
    files.loadArchive(address, this, (data: ArrayBuffer | null) => {
      if (reading !== this.readings) return;
      if (data) this.onLoadComplete(callback, context, data, failed);
      else failed?.call(context);
    });
  }

  onLoadComplete(callback: () => void, context: unknown, data: ArrayBuffer | Uint8Array, failed?: () => void): void {
    const reading = ++this.readings;
    report(this.loaded);
    unzip(data, entries => {
      if (reading !== this.readings) return;
      if (!entries) {
        failed?.call(context);
        return;
      }
      this.begin();
      const done = () => {
        report(this.read);
        callback.call(context);
      };
      spread(this.readEntries(entries, reading, done), BYTES_IN_FRAME);
    });
  }

  private *readEntries(
    entries: ReadonlyMap<string, Uint8Array>,
    reading: number,
    done: () => void,
  ): Generator<number, void> {
    for (const [name, bytes] of entries) {
      if (name.lastIndexOf('/') > 0 || !bytes.length) continue;
      this.readEntry(name, bytes);
      yield bytes.length;
      if (reading !== this.readings) return;
    }
    done();
  }

  /** A damaged entry does not affect the others. */
  private readEntry(name: string, bytes: Uint8Array): void {
    try {
      this.parseText(fromUtf8(bytes));
    } catch (reason) {
      sayError(reason);
      sayError('config', name);
    }
  }

  parseText(text: string): void {
    this.parse(JSON.parse(text));
  }

  protected begin(): void {}
  protected abstract parse(entry: Entry): void;
}

const report = ([account, role]: Dots): void => DotPlatformUtils.loginDot(GameConst.IsNewAccount ? account : role);
