import { DungeonData } from '#app/data/DungeonData';
import { ItemData } from '#app/data/ItemData';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { settingMap } from '#core/config/setting';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { BUFF_ITEM_LIST, TempleSetting } from '#enums/temple';
import type { Nodes } from '#generated/nodes';

export interface DungeonBuffComp extends Nodes<'dungeon/DungeonBuffComp'> {}

const stacksOf = (propId: number): number => Number(DungeonData.getBuff(propId)?.value ?? 0);

/** The buffs gathered in this cycle. A held slot shows its bonus. */
export class DungeonBuffComp extends AComponent {
  private get slots() {
    return ([1, 2, 3] as const).map(n => ({
      propId: BUFF_ITEM_LIST[n - 1],
      box: this[`box_buff${n}`],
      icon: this[`icon${n}`],
      count: this[`lbl_count${n}`],
    }));
  }

  protected override onCreate(): void {
    for (const { propId, box, icon } of this.slots) {
      icon.setItem(RoleAttrEnum.Prop, propId, 0);
      icon.hideNum();
      box.on('down', this, () => this.showTip(propId));
      for (const event of ['up', 'out'] as const) box.on(event, this, () => (this.box_tip.visible = false));
    }
  }

  updateBuff(): void {
    for (const { propId, count } of this.slots) count.text = stacksOf(propId);
  }

  private showTip(propId: number): void {
    const { attr = 0, num = 0 } = C.PropCfg[propId]?.value[0] ?? {};
    const stacks = stacksOf(propId);
    const cap = settingMap(TempleSetting.BuffCaps)[attr] ?? 0;
    this.lbl_bonus.text = `${ItemData.getItemName(RoleAttrEnum.Prop, propId)} +${((num * stacks) / 100).toFixed(2)}%`;
    this.lbl_stacks.text = `(${stacks}/${cap})`;
    this.bar.setLabelShow(false);
    this.bar.max = cap;
    this.bar.value = stacks;
    this.box_tip.visible = true;
  }
}
