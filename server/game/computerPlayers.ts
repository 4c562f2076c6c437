import type { PlayerRecord } from '../State';

/** Computer players have the ids from here on. Those of people begin above 100000. */
const FIRST_RID = 1001;
/** Those without a guild are shown to come from one of so many servers. All are present on every server. */
const HOME_SERVERS = 12;

/** From the highest level to the lowest. */
const NICKS = `
  北境孤星 一剑霜寒 鲸落无声 白夜行舟 提灯看雪 南风知意 墨染青衫 橘子汽水 山海皆可平 追光的鹿
  半糖去冰 云深不知处 铁锅炖大鹅 星河摆渡人 晚来天欲雪 风起长林 猫薄荷 旧城烟雨 拾荒的骑士 三更灯火
  月亮不打烊 苍山负雪 咸鱼翻个身 青柠七分甜 长安故里 逆风的纸鸢 雾里看花 十连看缘分 听雨小楼 野渡无人
  熬夜冠军 松间照 桃桃乌龙 落日飞车手 浮生半日 不吃香菜 枕星入梦 林深见鲸 奶盖小熊 踏雪寻梅
  今天不加班 空山新雨 芝士就是力量 小满未满 远山如黛 快乐小海獭 陌上花开 一只柯基 清风徐来 薄荷微凉
  路过的勇者 糯米团子 初见如故 慢慢来 向阳而生 蜗牛快跑 晴天娃娃 阿布 萌新求带 麦田守夜人`
  .trim()
  .split(/\s+/);

/** This many have levels from 112 down, near the sample player's. The others range from level 10 up to them. */
const VETERANS = 36;

function levelAt(index: number): number {
  if (index < VETERANS) return 112 - Math.round(index * 0.8);
  return 10 + (NICKS.length - 1 - index) * 3;
}

export interface ComputerPlayer {
  nick: string;
  level: number;
  vipLevel: number;
}

/** Who the computer players are at the start, by role id. From there on they are kept like any player. */
export const COMPUTER_PLAYERS: ReadonlyMap<number, ComputerPlayer> = new Map(
  NICKS.map((nick, index) => {
    const level = levelAt(index);
    return [FIRST_RID + index, { nick, level, vipLevel: Math.floor(level / 25) + ((index * 3) % 5) }];
  }),
);

/** No account has the empty open id, so nobody logs in as a computer player. */
export const computerRecord = (rid: number, created: number): PlayerRecord => ({
  rid,
  openId: '',
  serverId: 1 + (rid % HOME_SERVERS),
  created,
  kept: {},
});
