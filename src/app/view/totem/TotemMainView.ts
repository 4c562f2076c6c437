import { SShowModel } from '#app/components/model/SShowModel';
import { askToConfirm } from '#app/components/pop/askToConfirm';
import { RedPointData } from '#app/data/RedPointData';
import type { Totem } from '#app/data/TotemData';
import { TotemData } from '#app/data/TotemData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { TotemModel } from '#app/model/TotemModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import type { Node, Point } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { TotemSkillPassiveView } from './TotemSkillPassiveView';

export interface TotemMainView extends Nodes<'totem/TotemMain'> {}

const TEXT_ASK_REBIRTH = 1120001;
const TABS = [
  { lan: 1120002, key: 112001, coins: EFuncType.Totem, isRed: TotemData.checkActiveUpgrade },
  { lan: 1120003, key: 112002, coins: EFuncType.TotemPassive, isRed: TotemData.checkPassiveUpgrade },
];
/** The tallest totem stays below the cards. */
const ZOOM = 0.82;

/** All totems: the selected one stands in the grove, above its talents. */
export class TotemMainView extends AView<{ totemId: number; funType?: number }> {
  override $viewName = 'TotemMainView';
  private totemInfo: Totem | null = null;
  private arrData: Totem[] = [];
  private passiveView: TotemSkillPassiveView | null = null;
  private figure!: SShowModel;

  protected override onCreate(): void {
    this.showBack();
    // The tabs stand on the ground that comes with the back button.
    this.addChild(this.list_tab);
    this.keepBelowNotch(this.box_top);
    this.figure = this.addScript(SShowModel);
    this.figure.init({ node: this.box_model, point: this.feetPoint, sceneKey: 'TotemMainView', rePlaySkill: false });

    this.btn_rebirth.visible = false;
    this.btn_discuss.visible = FuncUtils.FuncBtnShow(EFuncType.HeroDiscuss);
    this.btn_danmu.visible = FuncUtils.FuncBtnShow(EFuncType.HeroDiscussDanMu);
    this.btn_rebirth.on('click', this, this.onRebirth);
    this.btn_discuss.on('click', this, () => {
      if (this.totemInfo)
        R.notifyView(EEvent.HeroDiscussView, { cardId: this.totemInfo.id, type: 1, openDiscuss: true });
    });
    this.list_totem.selectHandler = index => this.select(this.arrData[index]?.id);
    this.list_tab.array = TABS.map(({ lan, key }) => ({ text: L.getLan(lan), showRed: false, funcType: key }));
    this.list_tab.selectHandler = index => this.showTab(index);
    this.list_tab.selectedIndex = this.viewInfo?.data?.funType === EFuncType.TotemPassive ? 1 : 0;
    TotemModel.TotemListReq();
  }

  override onResizeAfter(): void {
    this.figure.setPos(this.feetPoint);
  }

  override onRefresh(): void {
    this.showTalents();
    this.btn_danmu.onRefresh();
  }

  override toDestroy(): void {
    for (const { key } of TABS) RedPointData.remove(key);
    R.notifyView(EEvent.RedCheck, { key: EFuncType.Totem, isAll: false });
  }

  override getObservers(): NotificationName[] {
    return [EEvent.TotemListReqSucc, EEvent.TotemReqSucc, EEvent.TotemPassiveReqSucc, EEvent.TotemRebirthReqSucc];
  }

  override handleMessage(name: string, { id }: { id?: number }): void {
    if (name === EEvent.TotemPassiveReqSucc) {
      this.showTalents();
      return;
    }
    this.updateList();
    const wanted = name === EEvent.TotemReqSucc ? id : this.totemInfo?.id;
    this.select(wanted ?? (this.viewInfo?.data?.totemId || this.arrData[0]?.id));
    this.list_totem.scrollTo(Math.max(0, this.list_totem.selectedIndex));
  }

  private get feetPoint(): Point {
    return this.point_model.toStage(this.point_model.width / 2, 0);
  }

  private updateList(): void {
    const totems = TotemData.arrOpenList.flatMap(({ id }) => TotemData.getTotemDataById(id) ?? []);
    this.arrData = totems.sort((a, b) => b.activeLv - a.activeLv || a.id - b.id);
    this.list_totem.update(this.arrData);
  }

  private select(id?: number): void {
    const index = this.arrData.findIndex(totem => totem.id === id);
    const totem = this.arrData[index];
    if (!totem) return;
    // An answer leaves the talent that the player has chosen and still sees.
    if (totem !== this.totemInfo || !this.passiveView?.visible) this.passiveView?.setData(totem);
    this.totemInfo = totem;
    this.list_totem.selectQuietly(index);
    this.activeView.setData(totem);
    this.btn_rebirth.visible = totem.activeLv > 1;
    this.lbl_name.text = L.getLan(TotemData.getName(totem.id) || 0);
    const model = Number(TotemData.getUpgradeConfig(totem.id, totem.activeLv)?.model);
    if (model && model !== this.figure.model?.m_pModelId) this.figure.showModel(model, ZOOM);
    this.btn_danmu.showBoard(totem.id);
    this.showTalents();
  }

  private showTab(index: number): void {
    if (index === 1 && !this.passiveView) {
      this.passiveView = this.box_panel.addChild(new TotemSkillPassiveView());
      if (this.totemInfo) this.passiveView.setData(this.totemInfo);
    }
    this.activeView.visible = index === 0;
    if (this.passiveView) this.passiveView.visible = index === 1;
    this.showCoins(TABS[index].coins);
    this.showTalents();
  }

  /** The visible panel, and every red point that follows the player's means. */
  private showTalents(): void {
    (this.activeView.visible ? this.activeView : this.passiveView)?.onRefresh();
    this.list_totem.redraw();
    for (const { key, isRed } of TABS) {
      // Each time: another page of totems that has closed above this one has removed them.
      RedPointData.register(key, this, () => this.totemInfo !== null && isRed(this.totemInfo.id));
      RedPointMgr.updateRedPoint(key);
    }
  }

  private onRebirth(): void {
    const { id } = this.totemInfo!;
    askToConfirm(TEXT_ASK_REBIRTH, () => TotemModel.TotemRebirthReq(id));
  }

  // --- For the guide -----------------------------------------------------------------------

  isUnUp(): boolean | undefined {
    return this.activeView.isUnUp();
  }
  get activeNode(): Node {
    return this.activeView;
  }
}
