import { C } from '#app/config/C';
import { L } from '#app/config/L';
import { TotemData } from '#app/data/TotemData';
import { TotemModel } from '#app/model/TotemModel';
import { ATweenAction } from '#app/utils/ATweenAction';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { tweens } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import type { Nodes } from '../../../../generated/nodes';

export interface BattleTotemCom extends Nodes<'battleSet/BattleTotemCom'> {}

/** What the picker of totems is opened with, and what it answers. */
export interface TotemChoice {
  craftId: number;
  filterCraftId: readonly number[];
  formationType: number;
}
export interface TotemChosen {
  id: number;
  formationType: number;
}

const NAME = 3000401;
const SIZE = 84;
const BEAT = 500;

/** The totem of a formation, or a place that waits for one. */
export class BattleTotemCom extends AComponent {
  private craftId = 0;
  private formationType = 0;
  /** Totems that fight elsewhere. */
  private arrFilterId: readonly number[] = [];

  protected override onCreate(): void {
    this.visible = FuncUtils.FuncBtnShow(EFuncType.Totem);
    if (!this.visible) return;
    this.lbl_des.text = L.getLan(NAME);
    this.img_icon.anchor(0.5, 0.5);
    this.img_frame.on('click', this, this.onTap);
    if (!TotemData.totemTopLevelId) TotemModel.TotemRecordReq_1200006(0);
  }

  override getObservers(): string[] {
    return [EEvent.Battle_CraftUp, EEvent.TotemRecordSucc];
  }
  override handleMessage(name: string, body: unknown): void {
    if (!this.visible) return;
    if (name === EEvent.Battle_CraftUp) this.take(body as TotemChosen);
    this.showRed();
  }

  private take({ id, formationType }: TotemChosen): void {
    if (formationType !== this.formationType) return;
    this.setCardId(id, formationType);
    if (id && id >= TotemData.totemTopLevelId) TotemModel.TotemRecordReq_1200006(id);
  }

  /** A better totem waits than the player has ever used. */
  private showRed(): void {
    this.img_red.visible = TotemData.totemTopLevelId < TotemData.getMaxTotemId();
  }

  private onTap(): void {
    const { craftId, formationType, arrFilterId: filterCraftId } = this;
    R.notifyView(EEvent.Battle_CraftUpView, { craftId, filterCraftId, formationType } satisfies TotemChoice);
  }

  // --- What it shows -----------------------------------------------------------------------

  /** A team of the dungeon shows totems of others. Before the player's own have come, none can be told to sleep. */
  setCardId(id: number, formationType: number): void {
    if (!this.visible) return;
    this.craftId = id;
    this.formationType = formationType;
    this.rest();
    const level = TotemData.getTotemDataById(id)?.activeLv ?? 0;
    const isAsleep = !level && TotemData.data !== null && formationType !== FormationType.TEAM_ATK;
    if (!id || isAsleep || !C.TotemUpCfg[id]) {
      this.reset();
      return;
    }
    const { img_frame, img_icon, lbl_lv } = this.build();
    img_frame.src = PathMgr.getItemFrame(`item_frame_${TotemData.getQuality(level) || 4}`);
    img_icon.src = PathMgr.getTotemIcon(TotemData.getPic(id, true));
    img_icon.resize(SIZE, SIZE);
    lbl_lv.text = level || '';
    this.showRed();
  }

  reset(): void {
    const { img_frame, img_icon, lbl_lv } = this.build();
    this.craftId = 0;
    img_frame.src = PathMgr.getItemFrame('item_frame_gray');
    img_icon.src = PathMgr.getRes('hero/hero_add.png');
    img_icon.resize(62, 66);
    lbl_lv.text = '';
    this.showRed();
    this.rest();
    if (TotemData.checkActiveTotem()) this.pulse();
  }

  /** A place that waits draws attention, if there is something to put in. */
  private pulse(): void {
    ATweenAction.get(this.img_icon).next(BEAT).attrTo({ zoom: 0.5 }).next(BEAT).attrTo({ zoom: 1 }).play(0);
  }
  private rest(): void {
    tweens.clearAll(this.img_icon);
    this.img_icon.zoom = 1;
  }

  // --- For screens with several formations -------------------------------------------------

  getCraftId(): number {
    return this.visible ? this.craftId : 0;
  }
  saveFilterId(totems: readonly number[]): void {
    this.arrFilterId = totems;
  }
  showTeam(team: number): void {
    if (!this.visible) return;
    this.img_team.src = PathMgr.getRes(`jjc/jjc_team_${team}.png`);
    this.img_team.visible = true;
  }
  hideDes(): void {
    this.build().lbl_des.visible = false;
  }
}
