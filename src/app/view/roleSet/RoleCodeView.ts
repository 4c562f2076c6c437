import { RoleSetModel } from '#app/model/RoleSetModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { L } from '#core/config/L';

import { ButtonState } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import type { Nodes } from '#generated/nodes';
import { RolePage } from './RolePage';

export interface RoleCodeView extends Nodes<'roleSet/RoleCodeView'> {}

/** The gift code page. */
export class RoleCodeView extends RolePage {
  override $viewName = 'RoleCodeView';

  protected override onCreate(): void {
    this.com_title.setTextCon(L.getLan(1880024), 28);
    this.txt_code.prompt = L.getLan(1880025);
    this.btn_use.text = L.getLan(1880026);
    this.btn_use.currentState = ButtonState.Yellow;
    this.btn_use.on('click', this, this.onUse);
    this.box_code.visible = FuncUtils.FuncBtnShow(EFuncType.ExCode);
  }

  private onUse(): void {
    const { text } = this.txt_code;
    if (text) RoleSetModel.GiftPackConvertReq(text);
  }
}
