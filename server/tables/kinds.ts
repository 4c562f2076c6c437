import { EAttrUnitType } from '#enums/common';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { Item } from './items';
import type { Seed, Seeds } from './seeds';

/** Kinds of goods, each with the prop that represents it. */
const KINDS: [Kind, string, Item?][] = [
  [Kind.Hero, '英雄'],
  [Kind.Prop, '道具'],
  [Kind.Equip, '装备'],
  [Kind.Shenqi, '神器'],
  [Kind.Crystal, '水晶', Item.CrystalPowder],
  [Kind.Gold, '金币', Item.Gold],
  [Kind.Diamond, '钻石', Item.Diamond],
  [Kind.Exp, '经验', Item.Exp],
  [Kind.FactionExp, '公会经验', Item.GuildExp],
  [Kind.Skin, '皮肤', Item.Skin],
  [Kind.Score, '积分', Item.Score],
  [Kind.Vip, 'VIP经验', Item.VipExp],
  [Kind.DungeonBus, '神殿商人'],
  [Kind.DungeonBuff, '神殿祝福'],
  [Kind.DungeonPoker, '神殿卡牌'],
  [Kind.ActivityScore, '活跃度', Item.ActivityScore],
  [Kind.Ming, '铭文', Item.Inscription],
  [Kind.Act6210, '讨伐积分', Item.BossScore],
  [Kind.WarSpirit, '战灵', Item.WarSpirit],
];

/** Hero attributes in display order. */
const VALUES: [number, string][] = [
  [101, '生命'],
  [106, '攻击'],
  [107, '防御'],
  [105, '速度'],
];
const RATES: [number, string][] = [
  [108, '命中'],
  [109, '格挡'],
  [110, '暴击'],
  [111, '暴击伤害'],
  [112, '技能伤害'],
  [113, '免控'],
  [114, '破甲'],
  [115, '减伤'],
  [116, '神圣伤害'],
  [117, '技能增强'],
  [200, '对战士增伤'],
  [201, '对守卫增伤'],
  [202, '对游侠增伤'],
  [203, '对法师增伤'],
  [204, '对祭司增伤'],
];

const attributes = [...VALUES, ...RATES].map(
  ([id, name], place): Seed<'RoleAttributeCfg'> => ({
    id,
    name,
    showType: place + 1,
    unitType: place < VALUES.length ? EAttrUnitType.Int : EAttrUnitType.Percentage,
  }),
);

export const kinds: Seeds = {
  RoleAttributeCfg: [
    ...KINDS.map(([id, name, getPath = 0]) => ({ id, name, unitType: EAttrUnitType.Int, getPath })),
    ...attributes,
  ],
};

export default kinds;
