import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { MineTeamData } from '#app/data/MineTeamData';
import { RoleData } from '#app/data/RoleData';
import { TotemData } from '#app/data/TotemData';
import type { AView } from '#core/base/AView';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { ButtonState } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import type { MTMemberInfo } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';

export interface MineSelectTotemItem extends Nodes<'mine/listItem/MineSelectTotemItem'> {}

export interface TotemOffer {
  owner: MTMemberInfo;
  picker: AView;
}

const TEXT_CHOOSE = 3000402;
const TEXT_CONFIRM = 1151033;
const TEXT_BUSY = 1151036;

export class MineSelectTotemItem extends ItemBox<TotemOffer> {
  protected override onCreate(): void {
    this.btn_use.on('click', this, this.onChoose);
    this.img_look.on('click', this, () => R.notifyView(EEvent.TotemInfoView, this.item.owner.totem!));
  }

  protected override dataChanged(): void {
    const { rid, nick } = this.item.owner;
    const totem = this.item.owner.totem!;
    const row = TotemData.getUpgradeConfig(totem.id, totem.activeLv);
    const skill = C.SkillCfg[row?.skill ?? 0];
    const isBusy = MineTeamData.checkTotemRidInBattle(rid);
    const isActive = totem.activeLv > 0;
    this.icon.setData(totem);
    this.lbl_name.text = `${nick}:  ${row ? L.getLan(row.name) : ''}${row?.level ? ` (${row.level}级)` : ''}`;
    this.lbl_desc.text = skill ? L.getLan(skill.desc) : '';
    this.img_look.visible = isActive;
    this.img_busy.visible = isBusy;
    this.btn_use.text = isActive || isBusy ? L.getLan(TEXT_CHOOSE) : '前往激活';
    if (isBusy) this.btn_use.currentState = ButtonState.GraySmall;
    else this.btn_use.currentState = isActive ? ButtonState.YellowSmall : ButtonState.BlueSmall;
  }

  private onChoose(): void {
    const { owner, picker } = this.item;
    const { id, activeLv } = owner.totem!;
    if (MineTeamData.checkTotemRidInBattle(owner.rid)) MsgTips.tipsError2Tag(TEXT_BUSY);
    else if (activeLv)
      askToConfirm(TEXT_CONFIRM, () => {
        R.notifyView(EEvent.Battle_CraftUp, { id, formationType: FormationType.MINE_TEAM_WAR_ATK });
        MineTeamData.setSelectTotemRid(owner.rid);
        picker.close();
      });
    else if (RoleData.checkIsMy(owner.rid)) {
      R.notifyView(EEvent.TotemMain, { totemId: id });
      picker.close();
    }
  }
}
