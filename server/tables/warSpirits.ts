import { BattleSkillType, BattleAttrType as Key } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { WAR_SPIRIT_MAX_STAR, WAR_SPIRIT_PARTS } from '#enums/warSpirits';
import type { Gain, GItem } from '#formats/records';
import { FLAT, flat, RATE, rate } from './attributes';
import { Buff, ExtraId } from './battle/skills';
import { describeSkill } from './battle/skillTexts';
import { give, gold, prop } from './give';
import { idsOf } from './ids';
import { Item, plainProp } from './items';
import { inWords, numbered } from './lines';
import { SPIRIT_STONE_REFUND } from './rules';
import { amend, type Seed, type Seeds } from './seeds';

const id = idsOf('warSpirits');

/** The currency of the exchange shop. */
export const SPIRIT_SOUL = id(1);
export const SPIRIT_SOUL_NAME = '战灵之魂';

const QUALITIES = [3, 4, 5];
const STARS = [1, 2, 3];

export interface PieceKind {
  suit: number;
  part: number;
  quality: number;
  star: number;
}

export const pieceId = ({ suit, part, quality, star }: PieceKind): number =>
  suit * 1000 + part * 100 + quality * 10 + star;
export const piece = (kind: PieceKind): GItem => give(RoleAttrEnum.WarSpirit, 1, pieceId(kind));

interface Suit {
  name: string;
  story: string;
  twoPieces: (star: number) => Gain;
  /** Four pieces give this attribute, or else the skill. */
  fourPieces?: (star: number) => Gain;
  skill?: (star: number) => Seed<'SkillCfg'>;
}

const SUITS: Suit[] = [
  {
    name: '逐风',
    story: '苍鹰之灵掠过沼地，总比对手快上一步。',
    twoPieces: star => rate(Key.ATTACK, 200 + 200 * star),
    fourPieces: star => rate(Key.SPEED, 200 + 300 * star),
  },
  {
    name: '守夜',
    story: '银狼之灵守在营火旁，直到天亮也不合眼。',
    twoPieces: star => rate(Key.MaxHp, 300 + 300 * star),
    skill: () => ({ name: '长夜不倒', extraEffectID: [ExtraId.Vigil] }),
  },
  {
    name: '燎原',
    story: '赤龙之灵的爪痕，很久都不会愈合。',
    twoPieces: star => flat(Key.CRIT_CHANCE, 200 + 200 * star),
    skill: star => ({ name: '赤龙之爪', addbuff: [{ id: Buff.Clawed, rate: 10 + 15 * star }] }),
  },
];

/** Each part's name, and its base attribute at the lowest quality and star. */
const PARTS: [name: string, attr: Key, num: number][] = [
  ['剑', Key.ATTACK, 80],
  ['徽', Key.MaxHp, 600],
  ['靴', Key.SPEED, 10],
  ['坠', Key.ARMOR, 40],
];
/** By quality, from the lowest. */
const GRADES = ['灵', '幽', '圣'];
export const gradeOf = (quality: number): string => GRADES[quality - QUALITIES[0]];

export const PIECE_KINDS: PieceKind[] = SUITS.flatMap((_, i) =>
  WAR_SPIRIT_PARTS.flatMap(part =>
    QUALITIES.flatMap(quality => STARS.map(star => ({ suit: i + 1, part, quality, star }))),
  ),
);

export const MATERIAL_PIECES = 3;

/** The trial drops the lower qualities, the shop sells the higher ones, and the prayer has all. */
function waysTo({ quality, star }: PieceKind): EEvent[] {
  if (star > 1) return [EEvent.WarSpiritCompose];
  return [
    ...(quality < 5 ? [EEvent.WarSpiritRiskEnterView] : []),
    EEvent.WarSpiritPray,
    ...(quality > 3 ? [EEvent.WarSpiritShop] : []),
  ];
}

const pieces = PIECE_KINDS.map((kind): Seed<'WarSpiritEquipCfg'> => {
  const { suit, part, quality, star } = kind;
  const [name, attr, num] = PARTS[part - 1];
  const grade = quality - QUALITIES[0];
  const worth = 4 ** grade * MATERIAL_PIECES ** (star - 1);
  return {
    equipId: pieceId(kind),
    equipName: `${SUITS[suit - 1].name}${gradeOf(quality)}${name}`,
    icon: `warSpirit_${part}_${suit}.png`,
    quality,
    starLevel: star,
    equipPart: part,
    equipAttr: flat(attr, (num * (2 + grade) * (1 + star)) / 4),
    sale: [prop(SPIRIT_SOUL, 10 * worth), prop(Item.SpiritStone, 2 * worth)],
    suitId: suit,
    specialType: grade,
    getPath: waysTo(kind).join(';'),
    score: 20 * quality * star,
  };
});

const skillId = (suit: number, star: number): number => id(10 * suit + star);

const suits = SUITS.flatMap(({ name, story, twoPieces, fourPieces, skill }, i) =>
  STARS.map(
    (star): Seed<'WarSpiritSuitCfg'> => ({
      id: 10 * (i + 1) + star,
      suitId: i + 1,
      star,
      suitName: `${name}套装`,
      suitEffect: story,
      suitPicture1: `ws_suit_${i + 1}`,
      suitAttr2: twoPieces(star),
      suitAttr4: fourPieces?.(star),
      suitSkill4: skill ? skillId(i + 1, star) : 0,
    }),
  ),
);

const suitSkills = SUITS.flatMap(({ skill }, i) =>
  STARS.flatMap((star): Seed<'SkillCfg'>[] => {
    if (!skill) return [];
    const row = { ...skill(star), type: BattleSkillType.Passive };
    return [{ ...row, id: skillId(i + 1, star), level: star, icon: `ws_suit_${i + 1}.png`, desc: describeSkill(row) }];
  }),
);

/** Attribute, its type, its highest value at one star, and the parts that can roll it. */
const RANDOM: [attr: Key, type: number, max: number, parts: number[]][] = [
  [Key.ATTACK, RATE, 200, [1, 3, 4]],
  [Key.MaxHp, RATE, 300, [2, 3, 4]],
  [Key.ARMOR, RATE, 300, [2, 4]],
  [Key.SPEED, FLAT, 20, [1, 2, 3]],
  [Key.CRIT_CHANCE, FLAT, 200, [1, 3]],
  [Key.CRIT_ADD, FLAT, 400, [1, 4]],
  [Key.BLOCK, FLAT, 200, [2, 3]],
  [Key.ARMOR_BREAK, FLAT, 200, [1]],
  [Key.HURT_REDUCE, FLAT, 100, [2, 4]],
];

const randomAttributes = STARS.flatMap(star =>
  RANDOM.map(([attrId, attrType, max, part], i): Seed<'WarSpiritAttrCfg'> => {
    const attrMax = (max * (1 + star)) / 2;
    return { id: 100 * star + i + 1, attrId, attrType, star, part, attrMin: attrMax / 5, attrMax, attrUp: attrMax / 5 };
  }),
);

const recipes = PIECE_KINDS.filter(({ star }) => star < WAR_SPIRIT_MAX_STAR).map(kind => ({
  equipId: pieceId({ ...kind, star: kind.star + 1 }),
  equipCost: { ...piece(kind), num: MATERIAL_PIECES },
  MatericalsCost: [gold(10_000 * kind.quality * kind.star), prop(Item.SpiritStone, 5 * (kind.quality - 2) * kind.star)],
}));

/** Goods, their price in souls, and how many a player may buy each week; 0 is any number. */
type Offer = [good: GItem, price: number, limit: number];

const offersOfSuit = (suit: number): Offer[] =>
  [5, 4].flatMap(quality =>
    WAR_SPIRIT_PARTS.map(
      (part): Offer => [piece({ suit, part, quality, star: 1 }), quality === 5 ? 800 : 200, 6 - quality],
    ),
  );

const TABS: [name: string, offers: Offer[]][] = [
  ...SUITS.map(({ name }, i): [string, Offer[]] => [name, offersOfSuit(i + 1)]),
  [
    '材料',
    [
      [prop(Item.SpiritStone, 10), 30, 0],
      [prop(Item.SpiritCandle), 150, 5],
      [prop(Item.CrystalPowder, 50), 60, 10],
      [gold(100_000), 40, 0],
    ],
  ],
];

const exchange = TABS.flatMap(([languageId, offers], i) =>
  offers.map(([good, price, numLimit]) => ({
    type: i + 1,
    languageId,
    good,
    limit: Math.sign(numLimit),
    numLimit,
    cost: prop(SPIRIT_SOUL, price),
  })),
).map((row, i) => ({ goodId: i + 1, ...row }));

const rules = amend({
  // The fight names the skill when the buff arrives. It has the same name at every star.
  BuffCfg: suitSkills.flatMap(({ id: skillId, level, addbuff = [] }) =>
    level === 1 ? addbuff.map(buff => ({ id: buff.id, skillId })) : [],
  ),
  FunctionOpenCfg: [
    {
      functionId: EFuncType.WarSpirit,
      desBar: '战灵说明',
      desCon: numbered(
        `每名英雄可以穿戴${inWords(WAR_SPIRIT_PARTS.length)}个部位的战灵。`,
        '穿戴两件或四件同套装的战灵，激活套装效果；战灵星级越高，效果越强。',
        '洗练可以改变随机属性：每种属性机会均等，范围内的每个数值也是。锁定的属性保留种类，数值只升不降。',
        `分解战灵获得战灵之魂，洗练用掉的洗练石返还${SPIRIT_STONE_REFUND}%。`,
      ),
    },
  ],
});

const rows: Seeds = {
  PropCfg: [
    plainProp({
      id: SPIRIT_SOUL,
      icon: 'spirit_soul.png',
      quality: 4,
      name: SPIRIT_SOUL_NAME,
      des: '分解战灵或通过战灵试炼获得，在战灵商城使用。',
      getPath: [EEvent.WarSpiritRiskEnterView, EEvent.WarSpiritPray].join(';'),
    }),
  ],
  WarSpiritEquipCfg: pieces,
  WarSpiritSuitCfg: suits,
  SkillCfg: suitSkills,
  WarSpiritAttrCfg: randomAttributes,
  WarSpiritBaptizeCostCfg: QUALITIES.map(quality => ({
    quality,
    cost: [prop(Item.SpiritStone, 10 * (quality - 2)), gold(5000 * quality)],
  })),
  WarSpiritComposeCfg: recipes,
  WarSpiritExchangeCfg: exchange,
  InterfaceIdCfg: (
    [
      [EEvent.WarSpiritRiskEnterView, EFuncType.WarSpiritRisk, '战灵试炼'],
      [EEvent.WarSpiritPray, EFuncType.WarSPiritPray, '战灵祈福'],
      [EEvent.WarSpiritCompose, EFuncType.WarSpiritCompose, '战灵合成'],
      [EEvent.WarSpiritShop, EFuncType.WarSpiritShop, '战灵商城'],
    ] as const
  ).map(([event, functionId, desId]) => ({ id: Number(event), interfaceId: Number(event), functionId, desId })),
};

export default [rows, rules];
