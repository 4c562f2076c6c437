import { YuanZhengData } from '#app/data/YuanZhengData';
import { AUtils } from '#app/utils/AUtils';
import type { BattleHeroItem } from '#app/view/battleSet/comp/BattleHeroItem';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { R } from '#core/R';
import type { Node } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { FLOORS } from '#enums/expedition';
import { FormationType } from '#enums/formation';
import type { Nodes } from '#generated/nodes';
import { iconOf, shareOf } from './heroLook';

export interface YuanZhengFloorView extends Nodes<'yuanZheng/YuanZhengFloor'> {}

const TEXT_ENEMIES = 1100023;
const TEXT_REWARDS = 1100024;
const TEXT_FLOOR = 1140012;

/** The next floor: its opponent, what is left of their heroes, and its rewards. */
export class YuanZhengFloorView extends AView {
  override $viewName = 'YuanZhengFloorView';

  /** The guide points at this. */
  get fightNode(): Node {
    return this.btn_fight;
  }

  protected override onCreate(): void {
    const { roleInfo, nextEnemyEntities = [], degree = 0, floor: cleared = 0 } = YuanZhengData.data ?? {};
    const floor = Math.min(cleared + 1, FLOORS);
    this.popUp.title = L.getLanFM(TEXT_FLOOR, floor);
    this.title1.setTextCon(L.getLan(TEXT_ENEMIES), 27);
    this.title2.setTextCon(L.getLan(TEXT_REWARDS), 27);
    if (roleInfo) this.com_head.setHead(roleInfo.head, roleInfo.level);
    this.lbl_name.text = roleInfo?.nick ?? '';
    this.lbl_server.text = `S.${roleInfo?.serverId ?? 0}`;
    this.lbl_power.text = AUtils.numberFormat(roleInfo?.power ?? 0);
    for (const [i, cell] of (this.box_enemies.children as BattleHeroItem[]).entries()) {
      const enemy = nextEnemyEntities[i];
      cell.visible = enemy !== undefined;
      if (!enemy) continue;
      cell.show(iconOf(enemy));
      cell.icon.setGray(enemy.hp <= 0);
      cell.showBlood(shareOf(enemy.hp));
      // The only bar has room below the icon.
      cell.box_bars.bottom = -28;
      cell.bar_hp.scaleY = 1.6;
    }
    this.rewards.show(YuanZhengData.getDrop(degree, floor, 'passDropId'));
    this.btn_fight.on('click', this, this.onFight);
  }

  private onFight(): void {
    R.notifyView(EEvent.Battle_BattleSetView, { formationType: FormationType.FAR_WAR_ATK });
    this.close();
  }
}
