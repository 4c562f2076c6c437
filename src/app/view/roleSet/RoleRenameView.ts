import { whenGoodsChange } from '#app/components/base/whenGoodsChange';
import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { ItemData } from '#app/data/ItemData';
import { RoleData } from '#app/data/RoleData';
import { RoleSetData } from '#app/data/RoleSetData';
import { RoleSetModel } from '#app/model/RoleSetModel';
import { AUtils } from '#app/utils/AUtils';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { ButtonState } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { Setting } from '#enums/settings';
import type { Nodes } from '#generated/nodes';

export interface RoleRenameView extends Nodes<'roleSet/RoleRenameView'> {}

const TEXT_RENAME = 1880022;
const TEXT_CHOOSE_NAME = 1880020;
const TEXT_NAME_LENGTH = 1880031;
const TEXT_SAME_NAME = 1880047;
const TEXT_USE_CARD = 1880045;

const DIAMOND_PROP = 10007;
const ENOUGH = '#ffffff';
const SHORT = '#ff0300';

const cardId = (): number => setting(Setting.RenameCard);
const cards = (): number => ItemData.getPropNum(cardId());
const price = (): number => setting(Setting.RenamePrice);
const canPay = (): boolean => RoleData.getProperty(RoleAttrEnum.Diamond) >= price();

/** The rename window. The first name is free; later ones cost a card, or diamonds. */
export class RoleRenameView extends AView {
  override $viewName = 'RoleRenameView';

  protected override onCreate(): void {
    this.popUp.title = L.getLan(TEXT_RENAME);
    this.lbl_guide.text = L.getLan(TEXT_CHOOSE_NAME);
    this.txt_name.prompt = L.getLan(TEXT_NAME_LENGTH);
    this.btn_rename.currentState = ButtonState.Yellow;
    this.btn_rename.on('click', this, this.onRename);
    this.dimWhileWaiting(this.btn_rename, ProtoDef.RoleRenameResp);
    this.closeWhenOwnDone(ProtoDef.RoleRenameResp);
    this.showPrice();
  }

  protected override reactions(): Reactions {
    return whenGoodsChange(() => this.showPrice());
  }

  private showPrice(): void {
    const { isFirstName } = RoleData;
    this.box_cost.visible = !isFirstName;
    this.btn_rename.text = L.getLan(isFirstName ? 1880044 : 1880021);
    if (isFirstName) return;
    const held = cards();
    this.img_cost.src = PathMgr.getPropIcon2(held ? cardId() : DIAMOND_PROP);
    this.lbl_cost.text = AUtils.numberFormat(held || price());
    this.lbl_cost.color = held || canPay() ? ENOUGH : SHORT;
  }

  private onRename(): void {
    const name = this.txt_name.text;
    if (name === RoleData.nick) MsgTips.tipsError2Tag(TEXT_SAME_NAME);
    else if (FuncUtils.FuncOpen(EFuncType.Rename, true) && RoleSetData.checkName(name)) this.pay(name);
  }

  private pay(name: string): void {
    if (RoleData.isFirstName) RoleSetModel.RoleRenameReq(name);
    else if (cards()) askToConfirm(TEXT_USE_CARD, () => RoleSetModel.RoleRenameReq(name), { hideTitle: true });
    else if (canPay()) RoleSetModel.RoleRenameReq(name);
    else R.notifyView(EEvent.GoChargeView);
  }
}
