import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';
import type { JobHalo } from './CareerSmallItem';

export interface HaloCareerItem extends Nodes<'halo/HaloCareerItem'> {}

/** The halos of one job. */
export class HaloCareerItem extends ItemBox<{ type: number; data: JobHalo[] }> {
  protected override dataChanged(): void {
    this.lbl_name.text = `职业${this.item.type}`;
    this.m_list.array = this.item.data;
  }
}
