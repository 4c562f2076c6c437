import { askToConfirm } from '#app/components/pop/askToConfirm';
import { DROP_GROUP, dropsOf } from '#app/data/drops';
import { HangUpData } from '#app/data/HangUpData';
import { VipData } from '#app/data/VipData';
import { HangUpModel } from '#app/model/HangUpModel';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import type { NotificationName } from '#core/notifications';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { ButtonState } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import { Setting } from '#enums/settings';
import type { ThresholdFriend } from '#formats/messages/campaign';
import type { Cfg, GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { isPassed } from './passRewards';

export interface HangUpLook extends Nodes<'a__hangUp/HangUpLook'> {}

const TEXT_IDLE_TITLE = 3000031;
const TEXT_IDLE_CAP = 3000032;
const TEXT_CONFIRM_MOVE = 3000048;
const TEXT_FRIENDS_TITLE = 3000416;
/** The stem of each tab's icon. */
const TAB_ICONS = { idle: 'time', friend: 'tab' };

const isOnOffer = ({ attr, activityid }: GItem & { activityid?: number }): boolean =>
  attr !== DROP_GROUP && (!activityid || ports.activities.isOpen(activityid));

/** A stage of the campaign: what idling there earns, and which friends stand on it. */
export class HangUpLook extends AView<{ id: number; friend?: ThresholdFriend }> {
  private get stage(): Cfg<'MainLineCfg'> {
    return C.MainLineCfg[this.data.id]!;
  }

  protected override onCreate(): void {
    this.tab_idle.on('click', this, () => this.showTab(false));
    this.tab_friend.on('click', this, () => this.showTab(true));
    this.showTab(this.data.friend !== undefined);
    this.btn_idle.on('click', this, this.onIdle);
    this.showRates();
    this.showRewards();
    this.showButton();
    this.handleMessage();
  }

  /** The VIP level may have risen under another screen. */
  override onRefresh(): void {
    this.showRates();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.HangUpLookFriend];
  }

  override handleMessage(): void {
    this.list_friend.array = HangUpData.getFriendsByIdx(this.stage.id);
  }

  private showTab(isFriends: boolean): void {
    const { chap, level } = this.stage;
    this.popUp.title = isFriends ? L.getLan(TEXT_FRIENDS_TITLE) : `${L.getLan(TEXT_IDLE_TITLE)}(${chap}-${level})`;
    this.list_friend.visible = isFriends;
    this.box_idle.visible = !isFriends;
    this.markTab('idle', !isFriends);
    this.markTab('friend', isFriends);
  }

  private markTab(name: keyof typeof TAB_ICONS, isOn: boolean): void {
    const picture = (stem: string) => PathMgr.getRes(`a__hangUp/${stem}${isOn ? 'On' : 'Off'}.png`);
    this[`tab_${name}`].src = picture('com_tab');
    this[`icon_${name}`].src = picture(TAB_ICONS[name]);
    this[`lbl_${name}`].color = isOn ? '#6C3A2A' : '#403524';
  }

  /** The VIP bonus is cut to one decimal. */
  private showRates(): void {
    const percent = VipData.vipInfo?.dropExp ?? 0;
    this.lbl_tip.text = L.getLanFM(TEXT_IDLE_CAP, setting(Setting.IdleHours));
    for (const i of [0, 1, 2] as const) {
      const entry = this.stage.dropExp[i];
      this[`box_rate${i}`].visible = entry !== undefined;
      if (!entry) continue;
      this[`img_rate${i}`].src = PathMgr.getIconJSON(entry.attr, entry.id);
      this[`lbl_rate${i}`].text = `${(entry.num * 10 + Math.floor((entry.num * percent) / 10)) / 10}/5秒`;
    }
  }

  private showRewards(): void {
    const { reward, dropItems } = this.stage;
    this.title_first.setTextCon('首通奖励', 26.5, '#6C3A2A');
    this.title_drops.setTextCon('本关概率掉落', 26.5, '#6C3A2A');
    this.firstRewards.show(reward.filter(isOnOffer));
    this.drops.show(dropItems.flatMap(dropsOf).sort((a, b) => a.attr - b.attr || a.id - b.id));
  }

  private showButton(): void {
    const { id } = this.stage;
    const { curId, maxId } = HangUpData;
    const [text, state] =
      id > maxId
        ? ['未解锁', ButtonState.Gray]
        : id === curId
          ? ['挑战', ButtonState.Red]
          : ['挂机', ButtonState.Yellow];
    this.lbl_idling.visible = id === curId && isPassed(id);
    Object.assign(this.btn_idle, {
      text,
      currentState: state,
      visible: !this.lbl_idling.visible,
      mouseEnabled: id <= maxId,
    });
  }

  private onIdle(): void {
    const { id } = this.stage;
    const isFurthest = id === HangUpData.maxHId;
    if (isFurthest && !isPassed(id)) {
      R.notifyView(EEvent.HangUpSureView, { id });
      this.close();
      return;
    }
    const moveHere = () => {
      HangUpModel.doHangUp(id);
      if (!this.destroyed) this.close();
    };
    if (isFurthest) moveHere();
    else askToConfirm(TEXT_CONFIRM_MOVE, moveHere, { hideTitle: true });
  }
}
