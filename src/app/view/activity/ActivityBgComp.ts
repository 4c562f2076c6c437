import { ActivityData } from '#app/data/ActivityData';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import type { Label, LoadedPicture } from '#engine';
import { EActValueType } from '#enums/activity';
import type { Nodes } from '#generated/nodes';

export interface ActivityBgComp extends Nodes<'activity/base/ActivityBgComp'> {}

const DESCRIPTION_SIZE = { most: 24, least: 18 };

/** The header of an activity's page: picture, description, round and countdown. */
export class ActivityBgComp extends AComponent {
  /** Runs after each load of the picture, when the description has been reset. */
  loadedHandler: (() => void) | null = null;
  private shownId = 0;

  /** Loads the activity's picture, and then sets its description. */
  set activityId(activityId: number) {
    this.shownId = activityId;
    if (!activityId) return;
    const { m_imgBg } = this;
    m_imgBg.on('loaded', this, this.onPicture);
    // Setting the same address again would not load it again.
    m_imgBg.src = '';
    m_imgBg.src = ActivityData.getActivityBg(activityId);
  }

  private onPicture(picture?: LoadedPicture | null): void {
    if (!picture) return;
    this.height = this.m_imgBg.height;
    this.setDescText(L.getLan(ActivityData.getActCfgValue(this.shownId, EActValueType.LangId)));
    this.loadedHandler?.();
  }

  get timeLabel(): Label {
    return this.m_lblTime;
  }

  set showTime(isShown: boolean) {
    this.m_BoxTime.visible = isShown;
    this.fitDescription();
  }

  set showDesc(isShown: boolean) {
    this.m_lblDesc.visible = isShown;
  }

  /** An empty text hides the line. */
  setRound(text: string): void {
    Object.assign(this.m_lblRound, { text, visible: text !== '' });
    this.fitDescription();
  }

  setDescText(text: string): void {
    this.m_lblDesc.text = text;
    this.fitDescription();
  }

  /** Empty values take the defaults. */
  setDescInfo(color = '', strokeColor = '', y = 0, width = 0): void {
    Object.assign(this.m_lblDesc, {
      color: color || '#ffffff',
      strokeColor: strokeColor || '#1e1c1a',
      y: y || 115,
      width: width || 380,
    });
    this.fitDescription();
  }

  /** Shrinks the description until it ends above the round and the countdown, or above the list that follows. */
  private fitDescription(): void {
    const { m_lblDesc, m_lblRound, m_BoxTime } = this;
    const { y, height, visible } = m_BoxTime;
    const end = m_lblRound.visible ? m_lblRound.y : y + (visible ? 0 : height);
    m_lblDesc.fontSize = DESCRIPTION_SIZE.most;
    while (m_lblDesc.fontSize > DESCRIPTION_SIZE.least && m_lblDesc.y + m_lblDesc.textHeight > end)
      m_lblDesc.fontSize--;
  }
}
