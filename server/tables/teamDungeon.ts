import { EFuncType } from '#enums/EFuncType';
import { GuideModelShow } from '#enums/guide';
import { HEROES_PER_MEMBER, TEAM_SIZE } from '#enums/teamDungeon';
import type { Boss } from '#formats/bosses';
import { ledByBosses } from './battle/bosses';
import { monsterGroups } from './battle/monsters';
import { defineRefusals } from './errors';
import { diamonds, gold, prop } from './give';
import { guideRows, point, talk, toCity } from './guideRows';
import { idsOf } from './ids';
import { Item } from './items';
import { inWords } from './lines';
import type { Seeds } from './seeds';
import { upTo } from './upTo';

const id = idsOf('teamDungeon');
const COPIES = 60;
const OPEN_LEVEL = 38;

export const teamRefusals = defineRefusals('teamDungeon', {
  InTeam: '已经在队伍中了',
  NotInTeam: '你不在队伍中',
  Locked: '还没有解锁这一关',
  Picking: '队伍正在选择英雄',
  NoPick: '英雄选择已经结束',
  NotFull: `需要${inWords(TEAM_SIZE)}名队员，点击空位可以雇佣或邀请`,
  NotReady: '还有队员没有准备',
  SlotsEmpty: `请先上阵${inWords(TEAM_SIZE * HEROES_PER_MEMBER)}名英雄`,
  TooFewHeroes: `至少拥有${inWords(HEROES_PER_MEMBER)}名英雄才能参加地宫`,
  HasHired: '队伍中有雇佣的玩家，不能这样做',
  NotInvited: '邀请已经失效',
  Refused: '这支队伍刚刚拒绝了你，请稍后再试',
});

/** The monsters' power. The first copy suits a player who has just reached the dungeon. */
export const powerOfCopy = (copyId: number): number => Math.round(220 * 1.057 ** (copyId - 1)) * 100;

/** The guardians of ten copies. Then the first one comes again, stronger. */
const GUARDIANS: Boss[] = [
  'toad_violet',
  'boar_frost',
  'treant_red',
  'yeti_ash',
  'wyvern_black',
  'colossus_lava',
  'toad_green',
  'yeti_snow',
  'colossus_void',
  'demon',
];

const copyIds = upTo(COPIES);
const monsters = ledByBosses(
  monsterGroups(
    copyIds.map(copyId => ({ id: id(copyId), power: powerOfCopy(copyId), camp: 1 + (copyId % 5), boss: 'front' })),
  ),
  group => GUARDIANS[(group - id(1)) % GUARDIANS.length],
);

/** The card of a copy's guardian, who stands in the second slot. */
function guardianOf(index: number) {
  const { m2 } = monsters.MonsterGroupCfg![index];
  return monsters.MonsterCfg!.find(monster => monster.id === m2)!.cardId;
}

const dungeon: Seeds = {
  TeamCfg: copyIds.map((copyId, i) => ({
    id: copyId,
    nextId: copyId < COPIES ? copyId + 1 : 0,
    monsterId: id(copyId),
    monsterModel: guardianOf(i),
    reward: [
      prop(Item.CrystalPowder, 40 + 6 * copyId),
      prop(Item.TotemBlood, 20 + 3 * copyId),
      gold(20_000 + 6000 * copyId),
    ],
  })),
  TeamAchCfg: [1, 3, 5, 10, 15, 20, 25, 30, 35, 40, 45, 50, 55, 60].map((level, i) => ({
    id: i + 1,
    level,
    rew: [
      diamonds(50 + 20 * i),
      prop(Item.BreakStone, 100 + 50 * i),
      ...(level % 10 ? [] : [prop(Item.HighTicket, level / 10)]),
    ],
  })),
};

export default [
  dungeon,
  monsters,
  teamRefusals.seeds,
  guideRows('TeamCopy', { sort: 238, start: OPEN_LEVEL, funType: EFuncType.EMengDiGong }, [
    toCity,
    talk(5, '地底传来了低吼，噩梦地宫的封印松动了！那里的怪物，一个人可对付不了。'),
    point(10),
    talk(
      15,
      `${inWords(TEAM_SIZE)}人一队，每人派出${inWords(HEROES_PER_MEMBER)}名英雄。找不到同伴也没关系，创建队伍后点击空位就能雇佣帮手。`,
      GuideModelShow.Right,
    ),
  ]),
];
