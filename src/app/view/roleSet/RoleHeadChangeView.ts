import type { BaseList } from '#app/components/base/BaseList';
import { TabInfo } from '#app/components/base/TabInfo';
import { RoleData } from '#app/data/RoleData';
import { HeadType, RoleSetData } from '#app/data/RoleSetData';
import { RoleSetModel } from '#app/model/RoleSetModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';

import { R } from '#core/R';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import {
  type FrameEntry,
  frameEntries,
  type HeadEntry,
  headEntries,
  Owned,
  type SpHeadEntry,
  spHeadEntries,
} from './headEntries';
import { RolePage } from './RolePage';

export interface RoleHeadChangeView extends Nodes<'roleSet/RoleHeadChangeView'> {}

const TEXT_FRAMES = 1891005;

type Content = EFuncType.heroTabHead | EFuncType.SkinHead | EFuncType.SpHead | EFuncType.HeadBorder;

const TITLES: readonly (readonly [Content, number])[] = [
  [EFuncType.heroTabHead, 1880009],
  [EFuncType.SkinHead, 1880010],
  [EFuncType.SpHead, 1897001],
];
/** The function without which nothing can be chosen there. */
const GATES = { [EFuncType.heroTabHead]: EFuncType.ChangeHead, [EFuncType.SkinHead]: EFuncType.SkinHead };
const FIRST_INSIDE = 1;

function checkRed(...keys: EFuncType[]): void {
  for (const key of keys) R.notifyView(EEvent.RedCheck, { key, isAll: false });
}

/** Chooses the player's head and frame. It serves both tabs of its window. */
export class RoleHeadChangeView extends RolePage {
  override $viewName = 'RoleHeadChangeView';
  private curType: Content = EFuncType.heroTabHead;
  /** The limited head that the player looks at. */
  private spHead: SpHeadEntry | undefined;
  private isNew = true;

  protected override reactions(): Reactions {
    return {
      [EEvent.RoleActiveHeads]: () => this.showHeads(),
      [EEvent.BorderView]: () => this.showBorders(),
      [EEvent.RoleModifyBorderSucc]: () => this.showBorders(),
      [EEvent.RoleChangeSpHead]: () => this.choose(this.spHead),
      [EEvent.RoleModifyHeadSucc]: () => this.close(),
      [EEvent.SpHeadDetailBack]: headId => this.openDetail(headId),
    };
  }

  protected override onCreate(): void {
    this.com_frames.setTextCon(L.getLan(TEXT_FRAMES), 28);
    for (const list of [this.list_hero, this.list_skin]) {
      list.on('tap', this, (index: number) => this.choose(list.getItem<HeadEntry>(index)));
    }
    this.makeTabs();
  }

  // --- Tabs --------------------------------------------------------------------------------

  private makeTabs(): void {
    const shown = TITLES.filter(([func]) => FuncUtils.FuncBtnShow(func));
    const tabs = shown.map(([func, title], i) => {
      const type = i === 0 ? 0 : i === shown.length - 1 ? 2 : FIRST_INSIDE;
      return Object.assign(new TabInfo('', '', func, L.getLan(title)), { type });
    });
    const { list_tab: list } = this;
    list.array = tabs;
    list.selectHandler = index => this.select(index);
    const wanted = shown.findIndex(([func]) => func === RoleSetData.ItemTipsFuncType);
    RoleSetData.ItemTipsFuncType = 0;
    list.selectedIndex = Math.max(0, wanted);
  }

  private select(index: number): void {
    const func = this.list_tab.getItem<TabInfo>(index)?.funcType as Content | undefined;
    if (!func) return;
    this.show(func);
    if (func === EFuncType.SpHead) RoleSetData.spHeadRed = false;
    else if (func === EFuncType.SkinHead) RoleSetData.skinRed = false;
    else RoleSetData.headRed = false;
    RoleSetModel.ActivationHeadReq();
    checkRed(func, EFuncType.heroTabHead, EFuncType.heroHead, EFuncType.ChangeHead);
  }

  /** Hidden content stops its countdowns. */
  private show(content: Content): void {
    this.curType = content;
    const isBorder = content === EFuncType.HeadBorder;
    this.box_head.active = !isBorder;
    this.box_border.active = isBorder;
    this.list_hero.active = content === EFuncType.heroTabHead;
    this.list_skin.active = content === EFuncType.SkinHead;
    this.list_sp.active = content === EFuncType.SpHead;
  }

  /** The window shows it on one of its tabs, or came to the top again. */
  override onRefresh(): void {
    const { isNew } = this;
    this.isNew = false;
    const tab = this.viewInfo as unknown as TabInfo | null;
    if (tab?.funcType === EFuncType.HeadBorder) this.openBorders();
    else if (!isNew) this.select(this.list_tab.selectedIndex);
  }

  // --- Heads -------------------------------------------------------------------------------

  private showHeads(): void {
    const { curType } = this;
    if (curType === EFuncType.heroTabHead) this.fill(this.list_hero, HeadType.Hero, EFuncType.ChangeHead);
    if (curType === EFuncType.SkinHead) this.fill(this.list_skin, HeadType.Skin, EFuncType.SkinHead);
    if (curType === EFuncType.SpHead) this.showSpHeads();
  }

  /** At first it goes to the newest head, else to the one that is worn, or would be. */
  private fill(list: BaseList, type: HeadType.Hero | HeadType.Skin, gate: EFuncType): void {
    if (!FuncUtils.FuncOpen(gate, true)) return;
    const heads = headEntries(type);
    const isFirst = !list.array.length;
    list.update(heads);
    const ownHero = C.CharIconCfg[RoleData.defaultHead]?.mateId;
    const current = heads.findIndex(({ isSelect }) => isSelect);
    const red = heads.findLastIndex(({ isRed }) => isRed);
    const at = [red, current, heads.findIndex(({ mateID }) => mateID === ownHero)].find(index => index >= 0);
    if (isFirst) list.scrollTo(at ?? 0);
    if (type === HeadType.Hero) RoleSetData.newHead = [];
    else RoleSetData.newSkin = [];
  }

  private choose(head: HeadEntry | SpHeadEntry | undefined): void {
    if (!head || !FuncUtils.FuncOpen(this.gate, true)) return;
    const isWorn = head.headId === RoleSetData.getHead();
    if (isWorn || ('state' in head && head.state !== Owned.Active)) return;
    RoleSetModel.ModifyHeadReq(head.headId);
    this.close();
  }

  private get gate(): EFuncType {
    return GATES[this.curType as keyof typeof GATES] ?? EFuncType.SpHead;
  }

  // --- Limited heads -----------------------------------------------------------------------

  private showSpHeads(): void {
    if (!FuncUtils.FuncOpen(EFuncType.SpHead, true)) return;
    this.list_sp.update(spHeadEntries());
    RoleSetData.newSp = [];
  }

  private openDetail(headId: number): void {
    this.spHead = (this.list_sp.array as SpHeadEntry[]).find(head => head.headId === headId);
    if (this.spHead) R.notifyView(EEvent.SpHeadDetailView, { newData: this.spHead });
  }

  // --- Frames ------------------------------------------------------------------------------

  /** Clears the frames' red point for the day. */
  private openBorders(): void {
    if (RoleSetData.isHeadBorderRed()) {
      LocalSaveData.setDayLimit(EFuncType.HeadBorder);
      checkRed(EFuncType.HeadBorder);
    }
    RoleSetData.newHead = [];
    checkRed(EFuncType.ChangeHead, EFuncType.heroHead);
    this.show(EFuncType.HeadBorder);
    RoleSetModel.FrameDataReq();
  }

  private showBorders(): void {
    if (!FuncUtils.FuncOpen(EFuncType.HeadBorder, true)) return;
    this.list_border.update(frameEntries());
    this.list_border.startAt(({ state }: FrameEntry) => state === Owned.Held);
  }
}
