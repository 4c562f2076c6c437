import { ItemIcon } from '#app/components/extend/ItemIcon';
import { RedPointData } from '#app/data/RedPointData';
import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EItemCilckType } from '#enums/EItemCilckType';
import { EEvent } from '#enums/event/EEvent';
import type { GItem } from '#formats/records';
import { chapterOf, isLord, levelOf } from '#formats/stage';
import type { Nodes } from '#generated/nodes';
import { nextMilestone } from './passRewards';

export interface PassBanner extends Nodes<'a__hangUp/PassBanner'> {}

const TEXT_STAGE = 1898008;
const TEXT_CHAPTER = 1898009;
const ICON_SCALE = 0.6;
const ICON_STEP = 80;

/** The banner with the next stage reward, on the campaign's page. */
export class PassBanner extends AComponent {
  private isReady = false;

  protected override onCreate(): void {
    this.btn_reward.on('click', this, () => R.notifyView(EEvent.HangUpReward));
    RedPointData.register(EFuncType.PassReward, this, () => this.isReady);
    this.rewardRed.setKey(EFuncType.PassReward, visible => this.shakeReward(visible));
    this.refresh();
  }

  protected override doDestroy(): void {
    RedPointData.remove(EFuncType.PassReward);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.getPassReward];
  }
  override handleMessage(): void {
    this.refresh();
  }

  refresh(): void {
    const next = nextMilestone();
    this.visible = next !== null;
    this.isReady = next?.isReady ?? false;
    if (next) {
      const { id, reward } = next.row;
      const chapter = chapterOf(id);
      this.passLb.text = isLord(id) ? L.getLanFM(TEXT_CHAPTER, chapter) : L.getLanFM(TEXT_STAGE, chapter, levelOf(id));
      this.showRewards(reward.slice(0, 2));
    }
    R.notifyView(EEvent.RedCheck, { key: EFuncType.PassReward, isAll: false });
    R.notifyView(EEvent.RedCheck, { key: EFuncType.ThresHold, isAll: true });
  }

  private showRewards(rewards: readonly GItem[]): void {
    const box = this.passIcons;
    box.destroyChildren();
    box.width = rewards.length > 1 ? 152 : 71;
    box.x = (this.width - 16 - box.width) / 2;
    for (const [i, entry] of rewards.entries()) {
      const icon = box.addChild(new ItemIcon(entry));
      icon.setScale(ICON_SCALE);
      icon.x = i * ICON_STEP;
      icon.clickType = EItemCilckType.None;
      icon.showAsk(this.isReady);
    }
  }

  private shakeReward(isRed: boolean): void {
    if (!isRed) {
      this.ani2.stop();
      this.btn_reward.rotation = 0;
    } else if (!this.ani2.playing) this.ani2.play(0, true);
  }
}
