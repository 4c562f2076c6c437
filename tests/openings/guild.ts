import { GuildHandleViewFrom, GuildInputType, GuildPosition } from '#enums/guild';
import type { Openings } from '.';

const role = { rid: 1012, name: '云深不知处', head: 10001, level: 103, showModelId: 0, headFrame: 0 };
const member = { role, lastOfflineTime: 0, post: GuildPosition.Member, power: 300_000, donateSum: 120 };

export default {
  GuildSelectIconView: () => 1,
  GuildHandleView: () => ({ fromView: GuildHandleViewFrom.Manage, roleInfo: member }),
  GuildInputTips: () => ({ type: GuildInputType.Notice }),
  GuildTreasuryBoxInfo: () => 3,
} satisfies Openings;
