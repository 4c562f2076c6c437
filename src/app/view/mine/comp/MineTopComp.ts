import { MineConfig } from '#app/data/MineConfig';
import { MineData } from '#app/data/MineData';
import { RoleData } from '#app/data/RoleData';
import { AUtils } from '#app/utils/AUtils';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { EMineNumType } from '#enums/MineEnums';
import type { MsgMineOccupyData } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';
import type { MineIcon } from './MineIcon';

export interface MineTopComp extends Nodes<'mine/comp/MineTopComp'> {}

const TEXT_PAID_ROBS = 1151014;

/** The map's top bar: the occupations, and the attempts that are left. */
export class MineTopComp extends AComponent {
  private get icons(): MineIcon[] {
    return this.box_icons.children as MineIcon[];
  }

  protected override onCreate(): void {
    this.btn_buy.on('click', this, () => R.notifyView(EEvent.Mine_MineBuyTimesOpen));
  }

  protected override reactions(): Reactions {
    return { [EEvent.Mine_IconSelect]: temId => this.updateIconSelect(temId) };
  }

  updateMineInfo(occupations: readonly MsgMineOccupyData[]): void {
    for (const [i, vipLevel] of MineConfig.vipUnlockList.entries())
      if (RoleData.vipLv >= vipLevel) this.icons[i].setOccupyJson(occupations[i]);
      else this.icons[i].setLock(`VIP${vipLevel}`);
    const paidRobs = MineData.getSNumByType(EMineNumType.S_RobRewNum);
    this.lbl_robs.text = AUtils.numberFormat(Math.max(0, MineData.getSNumByType(EMineNumType.S_RobNum)));
    this.lbl_paidRobs.text = L.getLanFM(TEXT_PAID_ROBS, paidRobs, MineConfig.rebRewNumLimit);
  }

  updateIconSelect(temId: number): void {
    for (const icon of this.icons) icon.select = icon.mineId === temId;
  }
}
