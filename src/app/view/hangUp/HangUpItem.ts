import { HangUpData, type StageEntry } from '#app/data/HangUpData';
import { RoleData } from '#app/data/RoleData';
import { RoleSetData } from '#app/data/RoleSetData';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { easing, Skeleton, tweens } from '#engine';
import { HeadClickType } from '#enums/common';
import { EItemCilckType } from '#enums/EItemCilckType';
import { EEvent } from '#enums/event/EEvent';
import { STAGE } from '#formats/chapter';
import type { ThresholdFriend } from '#formats/messages/campaign';
import { chapterOf, isLord, levelOf, placeOf } from '#formats/stage';
import type { Nodes } from '#generated/nodes';
import { moveIdleHeroes } from './moveIdleHeroes';

export interface HangUpItem extends Nodes<'a__hangUp/HangUpItem'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.WalkMan]: HangUpItem;
  }
}

/** The way from the former stage takes so long. */
const WALK_MS = 2500;
const SHRINK_MS = 500;
const TURN_PAUSE_MS = 200;
const GROW_MS = 500;

const pictureOf = (id: number): string => {
  if (id < HangUpData.maxId && id <= HangUpData.maxHId) return 'pass';
  return { 10: 'bossLock', 5: 'bossLock2' }[levelOf(id)] ?? 'lock';
};

/** A stage marker on the chapter's map: won, locked, or with a player's head. */
export class HangUpItem extends AComponent {
  /** The stage that it stood for last. */
  myId = 0;
  private entry: StageEntry | null = null;
  private friend?: ThresholdFriend;
  private swords: Skeleton | null = null;

  protected override onCreate(): void {
    this.anchor2X = 0.5;
    this.anchor2Y = 1;
    for (const head of [this.head, this.friendHead]) head.cusClick = HeadClickType.NONE;
    this.reward.clickType = EItemCilckType.None;
    this.on('click', this, this.onTap);
  }

  updataState(entry: StageEntry): void {
    const { id, isSel } = entry;
    const { curId, maxId } = HangUpData;
    if (isLord(curId) && isSel && id !== curId && id === maxId && moveIdleHeroes(id)) return;
    const isArriving = chapterOf(id) !== chapterOf(this.myId);
    this.stand(id);
    this.myId = id;
    this.entry = entry;
    this.friend = HangUpData.getOneFriendByIdx(id);
    this.showReward();
    // The pictures of another chapter show at once, but for the one that the player walks away from.
    if (isArriving && !this.icon.visible) this.setStage();
    if (isSel || this.friend) this.awaitHead();
    else this.showStage();
  }

  /** Cancels its running animations. */
  private stand(id: number): void {
    tweens.clearAll(this);
    this.setScale(1);
    const [x, y] = HangUpData.HangUpPos[placeOf(chapterOf(id)) - 1][levelOf(id) - 1];
    this.moveTo(x + STAGE.width / 2, y + STAGE.height);
  }

  private showReward(): void {
    const { id, isSel } = this.entry!;
    const big = HangUpData.getBigLine(id);
    this.rewardBg.visible = id % 5 === 0 && id >= HangUpData.maxId && !(isSel && HangUpData.isPass) && big !== null;
    if (this.rewardBg.visible) this.reward.setItemJSON(big!);
  }

  /** Shrinks to nothing, changes there, and springs up again. */
  private turn(change: () => void, delay = 0): void {
    const spring = () => {
      change();
      tweens.to(this, { zoom: 1 }, GROW_MS, { delay: TURN_PAUSE_MS, ease: easing.bounce.out });
    };
    tweens.to(this, { zoom: 0 }, SHRINK_MS, { delay, ease: easing.strong.out, done: spring });
  }

  // --- Somebody stands here ----------------------------------------------------------------

  private awaitHead(): void {
    const { isSel } = this.entry!;
    const isThere = isSel ? this.icon.visible : this.friendIcon.visible;
    if (isThere) {
      this.showHead();
      return;
    }
    const delay = isSel && HangUpData.isFirstAnim ? 0 : WALK_MS;
    if (isSel) HangUpData.isFirstAnim = false;
    this.turn(() => this.showHead(), delay);
  }

  private showHead(): void {
    const { isSel } = this.entry!;
    this.showIcon(isSel ? undefined : this.friend);
    this.showNumber(isSel);
    if (!isSel) return;
    this.swords ??= this.swordPos.addChild(new Skeleton(PathMgr.getDragonbone('HeadSword')).play(1, true));
    this.swordPos.visible = true;
  }

  /** Shows another player's head, or one's own. */
  showIcon(friend?: ThresholdFriend): void {
    this.main.visible = this.swordPos.visible = false;
    this.icon.visible = !friend;
    this.friendIcon.visible = friend !== undefined;
    const head = friend ? this.friendHead : this.head;
    if (friend) head.setHead(friend.head, friend.level, friend.name, friend.rid);
    else head.setHead(RoleSetData.getHead(), RoleData.level, RoleData.nick, RoleData.rid);
    head.setHeadFrameId(friend ? friend.headFrame : RoleSetData.getFrame());
    head.setLvShow(false);
    this.friendBottom.gray = this.myId > HangUpData.maxHId;
  }

  // --- Nobody does -------------------------------------------------------------------------

  private showStage(): void {
    const src = PathMgr.getRes(`a__hangUp/${pictureOf(this.myId)}.png`);
    if (this.main.visible && this.main.src === src) {
      this.setStage();
      return;
    }
    const wasHere = this.icon.visible;
    this.turn(() => {
      if (wasHere) R.notifyView(EEvent.WalkMan, this);
      this.setStage();
    });
  }

  private setStage(): void {
    this.main.src = PathMgr.getRes(`a__hangUp/${pictureOf(this.myId)}.png`);
    this.main.gray = this.entry!.isLock;
    this.main.visible = true;
    this.icon.visible = this.friendIcon.visible = this.swordPos.visible = false;
    this.showNumber(this.myId === HangUpData.maxId);
  }

  private showNumber(shown: boolean): void {
    this.textBg.visible = shown;
    this.lvLb.text = `${chapterOf(this.myId)} - ${levelOf(this.myId)}`;
  }

  private onTap(): void {
    const { myId: id, friend } = this;
    R.notifyView(EEvent.HangUpLook, friend ? { id, friend } : { id });
  }
}
