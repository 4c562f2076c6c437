import { MsgTips } from '#app/components/pop/MsgTips';
import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { WarSpiritModel } from '#app/model/WarSpiritModel';
import type { MingComposeItem } from '#app/view/ming/compose/MingComposeItem';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { TipsType } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Data11 } from '#formats/messages/warSpirits';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { autoChoice, MAX_CHOSEN, recipeFor, TEXT_FULL } from './recipes';
import type { OfferedAttr } from './WarSpiritComposeRandomItem';

export interface WarSpiritCompose extends Nodes<'warSpirit/compose/WarSpiritCompose'> {}

const TEXT_TOO_MANY_ATTRS = 1861024;
const TEXT_TOO_FEW_PIECES = 1861026;
const TEXT_CHOOSE_ATTRS = 90911048;

/** Pieces of one kind become one of a better kind, which keeps the random attributes that the player picks. */
export class WarSpiritCompose extends AView {
  private sIds: number[] = [];
  private selectAttrs: Data11[] = [];

  private get recipe(): Cfg<'WarSpiritComposeCfg'> | undefined {
    return recipeFor(this.sIds);
  }

  /** How many attributes the target carries. */
  private get attrCount(): number {
    return C.WarSpiritEquipCfg[this.recipe?.equipId ?? 0]?.specialType ?? 0;
  }

  protected override onCreate(): void {
    this.showCoins(EFuncType.WarSpiritCompose, GameRuleType.WarSpiritCompose);
    for (const slot of this.box_slots.children)
      slot.on('click', this, () => R.notifyView(EEvent.WarSpiritComposeSelView, this.sIds));
    this.btn_album.on('click', this, () => R.notifyView(EEvent.Bag_WarSpiritTujian));
    this.btn_addAll.on('click', this, this.onAddAll);
    this.btn_compose.on('click', this, this.onCompose);
    this.dimWhileWaiting(this.btn_compose, ProtoDef.onWarSpiritComposeReq_1362008);
    this.whenOwnDone(ProtoDef.onWarSpiritComposeReq_1362008, () => this.choose([]));
    this.showCosts();
  }

  protected override reactions(): Reactions {
    return {
      // A piece's card may lead to a second smithy, whose picker and attributes mean only that one.
      [EEvent.WarSpiritComposeSelAttr]: attr => ViewMgr.isLastOfKind(this) && this.toggleAttr(attr),
      [EEvent.WarSpiritComposeSelect]: ids => ViewMgr.isLastOfKind(this) && this.choose(ids),
      [EEvent.WarSpirit_1362001]: () => this.onPieces(),
      [EEvent.WarSpirit_1362004]: () => this.onPieces(),
      [EEvent.WarSpirit_1362005]: () => this.onPieces(),
      [EEvent.WarSpirit_1362006]: () => this.onPieces(),
    };
  }

  /** Chosen pieces that have gone leave their slots. */
  private onPieces(): void {
    const left = this.sIds.filter(id => HeroWarSpiritData.getInfoById(id));
    if (left.length < this.sIds.length) this.choose(left);
  }

  /** Keeps no more pieces than the recipe needs: every one that is sent is spent. */
  private choose(ids: readonly number[]): void {
    this.sIds = ids.slice(0, recipeFor(ids)?.equipCost.num);
    this.selectAttrs = [];
    const { recipe } = this;
    const pieces = this.sIds.flatMap(id => HeroWarSpiritData.getInfoById(id) ?? []);
    for (const [i, slot] of (this.box_slots.children as MingComposeItem[]).entries()) {
      if (pieces[i]) slot.setInfo({ attr: RoleAttrEnum.WarSpirit, id: pieces[i].tid, num: 1 });
      else slot.setEmpty();
    }
    if (recipe) this.icon_target.setItem(RoleAttrEnum.WarSpirit, recipe.equipId, 0);
    this.icon_target.visible = recipe !== undefined;
    const attrs = pieces.flatMap(({ id, extraAttr }) =>
      extraAttr.map((attr): OfferedAttr => ({ pieceId: id, attr, isChosen: false })),
    );
    this.list_attr.array = recipe ? attrs : [];
    this.lbl_empty.visible = recipe !== undefined && !attrs.length;
    this.showCosts();
  }

  private showCosts(): void {
    const costs = this.recipe?.MatericalsCost ?? [];
    for (const [i, item] of [this.cost_1, this.cost_2].entries()) {
      item.visible = i < costs.length;
      if (item.visible) item.setItemJSON(costs[i]);
    }
  }

  private toggleAttr(offered: OfferedAttr): void {
    const {
      pieceId: id,
      attr: { id: value },
    } = offered;
    const { selectAttrs, attrCount } = this;
    if (offered.isChosen) this.selectAttrs = selectAttrs.filter(chosen => chosen.value !== value);
    else if (selectAttrs.length >= attrCount) MsgTips.tipsError(L.getLanFM(TEXT_TOO_MANY_ATTRS, attrCount));
    else if (selectAttrs.some(chosen => chosen.value === value)) MsgTips.tipsError('该属性已经选择');
    else selectAttrs.push({ id, value });
    offered.isChosen = this.selectAttrs.some(chosen => chosen.id === id && chosen.value === value);
    this.list_attr.redraw();
  }

  private onAddAll(): void {
    const ids = autoChoice();
    if (this.sIds.length >= MAX_CHOSEN) MsgTips.tipsError2Tag(TEXT_FULL);
    else if (ids.length) this.choose(ids);
    else MsgTips.tipsError2Tag(TEXT_TOO_FEW_PIECES);
  }

  private onCompose(): void {
    const { recipe, sIds, selectAttrs, attrCount } = this;
    if (!recipe) return;
    if (sIds.length < recipe.equipCost.num) MsgTips.tipsError2Tag(TEXT_TOO_FEW_PIECES);
    else if (!MoneyMgr.checkJsonList(recipe.MatericalsCost, TipsType.TIPS)) return;
    else if (selectAttrs.length < attrCount) MsgTips.tipsError(L.getLanFM(TEXT_CHOOSE_ATTRS, attrCount));
    else WarSpiritModel.WarSpiritComposeReq_1362008(recipe.equipId, sIds, selectAttrs);
  }
}
