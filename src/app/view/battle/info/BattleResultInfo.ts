import type { BattleFighter } from '#app/battle/report/BattleFighter';
import type { BattleRecord } from '#app/battle/report/BattleRecord';
import { BattleData } from '#app/data/BattleData';
import { TotemData } from '#app/data/TotemData';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewMgr } from '#core/view/ViewMgr';
import { BattleType, BattleAttrType as Key } from '#enums/battle';
import { EItemCilckType } from '#enums/EItemCilckType';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { countsAsWon } from '../result/outcome';
import { showRole } from '../result/showRole';
import { showShare } from './BattleInfoItem';
import { compare, kindOf, type ShowType, type Side, shareOf } from './figures';

export interface BattleResultInfo extends Nodes<'a__battle/BattleResultInfo'> {}

const TABS = ['输出', '治疗', '防御'];
/** Without totems the window is so much shorter. */
const STRIP = 70;
/** Teams fight these together, against a boss behind its guards. */
const DUNGEON: readonly number[] = [
  BattleType.TEAM_COPY_SL,
  BattleType.TEAM_COPY_BA,
  BattleType.TEAM_COPY_DI,
  BattleType.TEAM_COPY_HY,
  BattleType.TEAM_COPY_GM,
  BattleType.TEAM_COPY_AY,
];
const BOSS = 3;
const TEXT_BOSS_NAME = 1161016;
const PASSIVES = [Key.TotemPasv1, Key.TotemPasv2, Key.TotemPasv3, Key.TotemPasv4];

/** Compares both sides of a battle: who did how much damage, healed it, or took it. */
export class BattleResultInfo extends AView<BattleRecord> {
  override $viewName = 'BattleResultInfo';
  private battle = BattleData.doingBattle as BattleRecord | null;
  private compared: ReturnType<typeof compare> | null = null;

  override getObservers(): NotificationName[] {
    return [EEvent.BCloseResultInfo];
  }
  override handleMessage(): void {
    this.close();
  }

  protected override onCreate(): void {
    this.battle = this.viewInfo?.data ?? this.battle;
    const { battle } = this;
    if (!battle) return;
    this.compared = compare(battle);
    const end = countsAsWon(battle) ? ['su2', 'su1'] : ['fa3', 'fa2'];
    [this.img_ribbon.src, this.img_word.src] = end.map(name => PathMgr.getRes(`battle/battle_${name}.png`));
    this.showRoles(battle);
    if (!battle.myWarcraft && !battle.beWarcraft) this.dropStrip();
    this.list_tab.array = TABS.map(text => ({ text }));
    this.list_tab.selectHandler = this.show;
    this.list_tab.selectedIndex = 0;
  }

  protected override doDestroy(): void {
    this.battle = this.compared = null;
  }

  private showRoles(battle: BattleRecord): void {
    const isDungeon = DUNGEON.includes(battle.fightTypeId);
    const { myRole } = battle;
    const beRole = battle.getBeRole(isDungeon ? BOSS : 0);
    const roles = [myRole, beRole && { ...beRole, ...(isDungeon && { nick: L.getLan(TEXT_BOSS_NAME) }) }];
    const [left, right] = battle.isAttackCamp ? roles : roles.reverse();
    if (left) showRole(this.head_my, left);
    if (right) showRole(this.head_be, right);
    this.lbl_myRole.text = left?.nick ?? '';
    this.lbl_beRole.text = right?.nick ?? '';
  }

  private dropStrip(): void {
    this.box_totem.visible = false;
    this.height -= STRIP;
    ViewMgr.resize(this);
  }

  // --- One kind of figures -----------------------------------------------------------------

  private readonly show = (showType: ShowType): void => {
    const { battle, compared } = this;
    if (!battle || !compared) return;
    const totems = battle.isAttackCamp
      ? [battle.myWarcraft, battle.beWarcraft]
      : [battle.beWarcraft, battle.myWarcraft];
    this.showTotem('my', totems[0], showType);
    this.showTotem('be', totems[1], showType);
    for (const row of compared.rows) row.showType = showType;
    this.list.update(compared.rows);
  };

  private showTotem(side: Side, totem: BattleFighter | null, showType: ShowType): void {
    this[`box_${side}Totem`].visible = totem !== null;
    if (!totem) return;
    const { templateId: id, lv: activeLv } = totem;
    const levels = PASSIVES.map(key => totem.properties.get(key)?.value ?? 0).filter(level => level > 0);
    const icon = this[`totem_${side}`];
    icon.setData({ id, activeLv, passives: levels.map((level, i) => ({ order: i + 1, level })) });
    icon.clickType = EItemCilckType.Click;
    this[`lbl_${side}Totem`].text = L.getLan(TotemData.getUpgradeConfig(id, activeLv)?.name ?? 0);
    const share = shareOf(this.compared!.figures, side, kindOf(showType), totem, -1);
    showShare(share, this[`lbl_${side}TotemValue`], this[`img_${side}TotemBar`], this[`img_${side}TotemBest`]);
  }
}
