import { jumpFromTask, TaskCell } from '#app/components/rewards/TaskCell';
import { HangUpModel } from '#app/model/HangUpModel';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { AchieveGoal } from '#enums/tasks';
import type { MsgAchieve } from '#formats/messages/achievements';
import { chapterOf, levelOf, stageName } from '#formats/stage';
import type { Nodes } from '#generated/nodes';

export interface AchievementListItem extends Pick<Nodes<'achievement/AchievementListItem'>, 'rewards'> {}

const { HeroesOfStar, HeroesOfLevel, Summon, Wins, Spend, Wish, StarUps } = AchieveGoal;
/** The goals whose target is their row's second number. */
const WITH_DETAIL: readonly AchieveGoal[] = [HeroesOfStar, HeroesOfLevel, Summon, Wins, Spend, Wish, StarUps];
const REWARD_SLOTS = 2;

export class AchievementListItem extends TaskCell<MsgAchieve> {
  protected override dataChanged(): void {
    const { id, num, state } = this.item;
    const row = C.AchieveCfg[id]!;
    this.lbl_name.text = L.getLan(row.desc);
    this.rewards.show(row.reward.length > REWARD_SLOTS ? [] : row.reward);
    this.showState(state);
    if (row.typeId === AchieveGoal.Stage) this.showStage(num, row.num[0]);
    else this.showProgress(num, row.num[WITH_DETAIL.includes(row.typeId) ? 1 : 0] ?? 0);
  }

  /** Only the stages of the target's chapter count. */
  private showStage(reached: number, target: number): void {
    const chapter = chapterOf(target);
    const level = chapterOf(reached) === chapter ? levelOf(reached) : 0;
    this.showProgress(level, levelOf(target), `${chapter}-${level}/${stageName(target)}`);
  }

  protected onClaim({ id }: MsgAchieve): void {
    HangUpModel.RecAchieveRewReq_1318001(id);
  }

  protected onGo({ id }: MsgAchieve): void {
    jumpFromTask(C.AchieveCfg[id]!.getPath);
  }
}
