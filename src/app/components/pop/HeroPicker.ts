import { MsgTips } from '#app/components/pop/MsgTips';
import type { HeroInfo } from '#app/data/HeroData';
import { getHeroTeamByCardId, getNameByCardId, getStarByCardId } from '#app/data/hero/cards';
import { type MaterialEntry, NeedType } from '#app/data/hero/materials';
import { getTeamName } from '#app/data/item/kinds';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { ESelectMaterial } from '#enums/ComEnums';
import { ProtoDef } from '#enums/ProtoDef';
import type { Need } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface HeroPicker<Data> extends AView<Data>, Nodes<'hero/SelectHeroView'> {}

export interface Offer {
  entries: MaterialEntry[];
  /** Orders the heroes of one state. */
  order: (a: HeroInfo, b: HeroInfo) => number;
  /** The picker changes this list in place. */
  chosen: HeroInfo[];
  needNum: number;
  need: Need;
  /** The card that the need speaks of. */
  cardId: number;
}

const TEXT_CHOSEN = 1070002;
const TEXT_NO_CARD = 1070007;
const TEXT_NO_CAMP = 1070009;
const TEXT_NO_STAR = 1070010;
const TEXT_LOCKED = 2021017;
const TEXT_DEFENDING = 2021018;
const TEXT_FULL = 2021019;

const { STATE_CAN_SELECT, STATE_FIRGHT, STATE_LOCK, STATE_SELECTED } = ESelectMaterial;

export const strongestFirst: Offer['order'] = (a, b) => b.level - a.level || b.cardId - a.cardId;

/** Base of the popups that choose a number of heroes. They differ in their order, and in how they report the choice. */
export abstract class HeroPicker<Data> extends AView<Data> {
  protected offer!: Offer;

  protected abstract makeOffer(data: Data): Offer;
  protected onToggled(_hero: HeroInfo, _selected: boolean): void {}
  protected onConfirmed(): void {}

  protected get refusals(): { locked: string; defending: string; full: string } {
    return { locked: L.getLan(TEXT_LOCKED), defending: L.getLan(TEXT_DEFENDING), full: L.getLan(TEXT_FULL) };
  }

  protected get emptyText(): string {
    return emptyTextOf(this.offer.need, this.offer.cardId);
  }

  protected override onCreate(): void {
    // The heroes that it offers may be gone then.
    this.closeWhenDone(
      ProtoDef.onHeroStarUpReq,
      ProtoDef.onHeroCompose,
      ProtoDef.SummonHeroReplaceReq,
      ProtoDef.onEquipSpiritReq_1241031,
    );
    this.offer = this.makeOffer(this.data);
    const { entries, order } = this.offer;
    entries.sort((a, b) => b.state - a.state || order(a.heroData, b.heroData));
    if (!entries.length) this.list.emptyText = this.emptyText;
    this.list.array = entries;
    this.list.on('tap', this, this.updateHeroSelect);
    this.btn_ok.on('click', this, this.onClickSure);
    this.showCount();
  }

  private showCount(): void {
    const { chosen, needNum } = this.offer;
    this.lbl_count.text = `${L.getLan(TEXT_CHOSEN)}${chosen.length}/${needNum}`;
  }

  private refusalOf({ state }: MaterialEntry): string | undefined {
    if (state === STATE_LOCK) return this.refusals.locked;
    if (state === STATE_FIRGHT) return this.refusals.defending;
    const { chosen, needNum } = this.offer;
    return state === STATE_CAN_SELECT && chosen.length >= needNum ? this.refusals.full : undefined;
  }

  private updateHeroSelect(index: number): void {
    const { entries, chosen } = this.offer;
    const entry = entries[index];
    const refusal = this.refusalOf(entry);
    if (refusal) {
      MsgTips.tipsError(refusal);
      return;
    }
    const hero = entry.heroData;
    const selected = entry.state === STATE_CAN_SELECT;
    entry.state = selected ? STATE_SELECTED : STATE_CAN_SELECT;
    const place = chosen.findIndex(({ id }) => id === hero.id);
    if (selected) chosen.push(hero);
    else chosen.splice(place, 1);
    this.list.redraw();
    this.showCount();
    this.onToggled(hero, selected);
  }

  private onClickSure(): void {
    this.onConfirmed();
    this.close();
  }
}

function emptyTextOf({ type, value }: Need, cardId: number): string {
  switch (type) {
    case NeedType.SameHero:
      return L.getLanFM(TEXT_NO_CARD, value, getNameByCardId(cardId));
    case NeedType.Card:
      return L.getLanFM(TEXT_NO_CARD, getStarByCardId(value), getNameByCardId(value));
    case NeedType.Camp:
      return L.getLanFM(TEXT_NO_CAMP, getTeamName(getHeroTeamByCardId(cardId)), value);
    default:
      return L.getLanFM(TEXT_NO_STAR, value);
  }
}
