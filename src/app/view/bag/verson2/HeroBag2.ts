import type { FilterChoice } from '#app/components/extend/TypeSelectList2';
import { BattleSetData } from '#app/data/BattleSetData';
import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { getHeroMaxLevelByCardId } from '#app/data/hero/cards';
import { getFirstBagHeroes, getHeroBagData } from '#app/data/hero/lists';
import { checkHeroRed } from '#app/data/hero/redPoints';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { isBreak } from '#app/view/hero/growthResult';
import { C } from '#core/config/C';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import type { Node } from '#engine';
import { TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
import { BagBaseView2 } from './BagBaseView2';
import { type HeroBagEntry, HeroBagItem } from './HeroBagItem';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Bag_Type_Des]: FilterChoice;
  }
}

/** Only this many of the strongest heroes can have a red point. */
const RED_CARDS = 6;
/** The formation of the campaign. */
const THRESHOLD_ATK = 10;

/** The player's heroes, by camp or by job. */
export class HeroBag2 extends BagBaseView2 {
  /** What was chosen last: the tab's own red point follows it. */
  static SortType = TypeSort.Team;
  static Type = 0;

  override readonly funType = EFuncType.Hero;
  protected override readonly emptyKind = 'heroes';
  override m_pSortType = TypeSort.Team;
  protected override readonly cellWidth = HeroBagItem.SizeWidth;
  protected override readonly changes = [
    HeroNav.onUpdateHero1,
    // The answer to a level-up may come after the hero's page has closed.
    HeroNav.onHeroUpgrade,
    HeroNav.refreshHeroBag,
    HeroNav.HeroCostHeroUpdate,
    HeroNav.onGetHero,
  ];

  constructor() {
    super();
    HeroBag2.SortType = TypeSort.Team;
    HeroBag2.Type = 0;
  }

  /** Whether one of the cards that can have a red point has one. */
  static checkHeroShowRed(): boolean {
    const heroes = getFirstBagHeroes(HeroBag2.SortType, HeroBag2.Type, RED_CARDS);
    return heroes.some(hero => checkHeroRed(hero));
  }

  protected override onCreate(): void {
    this.m_pList.cell = HeroBagItem;
    this.m_pList.gapY = 12;
    super.onCreate();
  }

  protected override reactions(): Reactions {
    return {
      ...super.reactions(),
      [EEvent.Bag_Hero_ComboSelected]: ({ selectedIndex }) => {
        if (selectedIndex === HeroData.bagComboSelected) return;
        HeroData.bagComboSelected = selectedIndex;
        this.updateList();
      },
    };
  }

  override onSortTypeChange(choice: FilterChoice): void {
    HeroBag2.SortType = choice.sortType;
    HeroBag2.Type = choice.type;
    R.notifyView(EEvent.Bag_Type_Des, choice);
    super.onSortTypeChange(choice);
  }

  override updateList(): void {
    const sortType = this.m_pSortType;
    const type = this.m_pType;
    const heroes = getHeroBagData(sortType, type);
    this.fill(
      heroes.map((heroInfo, i): HeroBagEntry => {
        const showRed = i < RED_CARDS && Boolean(checkHeroRed(heroInfo));
        return { heroInfo, sortType, type, showRed };
      }),
    );
  }

  override onItemSelect(cardIndex: number): void {
    if (!this.heroes[cardIndex]?.cardId) return;
    R.notifyView(EEvent.HeroMainView, { cardIndex, teamType: this.m_pType, sortType: this.m_pSortType });
  }

  // --- What the guide points at ------------------------------------------------------------

  private get heroes(): HeroInfo[] {
    return (this.m_pList.array as HeroBagEntry[]).map(({ heroInfo }) => heroInfo);
  }

  private cardOf(hero: HeroInfo | undefined): Node | null {
    const index = hero ? this.heroes.indexOf(hero) : -1;
    if (index < 0) return null;
    this.m_pList.stopDrag();
    this.m_pList.scrollTo(index);
    return this.m_pList.getCell(index) ?? null;
  }

  /** A hero who has never been raised, or still can be; if possible without a breakthrough. */
  get canUpNode(): Node | null {
    const isRaisable = ({ level, cardId }: HeroInfo) => level === 1 || level < getHeroMaxLevelByCardId(cardId);
    const raisable = this.heroes.filter(isRaisable);
    return this.cardOf(raisable.find(({ level }) => !isBreak(level + 1)) ?? raisable[0]);
  }

  /** Of the campaign's team the first whose next level can be paid, else the weakest. */
  get canUpTeamNode(): Node | null {
    const formation = BattleSetData.getBattleTeamData(THRESHOLD_ATK);
    const { heroes } = this;
    const team = (formation?.team ?? []).flatMap(id => heroes.find(hero => id > 0 && hero.id === id) ?? []);
    const canPay = ({ level, cardId }: HeroInfo): boolean => {
      const next = C.HeroUpCfg[level + 1];
      return level < getHeroMaxLevelByCardId(cardId) && next !== undefined && MoneyMgr.checkJsonList(next.cost);
    };
    const weakest = Math.min(...team.map(({ level }) => level));
    return this.cardOf(team.find(canPay) ?? team.find(({ level }) => level === weakest));
  }
}
