import { MsgTips } from '#app/components/pop/MsgTips';
import { BattleSetData } from '#app/data/BattleSetData';
import type { HeroInfo } from '#app/data/HeroData';
import { createHeroInfoInstance, readCard } from '#app/data/hero/HeroInfo';
import { filterHero } from '#app/data/hero/lists';
import { YuanZhengData } from '#app/data/YuanZhengData';
import { YuanZhengModel } from '#app/model/YuanZhengModel';
import { ArraySort, SortTools } from '#app/utils/SortTools';
import type { BattleSetView } from '#app/view/battleSet/BattleSetView';
import { type BattleSetMode, powerOf } from '#app/view/battleSet/modes';
import { L } from '#core/config/L';
import { TypeSort } from '#enums/ComEnums';
import { FULL_POINTS } from '#enums/expedition';
import { iconOf, shareOf } from './heroLook';

const { LOWER, UPPER } = ArraySort;
const TEXT_ASSIST_ALONE = 1100044;

/** A chosen assist hero, in the form of an own one. */
export function assistHero(id: number): HeroInfo | undefined {
  const hero = YuanZhengData.getHelpHero(id);
  return hero && readCard({ ...createHeroInfoInstance(), ...iconOf(hero), id, power: YuanZhengData.getHelpPower(id) });
}

/** The expedition's rules in the formation editor: wounds, fallen heroes and assist heroes. */
export class SYuanZhengBattleSetView implements BattleSetMode {
  constructor(private readonly view: BattleSetView) {}

  /** The editor works on the run's own list, so changes stay also without a fight. */
  getTeamData(): void {
    const { view } = this;
    view.tempBattleSet = YuanZhengData.data?.formation ?? [];
    view.com_totem.setCardId(YuanZhengData.data?.totemId ?? 0, view.formationType);
  }

  updateHero(): void {
    const { view } = this;
    for (const id of view.tempBattleSet.filter(YuanZhengData.checkHeroDead)) view.downHero(id);
    for (const [slot, place] of view.places.entries()) place.setData(view.tempBattleSet[slot] ?? 0);
  }

  updateList(): void {
    const { view } = this;
    const showJob = view.m_pTypeSort === TypeSort.Job;
    const lent = (YuanZhengData.data?.helpHeroEntities ?? []).flatMap(({ heroId }) => assistHero(heroId) ?? []);
    const assists = filterHero(lent, view.m_pTypeSort, view.m_pType);
    const entries = [...view.getHeroList(), ...assists].map(data => {
      const { id, level, star, team } = data;
      const { hp = FULL_POINTS, energy = 0 } = YuanZhengData.getHpEnergy(id) ?? YuanZhengData.getHelpHero(id) ?? {};
      const pos = view.getHeroUp(id) + 1;
      const attr = { hp: shareOf(hp), energy: shareOf(energy) };
      const showHelp = assists.includes(data);
      return {
        data,
        select: pos > 0,
        pos,
        showJob,
        showHelp,
        attr,
        hp: attr.hp,
        level,
        star,
        team,
        power: powerOf(data),
      };
    });
    view.showHeroes(
      SortTools.MoreKeysSorter(
        entries,
        ['hp', 'showHelp', 'select', 'pos', 'level', 'star', 'team', 'power'],
        [LOWER, LOWER, LOWER, UPPER, LOWER, LOWER, UPPER, LOWER],
      ),
    );
  }

  checkDead({ id }: HeroInfo): boolean {
    return YuanZhengData.checkHeroDead(id);
  }

  onFight(): void {
    const { view } = this;
    const placed = view.tempBattleSet.filter(Boolean);
    if (placed.every(YuanZhengData.getHelpHero)) {
      MsgTips.tipsError(placed.length ? L.getLan(TEXT_ASSIST_ALONE) : '至少1个英雄上阵');
      return;
    }
    const totemId = view.com_totem.getCraftId();
    YuanZhengModel.ExploreFightReq([...view.tempBattleSet], totemId);
    YuanZhengData.updateFormation(view.tempBattleSet);
    YuanZhengData.updateTotemId(totemId);
    // Nobody who stands in a stored formation is chosen as material.
    BattleSetData.setBattleSetData(view.formationType, view.tempBattleSet, totemId);
    view.finish();
  }
}
