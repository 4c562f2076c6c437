import { ActHeroData } from '#app/data/ActHeroData';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { EActValueType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Goal } from '../tiers/GoalItem';
import type { Goals } from '../tiers/GoalPage';
import { GoalPage } from '../tiers/GoalPage';

const TEXT_PROGRESS = 6005002;

function nameOf(cardId: number): string {
  const hero = C.HeroBaseCfg[C.HeroCfg[cardId]?.heroId ?? 0];
  return hero ? L.getLan(hero.name) : '';
}

/** Rewards for summoning certain heroes. */
export class HeroSummonView extends GoalPage<Cfg<'BusActAssignCfg'>> {
  protected readonly updateEvent = EEvent.Activity_AssignSummon;

  protected override onCreate(): void {
    this.bgcomp.setDescInfo('#eddbf9', '#101524', 138);
  }

  protected describe(): Goals | null {
    const assignDraw = ActHeroData.getAssignDraw();
    if (!assignDraw) return null;
    const goals = this.configList.map(({ id, cardId, limitTime, reward }): Goal => {
      const cell = assignDraw.cells.find(each => each.id === id);
      const goal = { cardId, need: limitTime, hasNoBar: true };
      if (!cell) return { ...goal, done: 0, progress: '', rewards: [] };
      const done = Math.max(limitTime - cell.leftTimes, 0);
      return {
        ...goal,
        text: nameOf(cardId),
        done,
        progress: L.getLanFM(TEXT_PROGRESS, done, limitTime),
        rewards: reward,
      };
    });
    return { goals };
  }

  protected override updateCompPos(): void {
    super.updateCompPos();
    const names = this.configList.map(({ cardId }) => nameOf(cardId));
    this.bgcomp.setDescText(L.getLanFM(this.getBusActCfgValue(EActValueType.LangId), ...names));
  }
}
