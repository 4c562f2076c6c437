import { MsgTips } from '#app/components/pop/MsgTips';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { Derived } from '#core/config/Derived';
import { arrayToMap, groupInto } from '#core/config/grouping';
import { setting, settingList } from '#core/config/setting';
import { ports } from '#core/ports';
import { EFuncType } from '#enums/EFuncType';
import { FormationType } from '#enums/formation';
import type { ProtoDef } from '#enums/ProtoDef';
import { Setting } from '#enums/settings';
import type { Reply } from '#formats/messages';
import type { Passive } from '#formats/messages/totems';
import type { Cfg } from '#formats/records';
import { MineData } from './MineData';
import { RedPointData } from './RedPointData';
import { RoleData } from './RoleData';
import { VipData } from './VipData';

export interface Totem {
  id: number;
  /** 0 until it is activated. */
  activeLv: number;
  /** The talents that are open. */
  passives: Passive[];
}

/** A totem in the message format: without open talents the list is absent. */
export type TotemReply = Reply<ProtoDef.onUpTotemReq>;

const upgrades = new Derived('TotemUpCfg', rows => groupInto(rows, 'totem', totem => arrayToMap(totem, 'level')));
const talents = new Derived('TotemHaroCfg', rows =>
  groupInto(rows, 'totem', totem => groupInto(totem, 'pos', talent => arrayToMap(talent, 'level'))),
);
/** Each totem's level-0 row. */
const bases = new Derived(
  'TotemUpCfg',
  rows => new Map(rows.filter(row => row.level === 0 && row.isShow).map(row => [row.totem, row])),
);
/** Screens hold these records: they change, and are never replaced. */
const records = new Derived('TotemUpCfg', () => {
  const asleep = (id: number): Totem => ({ id, activeLv: 0, passives: [] });
  return new Map([...bases.value.keys()].map(id => [id, asleep(id)]));
});

const TEXT_IN_MINE = 1150094;

/** The beasts that fight beside the heroes, one with each formation. */
export class TotemData {
  /** What the player owns, as it came in the last list; nothing before the first one. */
  static data: readonly TotemReply[] | null = null;
  /** The highest totem that the player ever put into a formation; 0 until the reply. */
  static totemTopLevelId = 0;
  static isUsePush = false;
  private static readonly opened = new Set<number>();

  static clear(): void {
    TotemData.data = null;
    TotemData.totemTopLevelId = 0;
    TotemData.isUsePush = false;
    TotemData.opened.clear();
    TotemData.sleep();
  }

  private static sleep(): void {
    for (const totem of records.value.values()) Object.assign(totem, { activeLv: 0, passives: [] });
  }

  // --- Server messages ---------------------------------------------------------------------

  static SetData(totems: readonly TotemReply[]): void {
    TotemData.isUsePush = false;
    TotemData.sleep();
    for (const totem of totems) TotemData.UpdataData(totem);
    TotemData.data = totems;
    TotemData.updateOpenList(totems);
  }

  static updateOpenList(totems: readonly { id: number }[]): void {
    for (const { id } of totems) if (records.value.has(id)) TotemData.opened.add(id);
  }

  static UpdataData({ id, activeLv, passives }: TotemReply): void {
    const totem = records.value.get(id);
    if (totem) Object.assign(totem, { activeLv, passives });
  }

  static UpdatePassive({ id, order, level }: Passive & { id: number }): void {
    const totem = records.value.get(id);
    const passive = totem?.passives.find(one => one.order === order);
    if (passive) passive.level = level;
    else totem?.passives.push({ order, level });
  }

  static onRebirth({ id }: { id: number }): void {
    TotemData.updateOpenList([{ id }]);
    TotemData.UpdataData({ id, activeLv: 1, passives: [{ order: 1, level: 1 }] });
  }

  // --- Tables ------------------------------------------------------------------------------

  static get MAX_ACTIVE_LV(): number {
    return settingList(Setting.TotemLookLevels).at(-1) ?? 0;
  }
  static get MAX_PASSIVE_LV(): number {
    return setting(Setting.MaxTotemTalent) || 30;
  }

  /** The quality of a level, which colours the totem's frame and name. 0 for an inactive totem. */
  static getQuality(level: number): number {
    const steps = settingList(Setting.TotemLookLevels).slice(1);
    return level && 4 + steps.filter(step => level >= step).length;
  }

  static getUpgradeConfig(totem: number, level: number): Cfg<'TotemUpCfg'> | undefined {
    return upgrades.value[totem]?.[level];
  }
  static getSkillUpgradeConfig(totem: number, order: number, level: number): Cfg<'TotemHaroCfg'> | undefined {
    return talents.value[totem]?.[order]?.[level];
  }

  /** The id of a text. */
  static getName(totem: number): number | '' {
    return bases.value.get(totem)?.name ?? '';
  }
  /** The file of its picture: the whole beast, or its head. */
  static getPic(totem: number, isSmall = false): string {
    const file = bases.value.get(totem)?.pic ?? '';
    return isSmall ? file.replace(/\.\w+$/, '_1$&') : file;
  }

  // --- Owned totems ------------------------------------------------------------------------

  /** Also returns inactive totems. */
  static getTotemDataById(id: number): Totem | undefined {
    return records.value.get(id);
  }

  /** All totems, activated ones first. */
  static get arrOpenList(): { id: number; open: 0 | 1 }[] {
    const all = [...records.value.keys()].map(id => ({ id, open: TotemData.opened.has(id) ? 1 : 0 }) as const);
    return all.sort((a, b) => b.open - a.open || a.id - b.id);
  }

  static checkActiveTotem(): boolean {
    return TotemData.opened.size > 0;
  }
  static getMaxTotemId(): number {
    return Math.max(0, ...TotemData.opened);
  }

  /** The highest level that can still rise. */
  static getTopActiveLevel(): number {
    const levels = [...records.value.values()].map(({ activeLv }) => activeLv);
    return Math.max(0, ...levels.filter(level => level !== TotemData.MAX_ACTIVE_LV));
  }
  static isTopActiveLevel(id: number): boolean {
    return (records.value.get(id)?.activeLv ?? 0) >= TotemData.getTopActiveLevel();
  }

  /** In the mines a totem can be in one place only. */
  static checkTotemState(entry: { data: { id: number }; formationType: number }, showTips = true): boolean {
    if (entry.formationType !== FormationType.MINE_WAR_ATK) return true;
    const isBusy = MineData.checkTotemInBattle(entry.data.id);
    if (isBusy && showTips) MsgTips.tipsError2Tag(TEXT_IN_MINE);
    return !isBusy;
  }

  // --- Red points --------------------------------------------------------------------------

  static initRedPoint(): void {
    RedPointData.register(EFuncType.Totem, TotemData, TotemData.checkShowRed);
  }

  static checkShowRed(): boolean {
    if (!TotemData.data) return RedPointData.getLoginRedDot(EFuncType.Totem);
    return [...records.value.keys()].some(id => TotemData.checkActiveUpgrade(id) || TotemData.checkPassiveUpgrade(id));
  }

  /** The player's record of a totem, or null. */
  private static raised(id: number): Totem | null {
    const totem = records.value.get(id);
    return TotemData.data && totem?.activeLv && TotemData.isTopActiveLevel(id) ? totem : null;
  }

  static checkActiveUpgrade(id: number): boolean {
    const totem = TotemData.raised(id);
    if (!totem || totem.activeLv >= TotemData.MAX_ACTIVE_LV) return false;
    return MoneyMgr.checkJsonList(TotemData.getUpgradeConfig(id, totem.activeLv)?.cost ?? []);
  }

  static checkPassiveUpgrade(id: number): boolean {
    const passives = TotemData.raised(id)?.passives ?? [];
    return passives.some(
      ({ order, level }) =>
        level < TotemData.MAX_PASSIVE_LV &&
        MoneyMgr.checkJsonList(TotemData.getSkillUpgradeConfig(id, order, level)?.cost ?? []),
    );
  }

  // --- Waking ------------------------------------------------------------------------------

  /** After a player or VIP level-up: requests the totems that can now be activated, and returns them. */
  static updateActiveTotem(byVip: boolean): Cfg<'TotemUpCfg'>[] | undefined {
    const all = [...bases.value.values()];
    const least = byVip
      ? Math.min(16, ...all.flatMap(({ vipCon }) => vipCon || []))
      : Math.min(300, ...all.flatMap(({ vipCon, lvCon }) => (vipCon ? [] : lvCon)));
    if ((byVip ? RoleData.vipLv : RoleData.level) < least || TotemData.data?.length === all.length) return;
    const group = VipData.getVipTaskRound();
    const awake = all.filter(
      ({ totem, lvCon, vipCon }) => !TotemData.opened.has(totem) && RoleData.level >= lvCon && group > vipCon,
    );
    if (!awake.length) return;
    ports.requests.totems();
    return awake;
  }
}
