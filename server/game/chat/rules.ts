import { ChatType } from '#enums/chat';
import type { EFuncType } from '#enums/EFuncType';
import { Setting } from '#enums/settings';
import { tables } from '../../tables';
import { chatRefusals } from '../../tables/chat';
import { Refusal } from '../../tables/errors';
import { friendRefusals } from '../../tables/friends';
import { checkOpen } from '../functions';
import { keep, type Player } from '../Player';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { setting } from '../setting';

/** The settings that map a player's level to the seconds between two lines. */
const COOL_DOWNS: Partial<Record<ChatType, number>> = {
  [ChatType.Server]: Setting.ServerChatPause,
  [ChatType.World]: Setting.WorldChatPause,
  [ChatType.Faction]: Setting.GuildChatPause,
  [ChatType.Friend]: Setting.PrivateChatPause,
};
/** The client counts from its tap, in whole seconds, and the line before may have travelled longer. */
const SLACK_SECONDS = 2;

/** When the player last wrote, by channel. */
const lastLinesOf = keep('chatCoolDowns', (): Record<number, number> => ({}));

export const isBlocked = (listener: Player, sender: Player): boolean =>
  listener.game.relations?.blocks(listener, sender) ?? false;

/** The player whom a private line or a gift is for. Refuses where none may be sent. */
export function checkPartner(player: Player, rid: number): Player {
  const partner = player.game.find(rid);
  if (!partner || partner === player) refuse(Refusal.BadRequest);
  if (roleOf(partner).level < setting(Setting.PrivateChatLevel)) refuse(chatRefusals.codes.PartnerLevel);
  if (isBlocked(player, partner)) refuse(friendRefusals.codes.BlockedByYou);
  if (isBlocked(partner, player)) refuse(chatRefusals.codes.Blocked);
  return partner;
}

function coolDownOf(player: Player, type: ChatType): number {
  const steps = Object.entries(tables.GlobalCfg.get(COOL_DOWNS[type] ?? 0)?.mapValue ?? {});
  const step = steps.findLast(([level]) => roleOf(player).level >= Number(level)) ?? steps[0];
  return step?.[1] ?? 0;
}

/** Line breaks become blanks: a few of them would fill everybody's window. */
export const onOneLine = (text: string): string => text.replace(/[\r\n]+/g, ' ');

/** The line as others get it. */
export function lineFrom(text: string): string {
  if (!text || [...text].length > setting(Setting.MessageLength)) refuse(Refusal.BadRequest);
  return onOneLine(text);
}

/** Refuses a player who may not write in a channel now. Otherwise it starts the cool-down, so call it last. */
export function takeTurn(player: Player, type: ChatType, needed: EFuncType): void {
  checkOpen(player, needed);
  const { now } = player.game;
  const lastLines = lastLinesOf(player);
  if (now + SLACK_SECONDS < (lastLines[type] ?? 0) + coolDownOf(player, type)) refuse(chatRefusals.codes.TooFast);
  lastLines[type] = now;
}
