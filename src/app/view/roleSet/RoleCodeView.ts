import { RoleSetModel } from '#app/model/RoleSetModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { L } from '#core/config/L';
import { ButtonState } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { RolePage } from './RolePage';

export interface RoleCodeView extends Nodes<'roleSet/RoleCodeView'> {}

const TEXT_GIFT_CODE = 1880024;
const TEXT_ENTER_CODE = 1880025;
const TEXT_REDEEM = 1880026;

/** The gift code page. */
export class RoleCodeView extends RolePage {
  override $viewName = 'RoleCodeView';

  protected override onCreate(): void {
    this.com_title.setTextCon(L.getLan(TEXT_GIFT_CODE), 28);
    this.txt_code.prompt = L.getLan(TEXT_ENTER_CODE);
    this.btn_use.text = L.getLan(TEXT_REDEEM);
    this.btn_use.currentState = ButtonState.Yellow;
    this.btn_use.on('click', this, this.onUse);
    this.dimWhileWaiting(this.btn_use, ProtoDef.GiftPackConvertResp);
    this.box_code.visible = FuncUtils.FuncBtnShow(EFuncType.ExCode);
  }

  private onUse(): void {
    const { text } = this.txt_code;
    if (text) RoleSetModel.GiftPackConvertReq(text);
  }
}
