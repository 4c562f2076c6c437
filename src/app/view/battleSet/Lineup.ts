import { MsgTips } from '#app/components/pop/MsgTips';
import { BattleSetData } from '#app/data/BattleSetData';
import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { checkPup } from '#app/data/hero/cards';
import { getHeroByTeam, getHeros2Job } from '#app/data/hero/lists';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import type { Node } from '#engine';
import { TypeSort } from '#enums/ComEnums';
import { FORMATION_SIZE } from '#enums/formation';
import type { Nodes } from '#generated/nodes';
import type { BattleHeroItem } from './comp/BattleHeroItem';
import type { HeroEntry } from './comp/BattleSetItem';
import { showHeroInfo } from './heroInfo';
import { heroOf, powerOf } from './modes';
import { PlaceDrag, type Places } from './PlaceDrag';

/** Warriors and guards. */
const FRONT_JOBS: readonly (number | undefined)[] = [1, 2];

export interface Lineup extends Nodes<'battleSet/BattleSetView'> {}

export interface BattleSetOptions {
  formationType: number;
  /** Runs when the formation is saved: the fight can begin. */
  cBack?: (() => void) | null;
  cBackObj?: unknown;
  /** For the feature whose formation it is. */
  extraParam?: unknown;
  sortType?: TypeSort;
  /** The arena's defence is set from somewhere else: the player is warned. */
  teamArena?: boolean;
}

/** Six slots and the list of heroes. Taps and drags change the formation. */
export abstract class Lineup extends AView<BattleSetOptions> implements Places {
  abstract readonly formationType: number;
  /** The working copy: hero ids by slot, 0 for an empty one. */
  tempBattleSet: number[] = [];
  m_pTypeSort = TypeSort.Team;
  /** The camp or the job that the list shows, 0 for all. */
  m_pType = 0;
  private listedFilter = '';

  /** Whether a hero can't fight any more. */
  protected abstract isFallen(hero: HeroInfo): boolean;

  protected arrange(): void {
    new PlaceDrag(this, this.box_team);
    for (const [slot, place] of this.places.entries()) {
      place.formationType = this.formationType;
      place.setPos(slot + 1);
      const lens = this.lensOf(slot);
      lens.visible = false;
      lens.on('click', this, () => showHeroInfo(HeroData.getHeroById(this.tempBattleSet[slot])));
    }
    this.list_item.on('tap', this, this.onHeroTap);
  }

  // --- Who stands where --------------------------------------------------------------------

  get places(): readonly BattleHeroItem[] {
    return [this.hero1, this.hero2, this.hero3, this.hero4, this.hero5, this.hero6];
  }
  private lensOf(slot: number): Node {
    return this[`img_see_${slot as 0}`];
  }

  heroAt(slot: number): HeroInfo | undefined {
    return heroOf(this.formationType, this.tempBattleSet[slot] ?? 0);
  }
  /** The place of a hero from 0, or -1. */
  getHeroUp(id: number): number {
    return this.tempBattleSet.indexOf(id);
  }
  checkEmptyFormation(): boolean {
    return !this.tempBattleSet.some(id => id > 0);
  }

  private put(slot: number, id: number): void {
    while (this.tempBattleSet.length < slot) this.tempBattleSet.push(0);
    this.tempBattleSet[slot] = id;
    this.places[slot].setData(id);
  }

  private upHero({ data }: HeroEntry): void {
    const team = Array.from({ length: FORMATION_SIZE }, (_, slot) => this.tempBattleSet[slot] ?? 0);
    const slot = team.indexOf(0);
    if (slot < 0 || this.isFallen(data)) return;
    const isLent = (id: number): boolean => id > 0 && !HeroData.getHeroExist(id);
    if (isLent(data.id) && team.some(isLent)) {
      MsgTips.tipsError('只能上阵一位援助英雄');
      return;
    }
    this.tempBattleSet.splice(0, FORMATION_SIZE, ...team);
    this.put(slot, data.id);
    this.onChanged();
  }

  downHero(id: number): void {
    const slot = this.getHeroUp(id);
    if (id && slot >= 0) this.onTapped(slot);
  }

  /** A tap takes a hero out. */
  onTapped(slot: number): void {
    this.put(slot, 0);
    this.onChanged();
  }

  onMoved(from: number, to: number): void {
    const carried = this.tempBattleSet[from];
    const other = this.tempBattleSet[to] ?? 0;
    this.put(from, other);
    this.put(to, carried);
    this.onChanged();
  }

  /** Heroes whom the formation's rules do not admit have to go. */
  protected checkAdmission(): void {
    const row = C.FormationCfg[this.formationType];
    for (const id of [...this.tempBattleSet]) {
      const hero = HeroData.getHeroById(id);
      if (row && hero && !BattleSetData.checkHeroCon(hero, row)) this.downHero(id);
    }
  }

  // --- What follows from it ----------------------------------------------------------------

  private onChanged(): void {
    for (const entry of this.entries) {
      const slot = this.getHeroUp(entry.data.id);
      Object.assign(entry, { select: slot >= 0, pos: slot + 1 });
    }
    this.list_item.redraw();
    this.showTeam();
  }

  protected showTeam(): void {
    const heroes = this.places.map((_, slot) => this.heroAt(slot));
    for (const [slot, hero] of heroes.entries()) this.lensOf(slot).visible = hero !== undefined;
    this.com_halo.setHalos(heroes.map(hero => hero?.cardId ?? 0));
    this.com_power.text = heroes.reduce((sum, hero) => sum + (hero ? powerOf(hero) : 0), 0);
  }

  // --- The list ----------------------------------------------------------------------------

  private get entries(): HeroEntry[] {
    return this.list_item.array as HeroEntry[];
  }

  /** The heroes who may be placed, of the camp or job that is chosen. */
  getHeroList(): HeroInfo[] {
    const list = this.m_pTypeSort === TypeSort.Job ? getHeros2Job : getHeroByTeam;
    const heroes = BattleSetData.checkHerosCon(this.formationType, list(this.m_pType, true));
    return heroes.filter(({ cardId }) => !checkPup(cardId));
  }

  /** Another filter begins at its top. Under the same one, who is listed already keeps their place. */
  showHeroes(entries: HeroEntry[]): void {
    this.com_empty.text = C.FormationCfg[this.formationType]?.des || '什么都没有';
    this.com_empty.visible = !entries.length;
    this.list_item.visible = entries.length > 0;
    const filter = `${this.m_pTypeSort} ${this.m_pType}`;
    if (filter === this.listedFilter) this.list_item.update(this.inPlace(entries));
    else this.list_item.array = entries;
    this.listedFilter = filter;
  }

  private inPlace(entries: HeroEntry[]): HeroEntry[] {
    const places = new Map(this.entries.map(({ data }, place) => [data.id, place]));
    const placeOf = ({ data }: HeroEntry): number => places.get(data.id) ?? places.size;
    return entries.sort((a, b) => placeOf(a) - placeOf(b));
  }

  private onHeroTap(index: number): void {
    const entry = this.entries[index];
    if (entry.select) this.downHero(entry.data.id);
    else this.upHero(entry);
  }

  // --- The guide ---------------------------------------------------------------------------

  get heroList(): Node {
    return this.list_item;
  }
  get unSelectNode(): Node | null {
    return this.list_item.getCell(this.entries.findIndex(({ select }) => !select)) ?? null;
  }
  get hero1Node(): Node | null {
    return this.places.find((_, slot) => this.heroAt(slot)) ?? null;
  }
  get hero2Node(): Node | null {
    return this.places.findLast((_, slot) => this.heroAt(slot)) ?? null;
  }
  /** Whether the last hero would do no better in the place of the first one, who stands in front. */
  isFrontStrong(): boolean {
    const jobs = this.places.flatMap((_, slot) => this.heroAt(slot)?.job ?? []);
    return FRONT_JOBS.includes(jobs[0]) || !FRONT_JOBS.includes(jobs.at(-1));
  }
  /** Whether nobody is left to place, or no place is left; no answer before the list is filled. */
  checkNoHeroSel(): boolean | undefined {
    if (!this.entries.length) return undefined;
    return this.entries.every(({ select }) => select) || this.places.every((_, slot) => this.heroAt(slot));
  }
}
