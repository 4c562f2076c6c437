import { MsgTips } from '#app/components/pop/MsgTips';
import { BattleSetData } from '#app/data/BattleSetData';
import type { HeroInfo } from '#app/data/HeroData';
import { FormationModel } from '#app/model/FormationModel';
import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { ArraySort, SortTools } from '#app/utils/SortTools';
import { C } from '#core/config/C';
import { TypeSort } from '#enums/ComEnums';
import { FormationType } from '#enums/formation';
import type { BattleSetView } from './BattleSetView';
import type { HeroEntry } from './comp/BattleSetItem';
import { type BattleSetMode, powerOf } from './modes';

const { LOWER, UPPER } = ArraySort;

/** The default mode: offers all admitted heroes, and saves before the fight. */
export class SBattleSetView implements BattleSetMode {
  /** Decides between heroes of the same level, star and camp. */
  protected readonly lastKeys: readonly 'power'[] = ['power'];

  constructor(protected readonly view: BattleSetView) {}

  getTeamData(): void {
    const { view } = this;
    const { team, craftId } = BattleSetData.getBattleTeamData(view.formationType);
    view.tempBattleSet = [...team];
    view.com_totem.setCardId(craftId, view.formationType);
  }

  updateHero(): void {
    for (const [slot, place] of this.view.places.entries()) place.setData(this.view.tempBattleSet[slot] ?? 0);
  }

  updateList(): void {
    const { view } = this;
    const showJob = Boolean(C.FormationCfg[view.formationType]?.showJob) || view.m_pTypeSort === TypeSort.Job;
    const entries = view.getHeroList().map((data): HeroEntry => {
      const slot = view.getHeroUp(data.id);
      const { level, star, team } = data;
      return { data, select: slot >= 0, pos: slot + 1, showJob, level, star, team, power: powerOf(data) };
    });
    view.showHeroes(this.arrange(entries));
  }

  protected arrange(entries: HeroEntry[]): HeroEntry[] {
    return SortTools.MoreKeysSorter(
      entries,
      ['select', 'pos', 'level', 'star', 'team', ...this.lastKeys],
      [LOWER, UPPER, LOWER, LOWER, UPPER, LOWER],
    );
  }

  checkDead(_hero: HeroInfo): boolean {
    return false;
  }

  onFight(): void {
    const { formationType, tempBattleSet, com_totem } = this.view;
    if (this.view.checkEmptyFormation()) {
      MsgTips.tipsError('至少1个英雄上阵');
      return;
    }
    const team = [...tempBattleSet];
    const totem = com_totem.getCraftId();
    if (formationType === FormationType.ARENA_TEAM) {
      JJCTeamModel.UpdateArenaTeamCampReq_1171021(team, totem);
      this.view.finish();
    } else FormationModel.singleSave(formationType, team, totem);
    BattleSetData.setBattleSetData(formationType, team, totem);
  }
}
