import { JumpType } from '#enums/JumpType';
import type { GItem } from '#formats/records';
import type { Player } from '../Player';
import { roleOf } from '../role';

/** A line that the client builds from a row of `MessageCfg`. */
export interface TemplateLine {
  templateId: number;
  templateFiters: string[];
}

export const template = (templateId: number, ...templateFiters: string[]): TemplateLine => ({
  templateId,
  templateFiters,
});

const FULL_WIDTH: Record<string, string> = { _: '＿', '<': '＜', '>': '＞', '[': '［', ']': '］' };

/** The shown text may be a player's, so it loses the separator and the signs of markup. */
const join = (code: JumpType, shown: string | number, ...args: number[]): string =>
  [code, String(shown).replace(/[_<>[\]]/g, sign => FULL_WIDTH[sign]), ...args].join('_');

/** What fills the placeholders of a template. Those marked "link" go into the template's own "<clk=%s>". */
export const segment = {
  text: (words: string | number) => join(JumpType.Str, words),
  role: (player: Player) => join(JumpType.Role, roleOf(player).nick, player.rid),
  heroName: (cardId: number) => join(JumpType.HeroName, '', cardId),
  item: ({ attr, id }: GItem) => join(JumpType.Item, '', attr, id),
  items: (goods: readonly GItem[]) =>
    join(JumpType.ItemMore, '', ...goods.flatMap(({ attr, id, num }) => [attr, id, num])),
  coupon: (propId: number, code: number, expiry: number, giver: number) =>
    join(JumpType.SendCoupon, '', propId, code, expiry, giver),
  luckGift: ({ attr, id, num }: GItem) => join(JumpType.OGift, '', attr, id, num),
  /** The last segment of a good-luck share: until when it can be claimed. It needs no placeholder. */
  expiry: (time: number) => join(JumpType.Str, time),
  replayKind: (kind: number) => join(JumpType.Video_Type, '', kind),
  mineTeam: (name: string, teamId: number) => join(JumpType.MineTeam, name, teamId),
  arenaTeam: (name: string, teamId: number) => join(JumpType.JJCTeam, name, teamId),
  /** Link. */
  hero: (owner: Player, heroId: number) => join(JumpType.Hero, '', owner.record.serverId, owner.rid, heroId),
  /** Link. */
  replay: (kind: number, reportId: number) => join(JumpType.Video_Data, '', kind, reportId),
  /** Link. */
  guild: (guildId: number) => join(JumpType.GuildRecruit, '', guildId),
  /** Link. */
  dungeonTeam: (teamId: number) => join(JumpType.TeamCopy, '', teamId),
};
