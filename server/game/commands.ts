import { ProtoDef } from '#enums/ProtoDef';
import { Refusal } from '../tables/errors';
import type { Player } from './Player';
import { refuse } from './refuse';

/** A console command. The chat line "@time sat 20:00" calls the command `time` with "sat" and "20:00". */
export type Command = (player: Player, ...words: string[]) => void;

/** A command whose arguments are whole numbers from 0 up. Anything else is refused. */
export const withNumbers =
  (run: (player: Player, ...values: number[]) => void): Command =>
  (player, ...words) => {
    const values = words.map(Number);
    if (!values.every(value => Number.isSafeInteger(value) && value >= 0)) refuse(Refusal.BadRequest);
    run(player, ...values);
  };

/** Runs a chat line as a console command. False for an ordinary line, and always without `--test`. */
export function command(player: Player, text: string): boolean {
  const [first, ...words] = text.trim().split(/\s+/);
  const name = first.slice(1);
  const run = first.startsWith('@') && player.game.commands.get(name);
  if (!player.game.options.isTest || !run) return false;
  run(player, ...words);
  player.push(ProtoDef.onGMSuccessResp_100003, { gmCmd: name, result: 1 });
  return true;
}
