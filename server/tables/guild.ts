import { GuildPermiss, GuildPosition } from '#enums/guild';
import { GUILD_FLAG_COUNT } from '#formats/guildMap';
import type { Seeds } from './seeds';

/** The language texts of the daily record's lines. */
export enum GuildLogText {
  Founded = 5000501,
  Joined,
  Left,
  Expelled,
  Appointed,
  Demoted,
  HandedOver,
  Donated,
  LevelReached,
  Renamed,
  NoticeChanged,
  ImpeachmentBegun,
  Impeached,
  BoxBought,
}

const { Appoint, Demotion, KickOut, Notice, Recruit, JoinLevel, FixName, FixFlag, Dismiss, Appy, Retire } =
  GuildPermiss;

const post = (postId: GuildPosition, name: string, rights: GuildPermiss[]) => ({
  postId,
  name,
  ...Object.fromEntries(rights.map(right => [right, 1])),
});

const LEVEL_COUNT = 12;

const guild: Seeds = {
  SociatyPostCfg: [
    post(GuildPosition.President, '会长', [
      Appoint,
      Demotion,
      KickOut,
      Notice,
      Recruit,
      JoinLevel,
      FixName,
      FixFlag,
      Dismiss,
      Appy,
      Retire,
    ]),
    post(GuildPosition.Official, '官员', [KickOut, Notice, Recruit, Appy]),
    post(GuildPosition.Member, '成员', []),
  ],
  SociatyUpCfg: Array.from({ length: LEVEL_COUNT }, (_, i) => ({
    level: i + 1,
    num: 15 + 2 * i,
    upNum: 200 + 100 * i * (i + 1),
  })),
  SociatyFlagCfg: Array.from({ length: GUILD_FLAG_COUNT }, (_, i) => ({
    flagId: i + 1,
    flagIcon: `flag_${i + 1}.png`,
  })),
};

export default guild;
