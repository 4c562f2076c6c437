import { BattleStudio } from '#app/battle/play/BattleStudio';
import type { BattleFighter } from '#app/battle/report/BattleFighter';
import { MsgTips } from '#app/components/pop/MsgTips';
import { BattleData } from '#app/data/BattleData';
import { HangUpData } from '#app/data/HangUpData';
import { TotemData } from '#app/data/TotemData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { PathMgr } from '#core/utils/PathMgr';
import { type Image, type Node, Skeleton } from '#engine';
import { BattleSide, BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { FORMATION_SIZE } from '#enums/formation';
import type { Nodes } from '#generated/nodes';

export interface BattleUiLayer extends Nodes<'a__battle/BattleUiLayer'> {}

/** The speeds between which the player chooses. */
const SLOW_SPEED = 1;
const FAST_SPEED = 2;

/** A totem's energy, as a bar from its medal. */
class Energy {
  private readonly full: number;
  private most = 0;
  private now = 0;

  constructor(
    private readonly bar: Image,
    private readonly parts: readonly Node[],
    private readonly icon: Image,
  ) {
    this.full = bar.width;
  }

  show(totem: BattleFighter | null): void {
    for (const part of this.parts) part.visible = totem !== null;
    this.most = totem?.powerMax ?? 0;
    this.now = totem?.power ?? 0;
    if (totem) this.icon.src = PathMgr.getTotemIcon(TotemData.getPic(totem.templateId, true));
    this.draw();
  }

  add(change: number): void {
    this.now = Math.max(0, this.now + change);
    this.draw();
  }

  private draw(): void {
    const share = this.most > 0 ? Math.min(1, this.now / this.most) : 0;
    this.bar.width = this.full * share;
    this.bar.visible = share > 0;
    this.bar.src = PathMgr.getCommon(share < 1 ? 'bar_blue' : 'bar_gold');
  }
}

/** The controls of a running battle, its round, and what both sides bring along. */
export class BattleUiLayer extends AComponent {
  private speed = SLOW_SPEED;
  private battle!: BattleData;
  private readonly own = new Energy(this.img_myEnergy, [this.img_btbg, this.img_mytt], this.img_myttIcon);
  private readonly other = new Energy(this.img_beEnergy, [this.img_topbg, this.img_bett], this.img_bettIcon);
  private hint: Skeleton | null = null;

  protected override onCreate(): void {
    this.img_skip.on('click', this, this.onSkip);
    this.img_speed.on('click', this, this.onSpeed);
  }

  init(battle: BattleData): void {
    this.battle = battle;
    this.own.show(battle.myWarcraft);
    this.other.show(battle.beWarcraft);
    const isSkipShown = this.isShowSkip();
    this.img_skip.visible = isSkipShown;
    this.img_skip.gray = !this.isOpenSkip();
    if (!isSkipShown) this.img_speed.x = this.img_skip.x;
    this.comp_myHalo.setHalos(this.lineUp(BattleSide.SideDown), true);
    this.comp_beHalo.setHalos(this.lineUp(BattleSide.SideUp), true);
    this.showSeries();
    this.setSpeed(BattleData.getDefSpeed());
    this.showSpeedEff(this.speed === SLOW_SPEED && FuncUtils.FuncOpen(EFuncType.Battle2Speed));
  }

  /** The cards of a side by their places. Substitutes don't count for its halo. */
  private lineUp(side: BattleSide): number[] {
    const cards = Array<number>(FORMATION_SIZE).fill(0);
    for (const unit of this.battle.mainCampUnits)
      if (unit.side === side && unit.grid in cards) cards[unit.grid] = unit.templateId;
    return cards;
  }

  private showSeries(): void {
    const { isMoreBattle, curBatOrder, totalBatNum } = this.battle;
    this.round = 1;
    this.lab_batnum.visible = isMoreBattle;
    this.lab_batnum.text = `${curBatOrder}/${totalBatNum}场`;
    this.lab_round.zoom = isMoreBattle ? 0.85 : 1;
    this.lab_round.y = isMoreBattle ? 32 : 20;
  }

  // --- Called by playback ------------------------------------------------------------------

  set round(round: number) {
    const text = `回合${round}`;
    if (this.lab_round.text !== text) this.lab_round.text = text;
  }

  addEnergy(change: number, side: BattleSide): void {
    (side === BattleSide.SideUp ? this.other : this.own).add(change);
  }

  // --- Skipping ----------------------------------------------------------------------------

  private get isMain(): boolean {
    return this.battle.fightTypeId === BattleType.Main;
  }

  private isShowSkip(): boolean {
    const { isRecord, fightTypeId } = this.battle;
    if (this.isMain) return HangUpData.isShowSkip();
    return isRecord || (C.FightTypeCfg[fightTypeId]?.skip ?? 0) > 0;
  }

  /** Whether the battle may be skipped. With tips a refusal is explained. */
  private isOpenSkip(showTips = false): boolean {
    if (this.battle.isRecord) return true;
    const row = C.FightTypeCfg[this.battle.fightTypeId];
    if (!row || row.skip < 1) return false;
    const isOpen = FuncUtils.FuncOpen(EFuncType.BattleSkip, showTips);
    const isFarEnough = !this.isMain || HangUpData.isOpenSkip();
    const isMet = FuncUtils.checkCondiList(row.skipCon);
    if (showTips && ((isOpen && !isMet) || !isFarEnough)) MsgTips.tipsError2Tag(row.des);
    return isOpen && isMet && isFarEnough;
  }

  private onSkip(): void {
    if (this.isOpenSkip(true)) BattleStudio.close();
  }

  // --- Speed -------------------------------------------------------------------------------

  private onSpeed(): void {
    const isSlow = this.speed === SLOW_SPEED;
    if (isSlow && !this.battle.isRecord && !FuncUtils.FuncOpen(EFuncType.Battle2Speed, true)) return;
    this.setSpeed(isSlow ? FAST_SPEED : SLOW_SPEED);
    this.showSpeedEff(!isSlow);
  }

  private setSpeed(speed: number): void {
    this.speed = speed;
    this.lab_speed.text = `x${speed}`;
    BattleData.setDefSpeed(speed);
    BattleStudio.changeSpeed(speed);
  }

  /** Points out that the battle could go faster. */
  private showSpeedEff(shown: boolean): void {
    if (shown) this.hint ??= this.makeHint();
    if (this.hint) this.hint.active = shown;
  }
  private makeHint(): Skeleton {
    const light = this.img_speed.addChild(new Skeleton(PathMgr.getDragonbone('JiaSu')));
    light.moveTo(this.img_speed.width / 2, this.img_speed.height / 2);
    return light.play('newAnimation', true);
  }

  // --- For the guide -----------------------------------------------------------------------

  get myHaloNode(): Node {
    return this.comp_myHalo;
  }
  get speedNode(): Node {
    return this.img_speed;
  }
}
