import type { AView } from '#core/base/AView';
import { PathMgr } from '#core/utils/PathMgr';
import { ViewInfo } from '#core/view/ViewInfo';
import { nextId } from '#engine';
import { PopEnum } from '#enums/view';

type PageClass = new () => AView;

/** A tab of a tabbed window: its page, how it looks, and the function that opens it. */
export class TabInfo extends ViewInfo {
  override readonly viewname = 'TabInfo';
  /** Tabs of one key share one page. */
  override readonly hashCode: number | string;
  readonly text: string;
  /** Can't be chosen. */
  isLock = false;
  /** Makes the page where no scene is loaded. */
  clazz?: PageClass;

  /** The id of the name below an icon. */
  myName?: number;
  /** Where a tab stands in its strip: 0 first, 1 inside, 2 last. Features number their pages with it. */
  type?: number;
  hideRedDot?: boolean;
  showRed?: boolean;
  /** A picture before the text. */
  imgSkin?: string;

  constructor(
    skinKey: string,
    public icon = '',
    public funcType?: number,
    text?: string,
    readonly redKey?: string | number,
  ) {
    super(PathMgr.getAppSkin(skinKey), undefined, PopEnum.Null);
    this.text = text ?? icon;
    this.hashCode = skinKey ? this.url : funcType || nextId();
  }

  /** A tab whose page is made by its class. */
  static create(clazz: PageClass, icon = '', funcType?: number): TabInfo {
    return Object.assign(new TabInfo('', icon, funcType), { clazz });
  }
}

/** Its own `create` takes other values. */
const Tab: new (skinKey: string) => TabInfo = TabInfo;

/** A tab of the guild's own window. */
export class GuildTabInfo extends Tab {
  tabText = '';
  gameRule?: number;

  static create(skinKey: string, tabText: string, funcType = 0, gameRule?: number): GuildTabInfo {
    return Object.assign(new GuildTabInfo(skinKey), { tabText, funcType, gameRule });
  }
}
