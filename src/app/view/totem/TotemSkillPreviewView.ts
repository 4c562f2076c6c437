import { TotemData } from '#app/data/TotemData';
import { AView } from '#core/base/AView';
import type { Nodes } from '#generated/nodes';
import { activeTalent, ORDERS, passiveTalent, stageLevels } from './talents';

export interface TotemSkillPreviewView extends Nodes<'totem/TotemSkillPreview'> {}

/** Type 0: the active talent at each stage. Type 1: the passive talents at their highest level. */
export class TotemSkillPreviewView extends AView<{ type: number; id: number }> {
  protected override onCreate(): void {
    const { type, id } = this.data;
    this.list.array = type
      ? ORDERS.map(order => passiveTalent(id, order, TotemData.MAX_PASSIVE_LV))
      : stageLevels().map(level => activeTalent(id, level));
  }
}
