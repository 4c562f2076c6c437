import { MineConfig } from '#app/data/MineConfig';
import { MineData } from '#app/data/MineData';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import type { MsgMineOccupyData } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';
import { MineIconScript } from '../script/MineIconScript';

export interface MineIcon extends Nodes<'mine/comp/MineIcon'> {}

const TEXT_LOCKED = 1150044;
/** The frame's quality by the kind of mine. */
const QUALITIES = [0, 5, 4, 2, 3, 1];

/** A mine as a square: an occupation, a free slot or a locked one. */
export class MineIcon extends AComponent {
  mineId = -1;
  /** It shows an occupation, and follows that mine's output. */
  runUpdate = false;
  /** Whether a tap on an empty slot explains it. */
  showTips = true;
  clickHandler?: (mineId: number) => void;
  /** What a tap on the locked slot says; empty while it is not locked. */
  lockTips = '';

  protected override onCreate(): void {
    this.addScript(MineIconScript);
  }

  get lock(): boolean {
    return this.lockTips !== '';
  }

  get select(): boolean {
    return this.img_select.visible;
  }
  set select(isSelected: boolean) {
    this.img_select.visible = isSelected && !this.lock;
  }

  setMineId(mineId: number): void {
    const type = MineConfig.getConfig(mineId)?.type;
    const { img_frame, img_icon, lbl_name } = this;
    if (mineId !== this.mineId) this.select = false;
    this.mineId = mineId;
    img_frame.src = PathMgr.getItemFrame(`item_frame_${type ? QUALITIES[type] : 'gray'}`);
    img_icon.src = type ? MineData.getMinePackRes(`mine_icon${type}`) : PathMgr.getComUiPath('com_add2');
    lbl_name.text = type ? MineData.getMineName(type) : '';
    this.setStateText('');
  }

  setOccupyJson(occupation?: MsgMineOccupyData): void {
    this.runUpdate = occupation !== undefined && MineData.getOccupyData(occupation.temId) !== undefined;
    this.setMineId(this.runUpdate ? occupation!.temId : -1);
    this.showLock('');
  }

  setLock(text: string): void {
    this.setOccupyJson();
    this.showLock(text ? `${text}解锁` : L.getLan(TEXT_LOCKED));
    this.lbl_lock.text = text || this.lockTips;
  }

  private showLock(tips: string): void {
    this.lockTips = tips;
    this.box_lock.visible = this.lock;
    this.img_icon.visible = !this.lock;
  }

  setStateText(text: string, colour = '#5dd035'): void {
    const { lbl_state } = this;
    if (lbl_state.text !== text) Object.assign(lbl_state, { text, color: colour });
  }
}
