import type { HeroBigIcon } from '#app/components/extend/HeroBigIcon';
import type { BattleData } from '#app/data/BattleData';
import { RoleData } from '#app/data/RoleData';
import { AUtils } from '#app/utils/AUtils';
import { TipsConfig } from '#client/TipsConfig';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { PathMgr } from '#core/utils/PathMgr';
import type { Node } from '#engine';
import { BattleSide } from '#enums/battle';
import type { Nodes } from '#generated/nodes';

export interface BattleCurtain extends Nodes<'a__battle/BattleCurtain'> {}

/** The first tips are of use from the first battle on; the others tell of functions that are locked below this level. */
const BEGINNER_TIPS = 11;
const BEGINNER_END_LEVEL = 20;

/** A preview of the battle that loads: its field, both camps, and a tip. */
export class BattleCurtain extends AComponent {
  setData(battle: BattleData): void {
    const { img_field, lbl_myName, lbl_beName, lbl_tip, row_my, row_be } = this;
    img_field.src = PathMgr.get3dBg(C.MapCfg[battle.mapId]?.res ?? '');
    lbl_myName.text = battle.myRole?.nick ?? '';
    lbl_beName.text = battle.getBeRole()?.nick ?? '';
    showCamp(row_my, battle, BattleSide.SideDown);
    showCamp(row_be, battle, BattleSide.SideUp);
    const last = RoleData.level < BEGINNER_END_LEVEL ? BEGINNER_TIPS : TipsConfig.Tips.length - 1;
    lbl_tip.text = TipsConfig.Tips[AUtils.random(1, last)];
  }
}

function showCamp({ children }: Node, { mainCampUnits }: BattleData, side: BattleSide): void {
  const heroes = mainCampUnits.filter(unit => unit.side === side && !unit.isTotem);
  for (const [i, card] of (children as HeroBigIcon[]).entries()) {
    card.visible = i < heroes.length;
    if (card.visible) card.setHeroCardId(heroes[i].templateId, heroes[i].lv);
  }
}
