import { nextId } from '#engine';
import { SoundIds } from '#enums/sound';
import { AdaptEnum, PopEnum, PopPosEnum, type TabType } from '#enums/view';

/** One tab of a tabbed window. `TabInfo` implements it. */
export interface TabRecord {
  readonly viewname: string;
  readonly hashCode: number | string;
}

/** The record that `ViewMgr.popView` takes: the scene to open, its data and its pop-up mode. */
export class ViewInfo<Data = unknown> {
  /** Type tag that distinguishes this record from the others that `popView` accepts. */
  readonly viewname: string = 'ViewInfo';
  readonly hashCode: number | string = nextId();
  posType: PopPosEnum = PopPosEnum.Center;
  adaptType: AdaptEnum = AdaptEnum.Comm;
  /** A view opened under a name is reused by later records of that name while it is open. */
  name?: string;
  /** Modal: stays on top, is loaded again if loading fails, and is closed only by its own button. */
  insists = false;
  /** Copied onto the view when it opens. */
  viewParams: Record<string, unknown> | null = null;

  tab?: TabRecord[];
  tabIndex?: number;
  tabType?: TabType;

  constructor(
    public url: string,
    public data?: Data,
    public popType: PopEnum = PopEnum.Comm,
    public soundId: number = SoundIds.Sound_1003,
  ) {}
}
