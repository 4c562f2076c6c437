import { RoleData } from '#app/data/RoleData';
import { RoleSetData } from '#app/data/RoleSetData';
import { C } from '#core/config/C';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import type { Label } from '#engine';
import { HeadClickType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { headPicture } from '../icon/heads';
import { Icon } from '../icon/Icon';

export interface AHeadComp extends Nodes<'components/HeadComp'> {}

/** A player's head with level and frame. A tap opens the player's card; the own head follows changes. */
export class AHeadComp extends Icon {
  hName = '';
  /** With 0 a tap does nothing. */
  rid = 0;
  power = 0;
  cusClick = HeadClickType.Normal;
  private tempHId = 0;
  private frameId = 0;

  protected get texts(): Label[] {
    return [this.m_pLvLbl];
  }

  protected override onCreate(): void {
    this.on('click', this, this.onTap);
  }

  setHead(headId: number, level = 0, name = '', rid = 0): void {
    this.hName = name;
    this.rid = rid;
    this.setLv(level);
    this.setHeadId(headId);
  }

  setHeadId(headId: number): void {
    this.tempHId = headId;
    this.setHeadImg(headPicture(headId));
  }

  /** Without an address, the portrait of nobody. */
  setHeadImg(address: string): void {
    this.m_pHeadImg.src = address || PathMgr.getHeroIcon('head_empty.png');
  }

  /** A frame may reach further than others. */
  setHeadFrameId(id: number): void {
    this.frameId = id;
    const { m_HeadFrame } = this;
    const [x = 0, y = 0] = C.HeadBoxCfg[id]?.pos ?? [];
    m_HeadFrame.setFrameId(id);
    Object.assign(m_HeadFrame, { visible: true, top: -15 - y, bottom: -2 + y, left: -5 - x, right: -5 + x });
  }

  setLv(level: number): void {
    this.m_pLvLbl.text = level || '';
  }
  setLvShow(shown: boolean): void {
    this.m_pLvLbl.visible = shown;
  }

  setGray(gray: boolean): void {
    const { m_pHeadImg, m_pLvLbl } = this;
    m_pHeadImg.gray = m_pLvLbl.gray = gray;
  }

  private onTap(): void {
    if (this.cusClick === HeadClickType.NONE || !this.rid) return;
    const level = Number(this.m_pLvLbl.text);
    const { rid, hName: name, tempHId: head, frameId: headFrame, cusClick: type, power } = this;
    R.notifyView(EEvent.Friend_RoleInfo, { roleInfo: { rid, name, head, level, headFrame }, type, power });
  }

  // --- The own head ------------------------------------------------------------------------

  override getObservers(): NotificationName[] {
    return [EEvent.RoleModifyHeadSucc, EEvent.RoleModifyBorderSucc];
  }

  override handleMessage(name: string): void {
    if (!this.rid || !RoleData.checkIsMy(this.rid)) return;
    if (name === EEvent.RoleModifyHeadSucc) this.setHeadId(RoleSetData.getHead());
    else this.setHeadFrameId(RoleSetData.getFrame());
  }
}

export { AHeadComp as HeadComp };
