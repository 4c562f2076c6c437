import { TotemData } from '#app/data/TotemData';
import { TotemModel } from '#app/model/TotemModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { NotificationName, Reactions } from '#core/notifications';
import { R } from '#core/R';
import { ATools } from '#core/utils/ATools';
import { ATweenAction } from '#core/utils/ATweenAction';
import { PathMgr } from '#core/utils/PathMgr';
import { tweens } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import type { Nodes } from '#generated/nodes';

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

const TEXT_NAME = 3000401;
const SIZE = [84, 84] as const;
const EMPTY = [62, 66] as const;
const PULSE_MS = 500;

/** A formation's totem slot. */
export class BattleTotemCom extends AComponent {
  private craftId = 0;
  private formationType = 0;
  /** Totems that fight elsewhere. */
  private arrFilterId: readonly number[] = [];

  protected override onCreate(): void {
    this.visible = FuncUtils.FuncBtnShow(EFuncType.Totem);
    if (!this.visible) return;
    this.lbl_des.text = L.getLan(TEXT_NAME);
    ATools.setAnchorCenter(this.img_icon);
    for (const part of [this.img_frame, this.lbl_des]) part.on('click', this, this.onTap);
    OpeningRequests.askUnless(TotemData.totemTopLevelId, () => TotemModel.TotemRecordReq_1200006(0));
  }

  protected override reactions(): Reactions {
    const update = () => this.setCardId(this.craftId, this.formationType);
    return {
      [EEvent.Battle_CraftUp]: choice => this.take(choice),
      [EEvent.TotemListReqSucc]: update,
      [EEvent.TotemReqSucc]: update,
      [EEvent.TotemRebirthReqSucc]: update,
      [EEvent.TotemRecordSucc]: () => {},
    };
  }

  override handleMessage(name: NotificationName, body: unknown): void {
    if (!this.visible) return;
    super.handleMessage(name, body);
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

  /** Until the totem list has arrived the slot looks empty, but keeps its totem. */
  setCardId(id: number, formationType: number): void {
    if (!this.visible) return;
    const level = TotemData.getTotemDataById(id)?.activeLv ?? 0;
    // A team of the dungeon shows the totems of others.
    const isShown = C.TotemUpCfg[id] !== undefined && (level > 0 || formationType === FormationType.TEAM_ATK);
    this.formationType = formationType;
    this.craftId = isShown || !TotemData.data ? id : 0;
    if (isShown) this.show(id, level);
    else this.showEmpty();
  }

  reset(): void {
    this.craftId = 0;
    this.showEmpty();
  }

  private show(id: number, level: number): void {
    this.draw(`item_frame_${TotemData.getQuality(level) || 4}`, PathMgr.getTotemIcon(TotemData.getPic(id, true)), SIZE);
    this.lbl_lv.text = level || '';
  }
  private showEmpty(): void {
    this.draw('item_frame_gray', PathMgr.getRes('hero/hero_add.png'), EMPTY);
    this.lbl_lv.text = '';
    if (TotemData.checkActiveTotem()) this.pulse();
  }

  private draw(frame: string, picture: string, [width, height]: readonly [number, number]): void {
    const { img_frame, img_icon } = this;
    this.rest();
    img_frame.src = PathMgr.getItemFrame(frame);
    img_icon.src = picture;
    img_icon.resize(width, height);
    this.showRed();
  }

  /** An empty slot pulses if a totem is available. */
  private pulse(): void {
    ATweenAction.get(this.img_icon).next(PULSE_MS).attrTo({ zoom: 0.5 }).next(PULSE_MS).attrTo({ zoom: 1 }).play(0);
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
    this.lbl_des.visible = false;
  }
}
