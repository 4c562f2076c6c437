import { RoleData } from '#app/data/RoleData';
import type { Totem } from '#app/data/TotemData';
import { TotemData } from '#app/data/TotemData';
import { TotemModel } from '#app/model/TotemModel';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import { R } from '#core/R';
import type { Node } from '#engine';
import { ButtonState } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { activeTalent, showStars, stageOf } from './talents';

export interface TotemSkillActiveView extends Nodes<'totem/TotemSkillActive'> {}

const TEXT_UPGRADE = 5000089;
/** The guide asks only players of this VIP level and above to raise a totem. */
const GUIDED_VIP = 2;

const isBeforeStage = (level: number): boolean => stageOf(level + 1) > stageOf(level);

/** The active talent of the selected totem, and the price of its next level. */
export class TotemSkillActiveView extends AComponent {
  private totemInfo: Totem | null = null;

  protected override onCreate(): void {
    this.btn_preview.on('click', this, () => {
      if (this.totemInfo) R.notifyView(EEvent.TotemPreview, { type: 0, id: this.totemInfo.id });
    });
    this.btn_up.on('click', this, this.onUpgrade);
    this.dimWhileWaiting(this.btn_up, ProtoDef.onUpTotemReq);
    this.onRefresh();
  }

  setData(totem: Totem): void {
    this.totemInfo = totem;
    this.onRefresh();
  }

  override onRefresh(): void {
    const { btn_up, com_cost } = this;
    btn_up.visible = com_cost.visible = false;
    if (!this.totemInfo) return;
    const { id, activeLv } = this.totemInfo;
    const row = TotemData.getUpgradeConfig(id, activeLv);
    const { icon, name, des } = activeTalent(id, activeLv);
    this.img_icon.src = icon;
    this.lbl_name.text = name;
    this.lbl_level.text = `Lv.${activeLv}`;
    this.lbl_des.text = des;
    showStars(this.box_stars, stageOf(activeLv));
    this.lbl_max.visible = activeLv >= TotemData.MAX_ACTIVE_LV;
    this.box_lock.visible = activeLv === 0;
    if (!row || this.lbl_max.visible) return;
    if (activeLv === 0) {
      this.lbl_lock.text = L.getLan(row.des);
      return;
    }
    btn_up.visible = com_cost.visible = true;
    com_cost.show(row.cost);
    btn_up.text = isBeforeStage(activeLv) ? '升阶' : L.getLan(TEXT_UPGRADE);
    btn_up.currentState = isBeforeStage(activeLv) ? ButtonState.Blue : ButtonState.Yellow;
  }

  private onUpgrade(): void {
    const totem = this.totemInfo!;
    if (isBeforeStage(totem.activeLv)) R.notifyView(EEvent.TotemSkillTuPo, totem);
    else this.com_cost.payOrTip(() => TotemModel.UpTotemReq(totem.id));
  }

  /** For the guide: whether it must leave the upgrade out. Undefined until a price has been shown. */
  isUnUp(): boolean | undefined {
    const { isShort } = this.com_cost;
    return isShort === undefined ? undefined : isShort || RoleData.vipLv < GUIDED_VIP;
  }

  get upgradeNode(): Node {
    return this.btn_up;
  }
}
