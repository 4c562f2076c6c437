import { askToConfirm } from '#app/components/pop/askToConfirm';
import { MsgTips } from '#app/components/pop/MsgTips';
import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { checkPup } from '#app/data/hero/cards';
import { getHeroByTeam, getHeros2Job } from '#app/data/hero/lists';
import { getHeroPowerById } from '#app/data/hero/strength';
import { DungeonModel } from '#app/model/DungeonModel';
import { AUtils } from '#app/utils/AUtils';
import type { BattleHeroItem } from '#app/view/battleSet/comp/BattleHeroItem';
import { AView } from '#core/base/AView';
import { alog } from '#core/common/log';
import { C } from '#core/config/C';
import { TypeSort } from '#enums/ComEnums';
import { PARTY_SIZE } from '#enums/temple';
import type { Nodes } from '#generated/nodes';
import { type DungeonHeroEntry, DungeonHeroItem } from './DungeonHeroItem';

export interface DungeonSelectView extends Nodes<'dungeon/DungeonSelectView'> {}

const TEXT_TOO_FEW = 1170026;

const orderOf = ({ star }: HeroInfo): number => C.HeroStarCfg[star]!.qua;
const canEnter = ({ cardId, star }: HeroInfo): boolean =>
  Boolean(C.HeroCfg[cardId] && C.HeroStarCfg[star]) && !checkPup(cardId);

/** The choice of the party, at the first entry of a cycle. */
export class DungeonSelectView extends AView {
  override $viewName = 'DungeonSelectView';

  /** Hero instance ids by slot; 0 for a slot that was emptied again. */
  private readonly tempBattleSet: number[] = [];
  private filterKind = TypeSort.Team;
  private heroes: HeroInfo[] = [];

  private get slots(): BattleHeroItem[] {
    return [this.hero1, this.hero2, this.hero3, this.hero4];
  }

  protected override onCreate(): void {
    for (const [i, slot] of this.slots.entries()) {
      slot.setPos(i + 1);
      slot.on('click', this, () => this.takeDown(i));
    }
    this.list.scrollBar.elastic = 200;
    this.list.cell = () => {
      const cell = new DungeonHeroItem();
      cell.on('click', this, () => this.toggle(cell.itemData!.data!.id));
      return cell;
    };
    this.filter.init(
      [TypeSort.Team, TypeSort.Job],
      (value: number) => this.filterHeroes(value),
      (kind: TypeSort) => (this.filterKind = kind),
    );
    this.btn_save.on('click', this, this.onSave);
    this.showChoice();
  }

  private filterHeroes(value: number): void {
    const found = this.filterKind === TypeSort.Team ? getHeroByTeam(value, true) : getHeros2Job(value, true);
    this.heroes = found.filter(canEnter).sort((a, b) => b.level - a.level || orderOf(b) - orderOf(a));
    this.list.array = this.entries;
  }

  private get entries(): DungeonHeroEntry[] {
    return this.heroes.map(data => ({ data, select: this.tempBattleSet.includes(data.id) }));
  }

  private get chosen(): number[] {
    return this.tempBattleSet.filter(Boolean);
  }

  private showChoice(): void {
    for (const [i, slot] of this.slots.entries())
      slot.setData2Data(HeroData.getHeroById(this.tempBattleSet[i] ?? 0) ?? null);
    this.lbl_power.text = AUtils.numberFormat(this.chosen.reduce((sum, id) => sum + getHeroPowerById(id), 0));
    this.list.update(this.entries);
  }

  private toggle(heroId: number): void {
    const slots = this.tempBattleSet;
    if (slots.includes(heroId)) this.takeDown(slots.indexOf(heroId));
    else if (this.chosen.length >= PARTY_SIZE) alog('队伍已满');
    else {
      slots[slots.includes(0) ? slots.indexOf(0) : slots.length] = heroId;
      this.showChoice();
    }
  }

  private takeDown(slot: number): void {
    if (!this.tempBattleSet[slot]) return;
    this.tempBattleSet[slot] = 0;
    this.showChoice();
  }

  private onSave(): void {
    const codes = [...this.tempBattleSet];
    const send = () => {
      DungeonModel.ReqDungeonSaveSelectHeros(codes);
      this.close();
    };
    if (!this.chosen.length) MsgTips.tipsError('请选择出战的英雄');
    else if (this.chosen.length === PARTY_SIZE) send();
    else askToConfirm(TEXT_TOO_FEW, send);
  }
}
