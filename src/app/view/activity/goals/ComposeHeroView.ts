import { ActHeroData } from '#app/data/ActHeroData';
import { L } from '#core/config/L';
import { EComposeGoal } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Goals } from '../tiers/GoalPage';
import { GoalPage } from '../tiers/GoalPage';
import { highlighted } from '../tiers/highlighted';

const TEXT_COMPOSE = 6204002;
const TEXT_AWAKEN = 6204003;
const TEXT_PROGRESS = 6204005;

/** Rewards for composing and awakening heroes. */
export class ComposeHeroView extends GoalPage<Cfg<'BusActComposeHeroCfg'>> {
  protected readonly updateEvent = EEvent.Activity_ComposeHeroInfo;

  protected override onCreate(): void {
    this.bgcomp.setDescInfo('#fffdf5', '#000000', 125);
  }

  protected describe(): Goals {
    const goals = this.configList
      .toSorted((a, b) => a.order - b.order)
      .map(({ id, type, need, limit, reward }) => {
        const done = ActHeroData.getComposeHeroValue(id);
        return {
          text: L.getLanFM(type === EComposeGoal.Compose ? TEXT_COMPOSE : TEXT_AWAKEN, highlighted(need)),
          done,
          need: limit,
          progress: L.getLanFM(TEXT_PROGRESS, done, limit),
          hasNoBar: true,
          isUnmarked: true,
          rewards: reward,
        };
      });
    return { goals };
  }
}
