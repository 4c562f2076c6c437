import { TabInfo } from '#app/components/base/TabInfo';

/** The data of a page in the activity window. */
export interface TabParams<Ext = unknown> {
  /** 0 on a function tab. */
  activityId: number;
  /** The activity's period when the tabs were built. */
  activityNum: number;
  /** 0 on an activity tab. */
  funcType: number;
  /** The tab opens a pop-up, not a page. */
  popPanel: boolean;
  /** The tab shines while it is not selected. */
  isUnSelEff?: boolean;
  /** The custom parameters that the window was opened with, such as a coupon. */
  ext?: Ext;
}

/** A tab of the activity window. */
export class ActivityTab extends TabInfo {
  constructor(
    skinKey: string,
    icon: string,
    caption: string,
    readonly param: TabParams,
    readonly order: number,
  ) {
    super(skinKey, icon, param.funcType, caption);
  }

  get redPointKey(): number | string {
    return this.param.activityId || this.redKey || this.param.funcType;
  }
}
