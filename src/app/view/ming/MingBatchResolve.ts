import type { ACheckBox } from '#app/components/base/ACheckBox';
import { MsgTips } from '#app/components/pop/MsgTips';
import { takeFirst } from '#app/utils/records';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { PathMgr } from '#core/utils/PathMgr';
import { TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import type { MingCopy } from './MingRosolveItem';
import { askToResolve, countIds, mingCopies } from './rules';

export interface MingBatchResolve extends Nodes<'ming/MingBatchResolve'> {}

const TEXT_NOTHING_CHOSEN = 2024022;
const DUST_PROP = 11_047;
const BLUE = 3;
const PURPLE = 4;

/** Resolves chosen inscriptions of one slot type. */
export class MingBatchResolve extends AView {
  override $viewName = 'MingBatchResolve';
  private type = 1;
  private copies: MingCopy[] = [];

  private get chosen(): Cfg<'MingCfg'>[] {
    return this.copies.filter(({ selected }) => selected).map(({ row }) => row);
  }

  protected override onCreate(): void {
    this.img_gain.src = PathMgr.getIconJSON(RoleAttrEnum.Prop, DUST_PROP);
    this.bindTick(this.check_blue, '蓝色', BLUE);
    this.bindTick(this.check_purple, '紫色', PURPLE);
    this.list.on('tap', this, (index: number) => this.select([this.copies[index]], !this.copies[index].selected));
    this.btn_resolve.on('click', this, this.onResolve);
    this.whenDone(ProtoDef.onEpigraphResolveReq_1320004, () => this.showCopies());
    this.sortType.init(TypeSort.Ming, this.type, EFuncType.HeroMingBatchResolve);
  }

  private bindTick(box: ACheckBox, text: string, quality: number): void {
    box.text = text;
    box.setCheckCallback(this, () =>
      this.select(
        this.copies.filter(({ row }) => row.quality === quality),
        box.check,
      ),
    );
  }

  private select(copies: readonly MingCopy[], selected: boolean): void {
    for (const copy of copies) copy.selected = selected;
    this.list.redraw();
    this.showGain();
  }

  private showGain(): void {
    this.lbl_gain.text = this.chosen.reduce((sum, { resolve }) => sum + (resolve[0]?.num ?? 0), 0);
  }

  private onResolve(): void {
    const ids = this.chosen.map(({ mingId }) => mingId);
    if (ids.length) askToResolve(countIds(ids));
    else MsgTips.tipsInfo2Tag(TEXT_NOTHING_CHOSEN);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Bag_ChangeType]: ({ funType, type }) => {
        if (funType !== EFuncType.HeroMingBatchResolve) return;
        this.type = type;
        this.showCopies();
      },
    };
  }

  private showCopies(): void {
    this.copies = [];
    this.check_blue.check = this.check_purple.check = false;
    this.onRefresh();
    this.list.scrollTo(0);
  }

  /** What the bag still holds stays chosen. */
  override onRefresh(): void {
    const former = [...this.copies];
    const rows = mingCopies().filter(({ type }) => type === this.type);
    this.copies = rows.map(row => takeFirst(former, copy => copy.row === row) ?? { row, selected: false });
    this.list.update(this.copies);
    this.showGain();
  }
}
