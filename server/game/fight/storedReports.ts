import { deflateSync, inflateSync } from 'node:zlib';
import type { FightReport } from '#formats/messages/fights';
import { Refusal } from '../../tables/errors';
import type { Game } from '../Game';
import { share } from '../Player';
import { refuse } from '../refuse';

/** For each kind of fight, so that a tournament drops no replay of another mode. The oldest goes first. */
export const MAX_STORED_REPORTS = 300;

/** Reports are compressed because every save writes the whole state. */
export const packReport = (report: FightReport): string => deflateSync(JSON.stringify(report)).toString('base64');

export const unpackReport = (packed: string): FightReport =>
  JSON.parse(inflateSync(Buffer.from(packed, 'base64')).toString());

const storeOf = share('fightReports', () => ({ list: [] as { id: number; type: number; packed: string }[] }));

/** Keeps a report for replays, and returns its id. */
export function storeReport(game: Game, report: FightReport): number {
  const { list } = storeOf(game);
  const id = game.state.nextId();
  list.push({ id, type: report.f, packed: packReport(report) });
  const alike = list.filter(({ type }) => type === report.f);
  if (alike.length > MAX_STORED_REPORTS) list.splice(list.indexOf(alike[0]), 1);
  return id;
}

/** Refuses an id that is unknown or was dropped. */
export function findReport(game: Game, id: number): FightReport {
  const { packed } = storeOf(game).list.find(stored => stored.id === id) ?? refuse(Refusal.NoReplay);
  return unpackReport(packed);
}
