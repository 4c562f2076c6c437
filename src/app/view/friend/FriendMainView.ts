import type { TabInfo } from '#app/components/base/TabInfo';
import { ItemData } from '#app/data/ItemData';
import { FriendModel } from '#app/model/FriendModel';
import { ItemModel } from '#app/model/ItemModel';
import { AUtils } from '#app/utils/AUtils';
import { AView } from '#core/base/AView';
import type { AComponent } from '#core/component/AComponent';
import { setting } from '#core/config/setting';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { getOrCreate } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FriendSetting } from '#enums/friends';
import type { Nodes } from '#generated/nodes';
import { FriendAddView } from './FriendAddView';
import { FriendInfoView } from './FriendInfoView';
import { FriendLuckyView } from './FriendLuckyView';
import { FriendSearchView } from './FriendSearchView';

export interface FriendMainView extends Nodes<'friend/FriendMain'> {}

interface SubView extends AComponent {
  /** Runs each time its tab is chosen, before `fill`. */
  onChosen?(): void;
  /** Draws from the friend data. */
  fill?(): void;
}

const TABS: Record<number, { header: string; create: () => SubView }> = {
  [EFuncType.Friend]: { header: 'friends', create: () => new FriendInfoView() },
  [EFuncType.Friend_search]: { header: 'search', create: () => new FriendSearchView() },
  [EFuncType.Friend_add]: { header: 'applications', create: () => new FriendAddView() },
  [EFuncType.OuQi]: { header: 'goodNews', create: () => new FriendLuckyView() },
};

/** The one page of all the friend window's tabs. It makes each tab's sub-view when that is first shown. */
export class FriendMainView extends AView {
  private readonly subViews = new Map<number, SubView>();

  override getObservers(): NotificationName[] {
    return [
      EEvent.Friend_onFriendDataReqSucc,
      EEvent.Friend_onReceiveLoveReqSucc,
      EEvent.Friend_onGiveLoveReqSucc,
      EEvent.Friend_onAllFriendGiveReceiveReqSucc,
      EEvent.Friend_checkRed,
      ItemModel.ItemChange,
    ];
  }

  override handleMessage(name: string): void {
    this.showHearts();
    const isNewData = name === EEvent.Friend_onFriendDataReqSucc;
    if (isNewData) for (const view of this.subViews.values()) view.fill?.();
    if (isNewData || name === EEvent.Friend_checkRed)
      R.notifyView(EEvent.RedCheck, { key: EFuncType.Friend_Parent, isAll: true });
  }

  protected override onCreate(): void {
    this.showHearts();
    FriendModel.FriendDataReq();
  }

  override onTabSelect(): void {
    const { funcType = EFuncType.Friend } = this.viewInfo as TabInfo;
    const { header, create } = TABS[funcType];
    const chosen = getOrCreate(this.subViews, funcType, () => this.box_page.addChild(create()));
    for (const view of this.subViews.values()) view.visible = view === chosen;
    this.img_header.src = `res/assets/aimages/friend/${header}.jpg`;
    this.box_hearts.visible = funcType === EFuncType.Friend;
    chosen.onChosen?.();
    chosen.fill?.();
  }

  private showHearts(): void {
    const heartId = setting(FriendSetting.HeartProp);
    this.lbl_hearts.text = AUtils.numberFormat(ItemData.getPropNum(heartId));
  }
}
