import { EMineGameType, EMineType, MineSetting } from '#enums/MineEnums';
import { monsterGroups } from './battle/monsters';
import { defineRefusals } from './errors';
import { certainDrop, gold, prop } from './give';
import { idsOf } from './ids';
import { Item } from './items';
import { inWords } from './lines';
import type { Seeds } from './seeds';
import { NUMBERS } from './settings';

const id = idsOf('mineWar');

export const mineRefusals = defineRefusals('mineWar', {
  Closed: '矿区今日未开放',
  NotHeld: '这不是你的矿脉',
  OwnMine: '不能抢夺自己的矿脉',
  Protected: '矿脉正在保护中，请稍后再来',
  SlotsFull: '占领的矿脉已达上限',
  Guarding: '有英雄或图腾正在守矿',
  TooSoon: '刚刚收取过，请稍后再来',
  Fog: '迷雾还未散去，请稍后再刷新',
  NoLineUp: '请先设置团队矿区的阵容',
  InTeam: '已经在矿洞队伍中了',
  TooWeak: '战力未达到队伍的要求',
  TeamGone: '队伍已解散或已进入矿区',
  NotReady: `需要${inWords(NUMBERS[MineSetting.T_TeamMemberCount])}名队员都做好准备`,
  OnMap: '队伍已进入矿区',
  NotInvited: '邀请已经失效',
});

const { Crystal, Gold, Silver, Copper, Iron } = EMineType;

/** The kinds on a map, by `gps`: from the back of the cavern to its mouth. */
const LAYOUT = [Crystal, Gold, Gold, Silver, Copper, Copper, Iron];

/** For the first single map: the mine coins of an hour, the minutes until it is full, the monsters' power. */
const KINDS = {
  [Crystal]: { coins: 60, timeUp: 480, power: 70_000 },
  [Gold]: { coins: 45, timeUp: 360, power: 48_000 },
  [Silver]: { coins: 35, timeUp: 300, power: 32_000 },
  [Copper]: { coins: 25, timeUp: 240, power: 22_000 },
  [Iron]: { coins: 20, timeUp: 180, power: 15_000 },
};

/** The first map of a mode suits a player who has just reached it, the second the sample player. */
const MAPS = [
  { mode: EMineGameType.SingleMine, mapId: 1, wealth: 1, strength: 1 },
  { mode: EMineGameType.SingleMine, mapId: 2, wealth: 2, strength: 4 },
  { mode: EMineGameType.TeamMine, mapId: 1, wealth: 1.2, strength: 1.4 },
  { mode: EMineGameType.TeamMine, mapId: 2, wealth: 2.4, strength: 4.4 },
];

const mines = MAPS.flatMap(({ mode, mapId, wealth, strength }) =>
  LAYOUT.map((type, i) => {
    const key = mode * 1000 + mapId * 100 + i + 1;
    const { coins, timeUp, power } = KINDS[type];
    return {
      mode,
      coins: Math.round(coins * wealth),
      power: Math.round(power * strength),
      row: { id: key, mapId, type, produce: id(key), npcId: id(key), gps: i + 1, timeUp },
    };
  }),
);

export const monsterPowerOf = (temId: number): number => mines.find(({ row }) => row.id === temId)!.power;

const rowsOf = (wanted: EMineGameType) => mines.filter(({ mode }) => mode === wanted).map(({ row }) => row);

/** Schedules read "second minute hour day month weekdays". */
const EVERY_DAY = '0 0 0 ? * SUN,MON,TUE,WED,THU,FRI,SAT';

const mineWar: Seeds = {
  MineZoneCfg: [EMineGameType.SingleMine, EMineGameType.TeamMine].map(mode => ({ id: mode, actBeginCron: EVERY_DAY })),
  MineCfg: rowsOf(EMineGameType.SingleMine),
  MineTeamCfg: rowsOf(EMineGameType.TeamMine),
  // The output of one hour.
  DropCfg: mines.map(({ row, coins }) =>
    certainDrop(row.produce, [
      prop(Item.MineCoin, coins),
      gold(coins * 200),
      ...(row.type <= Gold ? [prop(Item.CrystalPowder, Math.round(coins / 5))] : []),
    ]),
  ),
};

export default [
  mineWar,
  monsterGroups(mines.map(({ row, power }) => ({ id: row.npcId, power, camp: 1 + (row.gps % 5), atTopLevel: true }))),
  mineRefusals.seeds,
];
