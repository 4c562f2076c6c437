import { MsgTips } from '#app/components/pop/MsgTips';
import { ChatModel } from '#app/model/ChatModel';
import { C, rowsOf } from '#core/config/C';
import { L } from '#core/config/L';
import { ChatType } from '#enums/chat';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';

/** The kinds of goods that a tester can have, by what the list calls them. */
export const KINDS: readonly Record<string, Kind>[] = [
  { 道具: Kind.Prop, 装备: Kind.Equip, 神器: Kind.Shenqi, 皮肤: Kind.Skin, 铭文: Kind.Ming, 战灵: Kind.WarSpirit },
  {
    英雄: Kind.Hero,
    法宝: Kind.Crystal,
    金币: Kind.Gold,
    钻石: Kind.Diamond,
    经验: Kind.Exp,
    公会Exp: Kind.FactionExp,
    VIP经验: Kind.Vip,
  },
];

/** Operator commands are sent through the world chat. The server checks the right. */
export const command = (text: string): void => ChatModel.sendChatGroup(ChatType.World, text);

/** Where the goods of a kind have their names. */
const NAMES: Partial<Record<Kind, (name: string) => number | undefined>> = {
  [Kind.Prop]: name => rowsOf(C.PropCfg).find(row => L.getLan(row.name) === name)?.id,
  [Kind.Equip]: name => rowsOf(C.EquipCfg).find(row => L.getLan(row.equipName) === name)?.equipId,
  [Kind.Shenqi]: name => rowsOf(C.ChuringaCfg).find(row => L.getLan(row.churName) === name)?.churId,
  [Kind.Skin]: name => rowsOf(C.HeroSkinCfg).find(row => L.getLan(row.nameId) === name)?.skinId,
};

/** Goods by their id or, where they have one, by their name. Without a number there will be plenty. */
export function grant(kind: Kind, what: string, count: string): void {
  const id = /^\d*$/.test(what) ? Number(what) : getIdByName(kind, what.trim());
  if (id === undefined) return;
  // Skins have their own command, followed by two spaces.
  command(kind === Kind.Skin ? `@addGuise  ${id} ${count}` : `@addItem ${kind} ${id} ${count || 99_999_999}`);
}

function getIdByName(kind: Kind, name: string): number | undefined {
  const find = NAMES[kind];
  if (!find) MsgTips.tipsError('找不到名称');
  return find?.(name);
}
