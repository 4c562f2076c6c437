import type { HeroInfo } from '#app/data/HeroData';
import { rowOf } from '#app/data/hero/cards';
import { ItemData } from '#app/data/ItemData';
import { CrystalModel } from '#app/model/CrystalModel';
import { flash } from '#app/view/equip/comp/effects';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { subjects } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Cfg, Gain } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { canPayCrystal, rollAttrs, showCrystalCosts } from './crystalCosts';

export interface CrystalUpgradeView extends Nodes<'crystal/CrystalUpgrade'> {}

const TEXT_LOCK = 2021010;

type Crystal = Pick<HeroInfo, 'crisId' | 'crisAttrId'>;

/** Raises the crystal by a level. The lock keeps its attribute kind, at an extra cost. */
export class CrystalUpgradeView extends AView<{ heroInfo: HeroInfo }> {
  override $viewName = 'CrystalUpgradeView';
  /** The crystal before the next upgrade, for showing its result. */
  private former: Crystal | null = null;

  private get heroInfo(): HeroInfo {
    return this.data.heroInfo;
  }
  private get row(): Cfg<'CrisCfg'> | undefined {
    return rowOf('CrisCfg', this.heroInfo.crisId);
  }
  private get isAtTop(): boolean {
    return this.row !== undefined && this.row.lv >= ItemData.getCrystalMaxLevel();
  }

  protected override onCreate(): void {
    this.check_lock.text = L.getLan(TEXT_LOCK);
    this.check_lock.check = false;
    this.check_lock.setCheckCallback(this, this.showPreview);
    for (const button of [this.btn_up, this.btn_lockUp]) {
      button.on('click', this, this.onUpgrade);
      this.dimWhileWaiting(button, ProtoDef.onHeroCristaUp);
    }
    this.onRefresh();
  }

  /** The gains of the last upgrade stay until something else has changed the crystal. */
  override onRefresh(): void {
    const { crisId, crisAttrId } = this.heroInfo;
    if (this.isAtTop) this.showTop();
    else if (this.former?.crisId === crisId && this.former.crisAttrId === crisAttrId) this.showCosts();
    else this.showPreview();
  }

  private showPreview(): void {
    const isLocked = this.check_lock.check;
    const next = ItemData.getCrisCfgByLv((this.row?.lv ?? 0) + 1);
    const kind = C.AttrCrisCfg[this.heroInfo.crisAttrId]?.crisType ?? 0;
    const kept = ItemData.getAttrCrisCfg(next?.crisId ?? 0, kind);
    this.showSides(this.heroInfo, isLocked ? kept?.crisAttr : undefined);
    this.btn_up.visible = !isLocked;
    this.btn_lockUp.visible = isLocked;
  }

  private showSides({ crisId, crisAttrId }: Crystal, nextAttrs?: readonly Gain[]): void {
    this.side_now.show(RoleAttrEnum.Crystal, crisId, rollAttrs(crisAttrId));
    this.side_next.show(RoleAttrEnum.Crystal, crisId + 1, nextAttrs);
    this.former = { crisId: this.heroInfo.crisId, crisAttrId: this.heroInfo.crisAttrId };
    this.showCosts();
  }

  private showCosts(): void {
    const { row } = this;
    if (row) showCrystalCosts([this.cost1, this.cost2], row.cost);
    if (row?.lockCost.length) this.btn_lockUp.setItemJSON(row.lockCost[0]);
    for (const button of [this.btn_up, this.btn_lockUp]) subjects.set(button, row);
  }

  private showTop(): void {
    const { crisId, crisAttrId } = this.heroInfo;
    this.box_controls.visible = this.side_next.visible = this.img_arrow.visible = false;
    this.img_maxLv.visible = true;
    this.side_now.centerX = 0;
    this.side_now.show(RoleAttrEnum.Crystal, crisId, rollAttrs(crisAttrId));
  }

  private onUpgrade(): void {
    const isLock = this.check_lock.check;
    const { row } = this;
    if (row && canPayCrystal(row.cost, isLock ? row.lockCost.slice(0, 1) : []))
      CrystalModel.HeroCristaUpReq(this.heroInfo.id, isLock);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Equip_CrystalUpgradeSucc]: ({ heroCode }) => {
        if (heroCode !== this.heroInfo.id) return;
        if (this.isAtTop) {
          this.showTop();
          flash(this.side_now.icon);
          return;
        }
        if (this.check_lock.check || !this.former) this.showPreview();
        else this.showSides(this.former, rollAttrs(this.heroInfo.crisAttrId));
        flash(this.side_next.icon);
      },
    };
  }
}
