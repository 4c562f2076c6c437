import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { TradePage } from '../trade/TradePage';
import { NO_SUIT, type Recipe } from './GrayDwarfItem';

export interface GrayDwarfView extends Nodes<'activity/grayDwarf/GrayDwarfView'> {}

/** The forge: sets of equipment for better ones. */
export class GrayDwarfView extends TradePage<Cfg<'BusActEquipCfg'>> {
  protected readonly updateEvent = EEvent.Activity_GrayDwarf;
  protected readonly descStyle = ['#fffdf5', '#1e1c1a', 110] as const;

  /** Only until the first reply: each drops the chosen suits, and this also runs when the suit picker closes. */
  override onRefresh(marksSeen = true): void {
    if (!this.list.array.length) super.onRefresh(marksSeen);
  }

  protected override reactions(): Reactions {
    return {
      ...super.reactions(),
      [EEvent.Activity_GrayDwarfUpdate]: body => this.updateList(body),
    };
  }

  protected listItems(): Recipe[] {
    return this.configList.map(config => ({ config, suitIndex: NO_SUIT }));
  }

  private updateList({ id, index }: { id: number; index: number }): void {
    const recipes = this.list.array as Recipe[];
    const place = recipes.findIndex(({ config }) => config.id === id);
    if (place >= 0) this.list.setItem(place, { ...recipes[place], suitIndex: index });
  }
}
