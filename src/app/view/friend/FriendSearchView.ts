import { setEnabled } from '#app/components/base/setEnabled';
import { byPresence } from '#app/components/extend/playerRow';
import { MsgTips } from '#app/components/pop/MsgTips';
import { FriendData } from '#app/data/FriendData';
import { RoleData } from '#app/data/RoleData';
import { FriendModel } from '#app/model/FriendModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import type { NotificationName } from '#core/notifications';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ScreenUpdate } from '#core/view/ScreenUpdate';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FriendSetting } from '#enums/friends';
import type { Nodes } from '#generated/nodes';
import type { SubTab } from './FriendTabItem';

export interface FriendSearchView extends Nodes<'friend/FriendSearch'> {}

const TEXT_TOO_SOON = 1820007;
const TEXT_NO_INPUT = 1820011;
const TEXT_BLACK_LIST = 1820037;
const TEXT_PROMPT = 1820038;
const TEXT_OWN_NAME = 1820059;

const SUB_TABS: readonly SubTab[] = [
  { func: EFuncType.Friend_search_1, text: 1820036 },
  { func: EFuncType.Friend_black, text: TEXT_BLACK_LIST },
];

const canRefresh = (): boolean => TimeUtils.getServerTime() >= FriendData.recTime;

/** The search with its recommendations, and the black list. */
export class FriendSearchView extends AComponent {
  override getObservers(): NotificationName[] {
    return [
      EEvent.Friend_onFriendRecUpReqSucc,
      EEvent.Friend_onQueryPlayerReqSucc,
      EEvent.Friend_onFriendApplyReqSucc,
      EEvent.Friend_onFriendAddReqSucc,
      EEvent.Friend_onDelBlackFriendReqSucc,
      EEvent.Friend_onBlackFriendReqSucc,
    ];
  }

  override handleMessage(name: string): void {
    this.showLists();
    if (name === EEvent.Friend_onFriendRecUpReqSucc) this.showRefresh();
    else if (name === EEvent.Friend_onQueryPlayerReqSucc) this.input_name.text = '';
  }

  protected override onCreate(): void {
    this.input_name.prompt = L.getLan(TEXT_PROMPT);
    this.list_tab.array = SUB_TABS.filter(({ func }) => FuncUtils.FuncBtnShow(func));
    this.list_tab.selectHandler = index => this.showSubTab(index);
    this.btn_search.on('click', this, this.onSearch);
    this.btn_refresh.on('click', this, this.onRefreshTap);
    this.showRefresh();
  }

  onChosen(): void {
    this.list_tab.selectedIndex = 0;
    if (!FriendData.getRecommandList().length && canRefresh()) FriendModel.FriendRecUpReq();
  }

  fill(): void {
    // New friend data lead back to the search, but not those that only a reconnect, a refusal or midnight has fetched.
    if (!ScreenUpdate.isRunning) this.list_tab.selectedIndex = 0;
    this.showLists();
  }

  private showSubTab(index: number): void {
    const isBlackList = this.list_tab.getItem<SubTab>(index)?.func === EFuncType.Friend_black;
    this.box_black.visible = isBlackList;
    this.box_search.visible = !isBlackList;
  }

  private showLists(): void {
    const blocked = FriendData.getBlackList();
    const limit = setting(FriendSetting.MaxBlackList);
    this.list_players.update(FriendData.getRecommandList().toSorted((a, b) => byPresence(a, b) || a.rid - b.rid));
    this.list_black.update([...blocked]);
    this.lbl_blackCount.text = `${L.getLan(TEXT_BLACK_LIST)}：${blocked.length}/${limit}`;
  }

  private onSearch(): void {
    const text = this.input_name.text.trim();
    if (!text) MsgTips.tipsError2Tag(TEXT_NO_INPUT);
    else if (text === RoleData.nick || RoleData.checkIsMy(text)) MsgTips.tipsError2Tag(TEXT_OWN_NAME);
    else {
      FriendModel.QueryPlayerReq(text);
      this.input_name.text = '';
    }
  }

  private onRefreshTap(): void {
    if (canRefresh()) FriendModel.FriendRecUpReq();
    else MsgTips.tipsError2Tag(TEXT_TOO_SOON);
  }

  private showRefresh(): void {
    const isReady = canRefresh();
    setEnabled(this.btn_refresh, isReady);
    this.img_refresh.visible = isReady;
    this.lbl_wait.visible = !isReady;
    if (!isReady)
      this.lbl_wait.start(FriendData.recTime, { format: left => `(${left})`, onEnd: () => this.showRefresh() });
  }
}
