import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';

export interface CareerSmallItem extends Nodes<'halo/CareerSmallItem'> {}

export interface JobHalo {
  con: { job: number; num: number }[];
}

export class CareerSmallItem extends ItemBox<JobHalo> {
  protected override dataChanged(): void {
    const [{ job, num }] = this.item.con;
    this.img_career1.src = this.img_career2.src = PathMgr.getHeroTeamIcon(job);
    this.lbl_text.text = `  (${num}) 攻击+999`;
  }
}
