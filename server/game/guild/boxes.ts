import { GuildSetting, GuildTreasuryType } from '#enums/guild';
import type { GItem } from '#formats/records';
import { BOX_PRIZES } from '../../tables/guild';
import { GUILD } from '../../tables/rules';
import { COMPUTER_PLAYERS } from '../computerPlayers';
import type { Game } from '../Game';
import type { Player } from '../Player';
import { setting } from '../setting';
import { DAY, HOUR } from '../time/calendar';
import type { Guild, TreasuryBox } from './guilds';

const OPEN_SECONDS = GUILD.boxHours * HOUR;
/** How long a box stays in the list. */
const LISTED_SECONDS = 3 * DAY;

/** The prizes take turns, so that the claims of one box differ. */
export const nextPrizeOf = ({ index, claims }: TreasuryBox): GItem[] => [
  BOX_PRIZES[(index + claims.length) % BOX_PRIZES.length],
];

/** Every second computer player of the guild takes a share at once. */
export function addBox(guild: Guild, buyer: number, bought: number): void {
  const box: TreasuryBox = { index: (guild.boxes.at(-1)?.index ?? 0) + 1, buyer, bought, claims: [] };
  for (const [place, { rid }] of guild.members.entries())
    if (COMPUTER_PLAYERS.has(rid) && place % 2 === 0) box.claims.push({ rid, time: bought, goods: nextPrizeOf(box) });
  guild.boxes = [...guild.boxes.filter(old => bought < old.bought + LISTED_SECONDS), box];
}

/** The newest first. */
export const listedBoxes = ({ now }: Game, guild: Guild): TreasuryBox[] =>
  guild.boxes.filter(({ bought }) => now < bought + LISTED_SECONDS).reverse();

/** A box whose shares are all taken counts as expired. */
export function boxStateOf({ rid, game }: Player, { bought, claims }: TreasuryBox): GuildTreasuryType {
  if (claims.some(claim => claim.rid === rid)) return GuildTreasuryType.Received;
  const isOpen = game.now < bought + OPEN_SECONDS && claims.length < setting(GuildSetting.BoxClaims);
  return isOpen ? GuildTreasuryType.CanReceive : GuildTreasuryType.Overdue;
}
