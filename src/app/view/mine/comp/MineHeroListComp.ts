import { HeroAttrKey } from '#app/data/hero/attributes';
import { getStarByCardId } from '#app/data/hero/cards';
import { MineConfig } from '#app/data/MineConfig';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { HeroNav } from '#enums/event/HeroNav';
import type { MsgMineDefenseHero, MsgMineDefenseRanks } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';
import type { MineHeroIcon } from './MineHeroIcon';

export interface MineHeroListComp extends Nodes<'mine/comp/MineHeroListComp'> {}

/** Of another's line-up only the front row shows. */
const OPEN_SLOTS = 3;

/** The six guards of a mine. A tap on one opens its details. */
export class MineHeroListComp extends AComponent {
  private guards: readonly MsgMineDefenseHero[] = [];
  private cards: readonly number[] = [];
  private _isMyself = false;

  private get slots(): MineHeroIcon[] {
    return this.box_slots.children as MineHeroIcon[];
  }

  protected override onCreate(): void {
    for (const [pos, slot] of this.slots.entries()) slot.on('click', this, this.onSlot, [pos]);
  }

  private isShown(pos: number): boolean {
    return this._isMyself || pos < OPEN_SLOTS;
  }

  /** Without a line-up all slots are empty. */
  setDefenseObj(defence?: MsgMineDefenseRanks, isMyself = false): void {
    this.guards = defence?.msgMineDefenseHero ?? [];
    this._isMyself = isMyself;
    for (const [pos, slot] of this.slots.entries()) {
      const hero = this.guards.find(guard => guard.pos === pos)?.hero;
      if (hero && this.isShown(pos)) slot.setHeroCardId(hero.cardId, hero.level, hero.guiseShow ? hero.guiseTemId : 0);
      else slot.setEmpty(hero !== undefined);
      if (hero) slot.setBlood(hero.hp ?? 0);
    }
  }

  /** Monsters, by their cards. */
  setHeroCards(cards: readonly number[]): void {
    this.cards = cards;
    for (const [pos, slot] of this.slots.entries())
      if (cards[pos] && this.isShown(pos)) slot.setHeroCardId(cards[pos], maxLevelOf(cards[pos]));
      else slot.setEmpty(cards[pos] > 0);
  }

  private onSlot(pos: number): void {
    if (!this.isShown(pos)) return;
    const guard = this.guards.find(one => one.pos === pos);
    const properties = guard?.p.map(({ k, v }) => ({ attr: k, value: v }));
    if (guard) R.notifyView(HeroNav.hero_1241028, { ...guard.hero, properties });
    else if (this.cards[pos]) R.notifyView(HeroNav.hero_1241028, previewOf(this.cards[pos]));
  }
}

export const maxLevelOf = (cardId: number): number => C.HeroStarCfg[getStarByCardId(cardId)]?.maxLel ?? 0;

/** The client has no attributes of monsters. */
function previewOf(cardId: number) {
  const { atk, def, hp, sd } = HeroAttrKey;
  const properties = [atk, def, hp, sd].map(attr => ({ attr, value: attr === hp ? 100 : 0 }));
  return { cardId, level: 1, properties, power: MineConfig.monsterPower, equipId: [], crisAttrId: 0, churingaId: 0 };
}
