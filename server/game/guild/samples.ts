import { GuildPosition } from '#enums/guild';
import { GuildLogText } from '../../tables/guild';
import { COMPUTER_PLAYERS } from '../computerPlayers';
import type { Game } from '../Game';
import { SAMPLE_PLAYER } from '../role';
import { DAY, HOUR } from '../time/calendar';
import { addBox } from './boxes';
import type { Guild, Member } from './guilds';

interface Sample extends Pick<Guild, 'name' | 'level' | 'notice' | 'limitLevel'> {
  /** Role ids of computer players: the president, an official, then the members. */
  rids: number[];
  /** Its officers answer each application themselves, a little later. */
  isChoosy?: true;
}

/** The sample player is in the first. Computer players who are in none apply to the guilds that people lead. */
const SAMPLES: readonly Sample[] = [
  {
    name: '羽毛与灯笼',
    level: 6,
    limitLevel: 20,
    notice: '欢迎回家！每天记得捐献、打冒险首领，争霸开战时请全员出手。',
    rids: [1003, 1008, 1012, 1014, 1019, 1021, 1025, 1029, 1033, 1038, 1042, 1047],
  },
  {
    name: '北境之盾',
    level: 8,
    limitLevel: 80,
    notice: '冲击王者联赛，只收每天上线的伙伴。',
    rids: [1001, 1002, 1006, 1010, 1016, 1022, 1028, 1034],
    isChoosy: true,
  },
  {
    name: '石楠骑士团',
    level: 7,
    limitLevel: 22,
    notice: '来了就是一家人，有问题尽管问。',
    rids: [1004, 1007, 1013, 1018, 1024, 1031, 1040],
  },
  {
    name: '星河旅团',
    level: 5,
    limitLevel: 40,
    notice: '寻宝发现首领请喊一声，大家一起打。',
    rids: [1005, 1015, 1020, 1027, 1035, 1043],
    isChoosy: true,
  },
  { name: '月下酒馆', level: 4, limitLevel: 22, notice: '休闲养老，聊天为主。', rids: [1009, 1023, 1032, 1039, 1045] },
  { name: '风语者', level: 3, limitLevel: 30, notice: '三天不上线请先请假。', rids: [1017, 1026, 1037, 1046] },
  { name: '干饭小分队', level: 2, limitLevel: 1, notice: '先吃饭，再打首领。', rids: [1036, 1044, 1049, 1052] },
  { name: '萌新互助会', level: 1, limitLevel: 1, notice: '新人互相帮助，一起升级！', rids: [1048, 1051, 1053, 1055] },
];

/** The fields that every new guild starts with. */
export const emptyGuild = () => ({
  level: 1,
  exp: 0,
  limitLevel: 1,
  autoJoin: false,
  autoJoinLv: 1,
  members: [],
  applications: [],
  log: [],
  boxes: [],
  recruited: 0,
  missionBid: 0,
  riskStatus: false,
});

function sampleMember(rid: number, index: number, level: number): Member {
  const post = [GuildPosition.President, GuildPosition.Official][index] ?? GuildPosition.Member;
  return { rid, post, donateSum: level * 10 * (8 + ((1060 - rid) % 37)) };
}

const plainGuilds = (game: Game): Guild[] =>
  SAMPLES.map(({ rids, isChoosy, ...facts }, index) => ({
    ...emptyGuild(),
    ...facts,
    id: index + 1,
    serverId: index || SAMPLE_PLAYER.serverId,
    isSample: true,
    flagId: index + 1,
    exp: facts.level * 130,
    autoJoin: !isChoosy,
    autoJoinLv: facts.limitLevel,
    members: rids.map((rid, place) => sampleMember(rid, place, facts.level)),
    log: rids.map((rid, place) => ({
      tid: place ? GuildLogText.Joined : GuildLogText.Founded,
      createTime: game.now - Math.round((rids.length - place) * 17.3 * HOUR) - rid,
      fiters: [COMPUTER_PLAYERS.get(rid)!.nick],
    })),
  }));

export function sampleGuilds(game: Game): Guild[] {
  const { now } = game;
  const guilds = plainGuilds(game);
  for (const guild of guilds)
    for (const [place, hours] of [30, 9, 2].entries())
      addBox(guild, guild.members[place].rid, now - hours * HOUR - 977);
  guilds[0].autoJoinLv = 95;
  guilds[0].applications = [1030, 1041].map(rid => ({ rid, time: now }));
  // The members of this one may impeach their president.
  guilds[6].members[0].awaySince = now - 9 * DAY;
  return guilds;
}
