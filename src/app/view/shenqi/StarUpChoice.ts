import { ItemData } from '#app/data/ItemData';
import { C } from '#core/config/C';
import { clamp } from '#engine';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { ChuringaBase } from '#formats/messages/gear';
import type { Cfg, GItem } from '#formats/records';

export interface StarUpMaterial {
  data: ChuringaBase;
  /** How many of the kind are chosen. */
  addNum: number;
}

const rowOf = ({ data }: StarUpMaterial): Cfg<'ChuringaCfg'> => C.ChuringaCfg[data.churingaId]!;

/** The artifacts of the bag that are chosen to raise a worn one. */
export class StarUpChoice {
  readonly materials: StarUpMaterial[] = ItemData.getShenqi().map(data => ({ data, addNum: 0 }));

  constructor(private readonly worn: Cfg<'ChuringaCfg'>) {}

  get curExp(): number {
    return this.materials.reduce((sum, material) => sum + rowOf(material).point * material.addNum, 0);
  }
  get maxExp(): number {
    return this.worn.upPoint;
  }
  get needExp(): number {
    return Math.max(0, this.maxExp - this.curExp);
  }

  get cost(): GItem[] {
    const chosen = this.materials.filter(({ addNum }) => addNum > 0);
    return chosen.map(({ data, addNum }) => ({ attr: RoleAttrEnum.Shenqi, id: data.churingaId, num: addNum }));
  }
  get hasBetterMaterial(): boolean {
    return this.materials.some(material => material.addNum > 0 && this.isBetter(material));
  }

  /** A negative count takes back. */
  add(churId: number, count: number): void {
    const material = this.materials.find(({ data }) => data.churingaId === churId);
    if (material) material.addNum = clamp(0, material.data.num, material.addNum + count);
  }

  /** Adds what is not better than the worn artifact until the points suffice. False when it added nothing. */
  fill(): boolean {
    const before = this.curExp;
    for (const material of this.materials) {
      const { churId, point } = rowOf(material);
      if (point > 0 && !this.isBetter(material)) this.add(churId, Math.ceil(this.needExp / point));
    }
    return this.curExp > before;
  }

  private isBetter(material: StarUpMaterial): boolean {
    const { quality, starLv } = rowOf(material);
    return quality > this.worn.quality || (quality === this.worn.quality && starLv > this.worn.starLv);
  }
}
