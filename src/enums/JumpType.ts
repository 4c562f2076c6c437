/** Links in chat messages. */
export enum JumpType {
  Str = 0,
  Role = 1,
  ItemMore = 2,
  Hero = 3,
  HeroName = 4,
  TeamCopy = 5,
  GuildRecruit = 6,
  Video_Type = 7,
  Video_Data = 8,
  SendCoupon = 9,
  Item = 10,
  OGift = 11,
  JJCTeam = 13,
  MineTeam = 14,
  HeroInfo = 10000,
}
