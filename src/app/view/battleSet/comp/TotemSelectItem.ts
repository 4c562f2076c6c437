import { type Totem, TotemData } from '#app/data/TotemData';
import type { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { ButtonState } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import type { TotemChosen } from './BattleTotemCom';

export interface TotemSelectItem extends Nodes<'battleSet/TotemSelectItem'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Battle_CraftUp]: TotemChosen;
  }
}

export interface TotemEntry {
  data: Totem;
  /** It stands in the formation. */
  isSelect: boolean;
  formationType: number;
  parentView: AView;
  activeLv: number;
  id: number;
}

const TEXT_CHOOSE = 3000402;
const TEXT_TAKE_OUT = 3000403;
const TEXT_IN_MINE = 1150094;

/** A totem to choose for a formation, or to be woken first. */
export class TotemSelectItem extends ItemBox<TotemEntry> {
  protected override onCreate(): void {
    this.btn_use.on('click', this, this.onUse);
    this.img_look.on('click', this, this.onLook);
  }

  protected override dataChanged(): void {
    const entry = this.item;
    const { id, activeLv, isSelect } = entry;
    const row = TotemData.getUpgradeConfig(id, activeLv);
    const skill = C.SkillCfg[row?.skill ?? 0];
    if (!skill) sayError('skillCfg == null', row?.skill);
    this.lbl_name.text = row ? L.getLan(row.name) + (row.level ? ` (${row.level}级)` : '') : '';
    this.lbl_desc.text = skill ? L.getLan(skill.desc) : '';
    this.img_icon.src = PathMgr.getTotemIcon(TotemData.getPic(id, true));
    this.img_icon.gray = !activeLv;
    this.img_frame.src = PathMgr.getItemFrame(`item_frame_${TotemData.getQuality(activeLv) || 'gray'}`);
    this.lbl_lv.text = activeLv || '';
    this.img_look.visible = activeLv > 0;

    const isFree = TotemData.checkTotemState(entry, false);
    this.img_busy.visible = !isFree;
    this.lbl_busy.text = L.getLan(TEXT_IN_MINE);
    const { btn_use } = this;
    if (!activeLv) btn_use.text = '前往激活';
    else btn_use.text = L.getLan(isSelect && isFree ? TEXT_TAKE_OUT : TEXT_CHOOSE);
    btn_use.currentState = this.colour(isFree);
    btn_use.redPoint = id === TotemData.getMaxTotemId() && TotemData.totemTopLevelId < id;
  }

  private colour(isFree: boolean): ButtonState {
    const { activeLv, isSelect } = this.item;
    if (!isFree) return ButtonState.GraySmall;
    if (!activeLv) return ButtonState.BlueSmall;
    return isSelect ? ButtonState.RedSmall : ButtonState.YellowSmall;
  }

  private onUse(): void {
    const entry = this.item;
    const { id, activeLv, isSelect, formationType, parentView } = entry;
    if (!TotemData.checkTotemState(entry)) return;
    if (activeLv) {
      R.notifyView(EEvent.Battle_CraftUp, { id: isSelect ? 0 : id, formationType } satisfies TotemChosen);
      R.notifyView(EEvent.Battle_CraftUpdate);
    } else R.notifyView(EEvent.TotemMain, { totemId: id });
    parentView.close();
  }

  private onLook(): void {
    R.notifyView(EEvent.TotemInfoView, this.item.data);
  }
}
