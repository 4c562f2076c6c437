import { ActivityData } from '#app/data/ActivityData';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import type { Label, LoadedPicture } from '#engine';
import { EActValueType } from '#enums/activity';
import type { Nodes } from '#generated/nodes';

export interface ActivityBgComp extends Nodes<'activity/base/ActivityBgComp'> {}

/** The header of an activity's page: picture, description, round and countdown. */
export class ActivityBgComp extends AComponent {
  /** Runs after each load of the picture, when the description has been reset. */
  loadedHandler: (() => void) | null = null;
  private shownId = 0;

  /** Loads the activity's picture, and then sets its description. */
  set activityId(activityId: number) {
    this.shownId = activityId;
    if (!activityId) return;
    const { m_imgBg } = this.build();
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
    return this.build().m_lblTime;
  }

  set showTime(isShown: boolean) {
    this.build().m_BoxTime.visible = isShown;
  }

  set showDesc(isShown: boolean) {
    this.build().m_lblDesc.visible = isShown;
  }

  /** An empty text hides the line. */
  setRound(text: string): void {
    Object.assign(this.build().m_lblRound, { text, visible: text !== '' });
  }

  setDescText(text: string): void {
    this.build().m_lblDesc.text = text;
  }

  /** Empty values take the defaults. */
  setDescInfo(color = '', strokeColor = '', y = 0, width = 0): void {
    Object.assign(this.build().m_lblDesc, {
      color: color || '#ffffff',
      strokeColor: strokeColor || '#1e1c1a',
      y: y || 115,
      width: width || 380,
    });
  }
}
