import type { ServerRecord } from '#formats/platform';
import { SAMPLE_PLAYER } from '../game/role';
import type { Role } from '../State';

const NAMES = `
鹿鸣林 萤火滩 墨水湾 雾铃桥 银月坡 旧灯塔 风吟原 紫穗丘 听潮崖 落星湖
青苔门 石楠谷 霜叶径 晚钟镇 琥珀洞 归雁渡 白桦岭 墨泉井 烛影堂 云脊山
荆棘冠 蓝焰炉 野鸦塔 残卷馆 雨巷口 金雀枝 沉钟沼 露草甸 北风关 夜莺庭
碎镜湾 石像园 暮光台 长歌岸 松脂坊 飞鱼港 镜湖畔 薄荷田 赤狐坳 月见坡
铜铃驿 灰羽崖 星砂渚 极光道 初雪原`
  .trim()
  .split(/\s+/);

type Facts = Pick<ServerRecord, 'status' | 'is_update' | 'is_update_msg' | 'login_status'>;

const RUNNING: Facts = { status: 2, is_update: '0', is_update_msg: '', login_status: 1 };

const MAINTAINED: Partial<Facts> = {
  is_update: '1',
  is_update_msg: `<color=d86601>停机维护中</color>
本服正在更新，预计持续两小时。
更新完成后，每位旅人将收到一份补偿邮件。`,
};

const COMING: Partial<Facts> = {
  status: 0,
  is_update: '1',
  is_update_msg: `<color=d86601>尚未开放</color>
这片土地的雾还没有散去。
开放时间请留意公告。`,
};

/** Servers with a special status, by id. */
const SPECIAL: Record<number, Partial<Facts>> = {
  3: { status: 4 },
  7: MAINTAINED,
  12: { status: 4 },
  18: { status: 4, login_status: 0 },
  26: { status: 4, login_status: 0 },
  33: { status: 3 },
  38: MAINTAINED,
  43: { status: 1 },
  44: { status: 1 },
  45: COMING,
};

/** False for a server that is unknown, not yet open or under maintenance, and for a newcomer to a full one. */
export function admits(serverId: number, hasRole: boolean): boolean {
  const { is_update, login_status } = { ...RUNNING, ...SPECIAL[serverId] };
  const isInService = serverId >= 1 && serverId <= NAMES.length && is_update === '0';
  return isInService && (hasRole || login_status !== 0);
}

/** The list of servers. All of them are this process. */
export const sampleServers = (host: string, port: number): ServerRecord[] =>
  NAMES.map((name, i) => {
    const facts = { ...RUNNING, ...SPECIAL[i + 1] };
    return { id: i + 1, name: `S${i + 1} ${name}`, host, port, ...facts, last_login_time: 0 };
  });

/**
 * The roles that a new account already has. The last played one is the sample player. Their names end in the account's
 * number, but for the first account.
 */
export function sampleRoles(accountNumber: number): Record<number, Role> {
  const suffix = accountNumber > 1 ? accountNumber : '';
  return {
    [SAMPLE_PLAYER.serverId]: {
      nick: `夜读的旅人${suffix}`,
      level: SAMPLE_PLAYER.level,
      head: 'hero1.png',
      last_login_time: 1_700_300_000,
    },
    31: { nick: `石楠与酒${suffix}`, level: 21, head: 'hero7.png', last_login_time: 1_700_200_000 },
    38: { nick: `羽笔不眠${suffix}`, level: 8, head: 'hero12.png', last_login_time: 1_700_100_000 },
  };
}

export const sampleNotice = {
  title: '羽沼来信',
  data: `亲爱的旅人：

雾散了，羽沼迎来新的季节。

<color=d86601>一、新的服务器</color>
“极光道”现已开放，连续七天都有登录礼物，第七天还能领取一名五星英雄。

<color=d86601>二、羽沼的日程</color>
1. 每天中午12点，幸运问答开始。
2. 每晚8点半，世界频道举行全服答题。
3. 公会争霸每周一报名，周二开战。

<color=d86601>三、修复与优化</color>
1. 修复了部分机型上列表滑动不流畅的问题。
2. 战斗录像现在可以分享到公会频道。

愿灯火常伴你的旅途。
——羽沼编辑部`,
};
