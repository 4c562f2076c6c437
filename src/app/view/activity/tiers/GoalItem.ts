import { ItemBox } from '#core/component/ItemBox';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface GoalItem extends Nodes<'activity/tiers/GoalItem'> {}

/** A goal whose reward the server pays by itself. */
export interface Goal {
  ribbon?: string;
  /** Markup. */
  text?: string;
  /** A hero whose icon stands before the texts. */
  cardId?: number;
  done: number;
  need: number;
  /** The caption of the bar; by default the capped progress and the need. */
  progress?: string;
  /** The caption stands alone. */
  hasNoBar?: boolean;
  /** The rewards get no tick when the goal is reached. */
  isUnmarked?: boolean;
  rewards: readonly GItem[];
}

export const isReached = ({ done, need }: Goal): boolean => done >= need;

const TEXT_X = { alone: 24, besideHero: 136 };
const TEXT_Y = { alone: 34, belowRibbon: 60 };
const PROGRESS_BELOW_TEXT = 38;

/** A row of a list of goals, or the row for all of them above it. */
export class GoalItem extends ItemBox<Goal> {
  private isOverall = false;

  /** Shows the row for all goals, on a ground of its own. */
  setAllTask(goal: Goal): void {
    this.isOverall = true;
    this.updateCell(goal);
  }

  protected override dataChanged(): void {
    const goal = this.item;
    const { ribbon = '', text = '', cardId, done, need, hasNoBar = false, rewards } = goal;
    const { progress = `${Math.min(done, need)} / ${need}` } = goal;
    const isDone = isReached(goal);
    this.m_imgAllTask.visible = this.isOverall;
    this.m_imgBg.visible = !this.isOverall && !isDone;
    this.img_done.visible = !this.isOverall && isDone;

    this.m_RibbonComp.visible = ribbon !== '';
    this.m_RibbonComp.text = ribbon;
    this.m_RibbonComp.isGold = this.isOverall;
    this.m_HeroIcon.visible = cardId !== undefined;
    if (cardId) {
      this.m_HeroIcon.setHeroCardId(cardId);
      this.m_HeroIcon.showHeroTips(true);
    }

    const x = cardId ? TEXT_X.besideHero : TEXT_X.alone;
    const y = ribbon ? TEXT_Y.belowRibbon : TEXT_Y.alone;
    this.m_lblDes.moveTo(x, y);
    this.m_lblDes.text = text;
    this.m_lblProgress.moveTo(x, y + PROGRESS_BELOW_TEXT);
    this.m_lblProgress.text = hasNoBar ? progress : '';
    this.m_Progress.moveTo(x, y + PROGRESS_BELOW_TEXT);
    this.m_Progress.visible = !hasNoBar;
    Object.assign(this.m_Progress, { max: need, value: done, color: isDone ? 'green' : 'gold' });
    this.m_Progress.setText(progress);
    this.m_ListReward.show(rewards, isDone && !goal.isUnmarked);
  }
}
