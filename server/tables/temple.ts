import { BattleAttrType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { GuideModelShow } from '#enums/guide';
import { PARTY_SIZE, TempleSetting } from '#enums/temple';
import type { GItem } from '#formats/records';
import { monsterGroups } from './battle/monsters';
import { defineRefusals } from './errors';
import { diamonds, gold, prop } from './give';
import { guideRows, point, talk, toCity } from './guideRows';
import { idsOf } from './ids';
import { Item } from './items';
import { inWords } from './lines';
import { discountOf } from './prices';
import type { Seeds } from './seeds';
import { textId } from './textIds';
import { upTo } from './upTo';

const id = idsOf('bloodTemple');

export const templeRefusals = defineRefusals('bloodTemple', {
  Closed: '血色神殿已经关闭',
  NoParty: '请先选择进入神殿的英雄',
  HasParty: '本次开放已经选过英雄了',
  Fallen: '英雄已阵亡',
  Passed: '神殿已全部通关',
  Full: '英雄不需要这件补给',
});

/** The column `type` of a level. */
export enum LevelKind {
  Guard = 1,
  Elite = 2,
  Lord = 3,
}

const LEVELS = upTo(60);
const kindOf = (level: number): LevelKind =>
  level % 10 === 0 ? LevelKind.Lord : level % 5 === 0 ? LevelKind.Elite : LevelKind.Guard;

/** The merchant's kind, what is sold, and its price. */
const GOODS: [type: number, content: GItem, cost: GItem][] = [
  [1, prop(Item.TempleHealth), gold(20_000)],
  [1, prop(Item.TempleEnergy), gold(15_000)],
  [1, prop(Item.Spirit, 5000), gold(30_000)],
  [1, prop(Item.CommonTicket, 3), diamonds(100)],
  [2, prop(Item.BreakStone, 200), diamonds(60)],
  [2, prop(Item.TemplePoison), diamonds(40)],
  [2, prop(Item.LuckCoin, 3), diamonds(90)],
  [3, prop(Item.HighTicket, 2), diamonds(250)],
  [3, prop(Item.HighLuckCoin), diamonds(120)],
  [3, gold(500_000), diamonds(100)],
];

const temple: Seeds = {
  TempleCfg: LEVELS.map(level => ({
    id: level,
    monsterId: id(level),
    type: kindOf(level),
    trreward: [gold((1000 + 150 * level) * kindOf(level)), prop(Item.Spirit, 200 + 30 * level)],
    handReward: [prop(Item.BreakStone, 2 + Math.floor(level / 5))],
    pokerReward: [
      diamonds(30 + level),
      gold(20_000 + 2000 * level),
      prop(Item.TempleHealth),
      prop(level % 8 ? Item.TempleToken : Item.TemplePoison),
      level % 10 ? prop(Item.CommonTicket, 2) : prop(Item.HighTicket),
    ],
  })),
  TempleShopCfg: GOODS.map(([type, content, cost], i) => ({
    id: i + 1,
    type,
    content,
    cost,
    weight: 10,
    dis: discountOf(content, cost),
  })),
  GlobalCfg: [
    {
      id: TempleSetting.Targets,
      listValue: [3, 6, 10, 15, 20],
      jsonValue: [
        prop(Item.TempleHealth, 2),
        diamonds(50),
        prop(Item.TempleToken, 2),
        diamonds(100),
        prop(Item.HighTicket),
      ],
    },
    { id: TempleSetting.FlipPrices, mapValue: { 2: 10, 3: 20, 4: 40, 5: 60 } },
    { id: TempleSetting.TakeAllPrice, intValue: 100 },
    {
      id: TempleSetting.BuffCaps,
      mapValue: { [BattleAttrType.ATTACK]: 10, [BattleAttrType.MaxHp]: 10, [BattleAttrType.SPEED]: 8 },
    },
    {
      id: TempleSetting.WelcomeLines,
      listValue: ['神殿里的东西，外面可买不到。', '看中什么就拿走，我可不还价。'].map(textId),
    },
  ],
};

export default [
  temple,
  templeRefusals.seeds,
  // One hero fights a whole group, and keeps its wounds.
  monsterGroups(
    LEVELS.map(level => ({
      id: id(level),
      power: Math.round((900 + 120 * level + 12 * level ** 2 + 0.45 * level ** 3) * (0.85 + 0.15 * kindOf(level))),
      count: kindOf(level) === LevelKind.Guard && level > 5 ? 2 : level > 20 ? 3 : 1,
    })),
  ),
  guideRows('Dungeon', { sort: 228, start: 28, funType: EFuncType.Dungeon }, [
    toCity,
    talk(5, '血色神殿的大门打开了！它每次只开放几个小时，里面有商人，也有宝藏。'),
    point(10),
    talk(
      15,
      `选${inWords(PARTY_SIZE)}名英雄进去吧。他们轮流单独作战，受的伤会一直留着，记得使用补给。`,
      GuideModelShow.Right,
    ),
  ]),
];
