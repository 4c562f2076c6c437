import { MsgTips } from '#app/components/pop/MsgTips';
import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { checkPup } from '#app/data/hero/cards';
import { getHeroByTeam } from '#app/data/hero/lists';
import type { BattleHeroItem } from '#app/view/battleSet/comp/BattleHeroItem';
import { PlaceDrag, type Places } from '#app/view/battleSet/PlaceDrag';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { TAP_SLACK, timers } from '#engine';
import { EditorMode } from '#enums/arenas';
import { TypeSort } from '#enums/ComEnums';
import { FORMATION_SIZE, type FormationType } from '#enums/formation';
import type { Nodes } from '#generated/nodes';
import { powerOfHeroes } from '../powerOfHeroes';
import type { PlacedHero } from './JJCBattleSetItem';
import type { SlotRow } from './SlotRow';

/** The nodes of `rowsEditor`. */
export interface RowsEditor
  extends Pick<
    Nodes<'jjc/formation/JJCBattleSetView'>,
    'box_page' | 'box_rows' | 'com_power' | 'm_pSort' | 'list_item' | 'box_foot' | 'btn_fight' | 'com_skip'
  > {}

export interface EditorOptions {
  type: EditorMode;
  /** Runs when the editor has done its job, before it closes. */
  cBack?: (() => void) | null;
  cBackObj?: unknown;
}

export interface ArenaEditorOptions extends EditorOptions {
  /** The opponent of an attack. */
  rid: number;
}

const TEXT_FIGHT = 1091009;
const TEXT_SAVE = 1091010;
const TEXT_FULL = 1091012;
const RESEND_DELAY_MS = 2000;

/** Base of the arena editors that place heroes in several rows of six. */
export abstract class RowsEditor<Options extends EditorOptions = ArenaEditorOptions>
  extends AView<Options>
  implements Places
{
  /** Heroes by slot, row after row; 0 is an empty slot. */
  protected heroIds: number[] = [];
  protected options!: Options;
  /** For the skip box. */
  protected abstract readonly formationType: FormationType;
  private hasJustSent = false;

  protected abstract get rows(): SlotRow[];
  /** The heroes to begin with, by slot. */
  protected abstract storedHeroIds(): readonly number[];
  /** Shows what else follows from the heroes, such as halos. */
  protected abstract showRows(): void;
  /** Why the formation can't be sent. */
  protected abstract findFault(): string | undefined;
  protected abstract send(): void;

  protected get isAttack(): boolean {
    return this.options.type === EditorMode.Attack;
  }

  protected get fullText(): string {
    return L.getLan(TEXT_FULL);
  }

  /** How far a tap on a placed hero may tremble. */
  protected get tapSlack(): number {
    return TAP_SLACK;
  }

  protected override onCreate(): void {
    this.options = this.data;
    this.showBack();
    // Above the bar that comes with the back button.
    this.addChild(this.box_foot);
    this.keepBelowNotch(this.box_page);
    this.com_skip.setBattleType(this.formationType);
    this.com_skip.visible &&= this.isAttack;
    this.btn_fight.lan = this.isAttack ? TEXT_FIGHT : TEXT_SAVE;
    this.btn_fight.on('click', this, this.onFight);
    this.list_item.on('tap', this, this.onHeroTap);
    new PlaceDrag(this, this.box_rows, this.tapSlack);

    const stored = this.storedHeroIds();
    this.heroIds = this.places.map((_, slot) => stored[slot] ?? 0);
    for (const [slot, place] of this.places.entries()) place.setPos((slot % FORMATION_SIZE) + 1);
    // The bar reports its first choice at once, which fills the list.
    this.m_pSort.init(TypeSort.Team, camp => this.showHeroes(camp));
    this.showFormation();
  }

  /** Heroes may have been raised or spent under another screen. */
  override onRefresh(): void {
    this.showFormation();
  }

  // --- The slots ---------------------------------------------------------------------------

  get places(): BattleHeroItem[] {
    return this.rows.flatMap(row => row.places);
  }

  heroAt(slot: number): HeroInfo | undefined {
    return HeroData.getHeroById(this.heroIds[slot] ?? 0) ?? undefined;
  }

  onTapped(slot: number): void {
    this.heroIds[slot] = 0;
    this.showFormation();
  }

  onMoved(from: number, to: number): void {
    this.exchange(from, to);
    this.showFormation();
  }

  protected exchange(a: number, b: number): void {
    [this.heroIds[a], this.heroIds[b]] = [this.heroIds[b], this.heroIds[a]];
  }

  protected idsOf(row: number): number[] {
    return this.heroIds.slice(row * FORMATION_SIZE, (row + 1) * FORMATION_SIZE);
  }

  protected cardsOf(row: number): number[] {
    return this.idsOf(row).map(id => HeroData.getHeroById(id)?.cardId ?? 0);
  }

  /** Leaves out heroes who are gone. */
  protected showFormation(): void {
    this.heroIds = this.heroIds.map(id => (HeroData.getHeroExist(id) ? id : 0));
    for (const [slot, place] of this.places.entries()) place.setData(this.heroIds[slot]);
    const heroes = this.entries.filter(({ data }) => HeroData.getHeroExist(data.id));
    this.list_item.update(heroes.map(({ data }) => this.entryOf(data)));
    this.com_power.text = powerOfHeroes(this.heroIds);
    this.showRows();
  }

  // --- The list ----------------------------------------------------------------------------

  private get entries(): PlacedHero[] {
    return this.list_item.array as PlacedHero[];
  }

  private entryOf(data: HeroInfo): PlacedHero {
    const slot = this.heroIds.indexOf(data.id);
    return { data, select: slot >= 0, team: Math.floor(slot / FORMATION_SIZE) + 1, pos: (slot % FORMATION_SIZE) + 1 };
  }

  /** Camp 0 is all. */
  private showHeroes(camp: number): void {
    this.list_item.array = getHeroByTeam(camp, true)
      .filter(({ cardId, job }) => job && !checkPup(cardId))
      .sort((a, b) => b.level - a.level || b.star - a.star)
      .map(hero => this.entryOf(hero));
  }

  private onHeroTap(index: number): void {
    const { data, select } = this.entries[index];
    const slot = this.heroIds.indexOf(select ? data.id : 0);
    if (slot < 0) {
      MsgTips.tipsError(this.fullText);
      return;
    }
    this.heroIds[slot] = select ? 0 : data.id;
    this.showFormation();
  }

  // --- Sending -----------------------------------------------------------------------------

  protected onFight(): void {
    if (this.hasJustSent) return;
    const fault = this.findFault();
    if (fault) {
      MsgTips.tipsError(fault);
      return;
    }
    this.hasJustSent = true;
    timers.once(RESEND_DELAY_MS, this, () => (this.hasJustSent = false));
    this.com_skip.saveSkip();
    this.send();
  }

  protected finish(): void {
    this.options.cBack?.call(this.options.cBackObj);
    this.close();
  }
}
