import type { HeroInfo } from '#app/data/HeroData';
import { getAllHeroes } from '#app/data/HeroData';
import { ArraySort, SortTools } from '#app/utils/SortTools';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { HeroNav } from '#enums/event/HeroNav';
import type { Nodes } from '#generated/nodes';

export interface ManagerPage extends Nodes<'equip/EquipManagerMain'> {}

/** The combo's entries, each with the keys that it sorts by. */
const ORDERS = [
  { text: 2000012, keys: ['level', 'star', 'cardId'] },
  { text: 2000013, keys: ['star', 'level', 'cardId'] },
] as const;
const FIRST_ORDER = 1;

/** A tab of the gear manager: heroes with what they wear. The set of heroes is fixed when the tab is made. */
export abstract class ManagerPage extends AView {
  private heroes: HeroInfo[] = [];

  protected abstract isListed(hero: HeroInfo): boolean;
  protected abstract takeOffAll(heroIds: number[]): void;

  protected override onCreate(): void {
    this.heroes = getAllHeroes().filter(hero => this.isListed(hero));
    const arr = ORDERS.map(({ text }) => L.getLan(text));
    this.com_combo.setData({ arr, index: FIRST_ORDER, handle: order => this.sortBy(order) }, this);
    this.sortBy(FIRST_ORDER);
    this.btn_takeOffAll.on('click', this, () => {
      if (this.heroes.length) this.takeOffAll(this.heroes.map(({ id }) => id));
    });
  }

  private sortBy(order: number): void {
    const { LOWER, UPPER } = ArraySort;
    this.list.array = SortTools.MoreKeysSorter([...this.heroes], [...ORDERS[order].keys], [LOWER, LOWER, UPPER]);
  }

  override getObservers(): NotificationName[] {
    return [HeroNav.onUpdateHero1];
  }
  override handleMessage(): void {
    this.list.redraw();
  }
}
