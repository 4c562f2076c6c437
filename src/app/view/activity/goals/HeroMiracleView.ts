import { ActHeroData } from '#app/data/ActHeroData';
import { L } from '#core/config/L';
import { EActRowType, EActValueType } from '#enums/activity';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Goals } from '../tiers/GoalPage';
import { GoalPage, openFirst, overallOf } from '../tiers/GoalPage';
import { highlighted } from '../tiers/highlighted';

const TEXT_GOAL = 6007003;
const TEXT_ROUND = 6007010;
/** The camps' names follow it. */
const TEXT_CAMPS = 6007011;
const TEXT_RIBBON = 6009032;

/** Rewards for gathering heroes of a camp, round by round. */
export class HeroMiracleView extends GoalPage<Cfg<'HeroSignCfg'>> {
  protected readonly updateEvent = EEvent.Activity_HeroMiracle;

  protected override onCreate(): void {
    this.bgcomp.setDescInfo('#ffffff', '#1e1c1a', 104);
  }

  protected describe(): Goals {
    const round = ActHeroData.getHeroMiracle()?.round ?? 0;
    const rounds = this.getBusActCfgValue(EActValueType.Turn);
    const rows = this.configList.filter(({ turn }) => turn === round);
    const ribbon = L.getLan(TEXT_RIBBON);
    const goals = rows
      .filter(({ type }) => type !== EActRowType.Overall)
      .map(({ days: camp, star, heroNum, reward }) => ({
        ribbon,
        text: L.getLanFM(TEXT_GOAL, highlighted(heroNum), L.getLan(TEXT_CAMPS + camp), highlighted(star)),
        done: ActHeroData.getHeroMiracleValue(camp, star),
        need: heroNum,
        rewards: reward,
      }));
    const overall = rows.findLast(({ type }) => type === EActRowType.Overall);
    return {
      goals: openFirst(goals),
      overall: overall && overallOf(goals, ribbon, overall.reward, overall.heroNum),
      round: `${L.getLan(TEXT_ROUND)}${Math.min(round, rounds)} / ${rounds}`,
    };
  }
}
