import type { SortEntry } from '#app/components/extend/sort/SortPanelComp';
import { MsgTips } from '#app/components/pop/MsgTips';
import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { haveSameIds } from '#app/utils/records';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { TypeSort } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { WAR_SPIRIT_MAX_STAR, WAR_SPIRIT_PARTS } from '#enums/warSpirits';
import type { WarSpiritInfo } from '#formats/messages/warSpirits';
import type { Nodes } from '#generated/nodes';
import { autoChoice, MAX_CHOSEN, TEXT_FULL, tidOf } from './recipes';
import type { Material } from './WarSpiritComposeItem';

export interface WarSpiritComposeSelView extends Nodes<'warSpirit/compose/WarSpiritComposeSelView'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.WarSpiritComposeSelect]: number[];
  }
}

const TEXT_CHOSEN = 2027010;
const TEXT_ONE_KIND = 1861023;
const QUALITIES = [3, 4, 5];

/** Chooses the materials of a war spirit compose. Only its confirm button hands the choice over. */
export class WarSpiritComposeSelView extends AView<readonly number[]> {
  private selIds: number[] = [];
  private quality = 0;
  private part = 0;

  protected override onCreate(): void {
    this.selIds = [...(this.viewInfo!.data ?? [])];
    this.closeWhenDone(ProtoDef.onWarSpiritComposeReq_1362008);
    this.list.on('tap', this, this.onTap);
    this.btn_sure.on('click', this, () => {
      R.notifyView(EEvent.WarSpiritComposeSelect, this.selIds);
      this.close();
    });
    const first = C.WarSpiritEquipCfg[tidOf(this.selIds[0] ?? autoChoice()[0])];
    const part = this.selIds.length ? 1 : (first?.equipPart ?? 1);
    this.com_sort.init(
      [TypeSort.Color, TypeSort.WarSpiritPart],
      ([quality, part]: SortEntry[]) => this.showGrid(quality.index, part.index),
      0,
      [
        { dataList: QUALITIES, defaultSel: QUALITIES.indexOf(first?.quality ?? QUALITIES[0]) + 1 },
        { dataList: [...WAR_SPIRIT_PARTS], defaultSel: part },
      ],
    );
  }

  private isFilteredOut({ tid }: WarSpiritInfo): boolean {
    return HeroWarSpiritData.getQuality(tid) !== this.quality || HeroWarSpiritData.getPart(tid) !== this.part;
  }

  private showGrid(quality: number, part: number): void {
    this.quality = quality;
    this.part = part;
    this.list.array = this.materials;
    this.showCount();
  }

  /** Chosen pieces come first, also those that the filter would hide. */
  private get materials(): Material[] {
    const { getInfoById, getInfoByQuailty, getStar } = HeroWarSpiritData;
    const chosen = this.selIds.flatMap(id => getInfoById(id) ?? []);
    const others = getInfoByQuailty(this.quality, this.part)
      .filter(piece => getStar(piece.tid) < WAR_SPIRIT_MAX_STAR && !chosen.includes(piece))
      .sort((a, b) => getStar(a.tid) - getStar(b.tid));
    return [...chosen, ...others].map((piece, i) => ({ piece, isChosen: i < chosen.length }));
  }

  /** The details of a piece lead to where there are more. While the bag is the same, the cells keep their order. */
  override onRefresh(): void {
    const { materials } = this;
    if (haveSameIds(materials, this.list.array as Material[], ({ piece }) => piece.id)) return;
    this.selIds = materials.filter(({ isChosen }) => isChosen).map(({ piece }) => piece.id);
    this.list.update(materials);
    this.showCount();
  }

  private showCount(): void {
    this.lbl_count.text = L.getLanFM(TEXT_CHOSEN, `${this.selIds.length}/${MAX_CHOSEN}`);
  }

  private onTap(index: number): void {
    const material = this.list.getItem<Material>(index)!;
    const { piece } = material;
    if (material.isChosen) {
      this.selIds = this.selIds.filter(id => id !== piece.id);
      if (this.isFilteredOut(piece)) this.list.deleteItem(index);
    } else if (this.selIds.length >= MAX_CHOSEN) MsgTips.tipsError2Tag(TEXT_FULL);
    else if (this.selIds.length && tidOf(this.selIds[0]) !== piece.tid) MsgTips.tipsError2Tag(TEXT_ONE_KIND);
    else this.selIds.push(piece.id);
    material.isChosen = this.selIds.includes(piece.id);
    this.list.redraw();
    this.showCount();
  }
}
