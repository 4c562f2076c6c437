import { BattleAttrType as Key } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { PropType } from '#enums/ItemEnums';
import { flat, rate } from './attributes';
import { heroes } from './heroes';
import { shopJump } from './jumps';
import { HONOURS } from './rules';
import { amend, type Seed, type Seeds } from './seeds';
import { textId } from './textIds';

/** Whose portrait a head shows. */
enum Kind {
  Hero = 1,
  Skin = 2,
  Limited = 3,
}

const FIRST = { hero: 10_001, skin: 20_001, limited: 30_001, headItem: 10_501, frameItem: 10_601 };
const FOR_EVER = -1;

/** The props of the frames and limited heads by their sources, which follow their places in the lists below. */
export const FRAME_ITEMS = {
  signIn: FIRST.frameItem,
  weeklyTasks: FIRST.frameItem + 1,
  luckShop: FIRST.frameItem + 2,
  arenaShop: FIRST.frameItem + 3,
  achievement: FIRST.frameItem + 4,
  worldBoss: FIRST.frameItem + 5,
  tower: FIRST.frameItem + 6,
  hundredDays: FIRST.frameItem + 7,
  guildShop: FIRST.frameItem + 8,
};
export const HEAD_ITEMS = {
  rarities: FIRST.headItem,
  signIn: FIRST.headItem + 1,
  luckShop: FIRST.headItem + 2,
  worldBoss: FIRST.headItem + 3,
  tower: FIRST.headItem + 4,
};

/** A head for each hero, by its first card. */
const firstCards = heroes.HeroCfg!.filter(({ heroId }, i, cards) => heroId !== cards[i - 1]?.heroId);
const heroHeads = firstCards.map(
  ({ cardId }, i): Seed<'CharIconCfg'> => ({
    headId: FIRST.hero + i,
    type: Kind.Hero,
    mateId: cardId,
    des: '获得这名英雄后可以使用',
  }),
);

/** Name, the hero's place in the roster, quality. Their place in this list, from 1, names their picture. */
const SKINS: [string, number, number][] = [
  ['霜夜之羽', 1, 3],
  ['蔷薇晚宴', 2, 3],
  ['雪原猎手', 3, 2],
  ['午夜魔术师', 9, 2],
  ['秋林行者', 13, 1],
  ['暗月之翼', 24, 3],
  ['翠岭游侠', 1, 1],
];
/** The rows of their figures follow this one. */
const FIGURES = 800;
/** The finest skins bear a subtitle. */
const FINEST = 3;
const skins = SKINS.map(
  ([name, place, quality], i): Seed<'HeroSkinCfg'> => ({
    skinId: i + 1,
    type: Number(quality === FINEST),
    skinDesId: quality === FINEST ? '典藏' : 0,
    quality,
    skinIcon: `skin${i + 1}.png`,
    model: FIGURES + i + 1,
    heroId: firstCards[place - 1].heroId,
    nameId: name,
    guiseAttr: [
      flat(Key.MaxHp, 500 * quality),
      flat(Key.ATTACK, 60 * quality),
      rate(Key.MaxHp, 100 * quality),
      rate(Key.ATTACK, 100 * quality),
    ],
    isShow: 1,
    order: i + 1,
  }),
);
/** Heroes who have skins. */
const dressed = heroes.HeroBaseCfg!.filter(({ heroId }) => skins.some(skin => skin.heroId === heroId));

const skinHeads = skins.map(
  ({ skinId }, i): Seed<'CharIconCfg'> => ({
    headId: FIRST.skin + i,
    type: Kind.Skin,
    mateId: skinId,
    des: '获得这件皮肤后可以使用',
  }),
);

/** Name, quality, days, where it is won, and the jump that leads there. */
type Prize = [name: string, quality: number, days: number, source: string, way: EEvent | number];

const LIMITED_HEADS: Prize[] = [
  ['灯节狐影', 4, 7, '在圣物商店购买', shopJump(EFuncType.Sacred_Shop)],
  ['冬夜雪冠', 5, 15, `签到第${HONOURS.signInHeadDay}天获得`, EEvent.SignMain],
  ['花冠仙子', 5, 15, '在幸运商店兑换', shopJump(EFuncType.LuckShop)],
  ['幽灵船长', 6, 30, '世界首领普通难度伤害第一名获得', EEvent.WBossMain],
  ['星河法师', 7, 30, `通关无尽之塔第${HONOURS.towerHeadFloor}层`, EEvent.TowerMain],
];
/** What can be won again lasts for some days: a second one would be worth nothing to its owner. */
const FRAMES: Prize[] = [
  ['沼地木框', 1, 30, `签到第${HONOURS.signInFrameDay}天获得`, EEvent.SignMain],
  ['青叶之环', 2, 7, `完成${HONOURS.weeklyTasks}个周常任务获得`, EEvent.DailyTasksMain],
  ['蓝潮之环', 3, FOR_EVER, '在幸运商店兑换', shopJump(EFuncType.LuckShop)],
  ['紫菀之环', 4, FOR_EVER, '在竞技商店兑换', shopJump(EFuncType.JJC_Shop)],
  ['晨曦之环', 5, FOR_EVER, '战力达到50万的成就奖励', EEvent.AchievementView],
  ['炽焰之环', 6, 30, '世界首领困难难度伤害第一名获得', EEvent.WBossMain],
  ['群星之环', 7, 30, `通关无尽之塔第${HONOURS.towerFrameFloor}层`, EEvent.TowerMain],
  ['羽墨之环', 6, FOR_EVER, `累计登录${HONOURS.loginDays}天的成就奖励`, EEvent.AchievementView],
  ['凛冬之环', 5, 7, '在公会商店兑换', shopJump(EFuncType.GuildShop)],
];

/** The hero of each limited head, by place in the roster. Its wearer's figure is that hero. */
const LIMITED_HEAD_HEROES = [9, 37, 11, 22, 10];

const limitedHeads = LIMITED_HEADS.map(
  ([langid, , day, des], i): Seed<'CharIconCfg'> => ({
    headId: FIRST.limited + i,
    type: Kind.Limited,
    mateId: firstCards[LIMITED_HEAD_HEROES[i] - 1].cardId,
    value: { id: FIRST.headItem + i, langid: textId(langid), day, icon: `head_sp${i + 1}.png` },
    des,
  }),
);
const frames = FRAMES.map(
  ([name, , time, dsc], i): Seed<'HeadBoxCfg'> => ({
    id: i + 1,
    type: 1,
    propId: FIRST.frameItem + i,
    time,
    head: `K_gh${i + 1}.png`,
    name,
    dsc,
    order: i + 1,
    isShow: 1,
    showTime: 1,
  }),
);

/** Opens the window of heads and frames on its frames. */
const TO_FRAMES = EFuncType.HeadBorder * 100 + 1;

/** The prop that unlocks a head or a frame. */
const item = (id: number, type: PropType, icon: string, [name, quality, , , way]: Prize): Seed<'PropCfg'> => ({
  id,
  icon,
  name,
  type,
  quality,
  des: type === PropType.SpIconItem ? '使用后获得一个限时头像。' : '使用后获得一个头像框。',
  getPath: String(way),
  interid: [Number(EEvent.RoleModifyHeadView)],
  showInBag: 1,
  showNum: 1,
});

/** The "no frame" entry, which everybody owns. */
const noFrame: Seed<'HeadBoxCfg'> = {
  id: 0,
  type: 1,
  time: FOR_EVER,
  name: '本真之像',
  dsc: '不戴头像框，露出本来的样子',
  isShow: 1,
};

export const heads: Seeds = {
  CharIconCfg: [...heroHeads, ...skinHeads, ...limitedHeads],
  HeroSkinCfg: skins,
  ModeCfg: skins.map(({ skinId, model }) => ({
    id: model,
    res: `skin${skinId}`,
    trialRes: `skin${skinId}`,
    zoom: 10_000,
    wide: 1000,
  })),
  HeadBoxCfg: [noFrame, ...frames],
  InterfaceIdCfg: [
    {
      id: TO_FRAMES,
      interfaceId: Number(EEvent.RoleModifyHeadView),
      parameter: { funType: EFuncType.HeadBorder },
      functionId: EFuncType.HeadBorder,
      desId: '头像框',
    },
  ],
  PropCfg: [
    ...LIMITED_HEADS.map((prize, i) => item(FIRST.headItem + i, PropType.SpIconItem, `head_sp${i + 1}.png`, prize)),
    ...FRAMES.map((prize, i) => ({
      ...item(FIRST.frameItem + i, PropType.HeadFrame, `head_frame${i + 1}.png`, prize),
      value: [{ id: i + 1 }],
      interid: [TO_FRAMES],
    })),
  ],
};

export default [heads, amend({ HeroBaseCfg: dressed.map(({ heroId }) => ({ heroId, skin: 1 })) })];
