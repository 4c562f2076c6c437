import { BattleTime } from '#app/battle/play/BattleTime';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { PathMgr } from '#core/utils/PathMgr';
import { call, clamp, type Image, type Method, tweens } from '#engine';
import type { Nodes } from '#generated/nodes';
import { BattleBuffIcon } from './BattleBuffIcon';

export interface BattleBloodBar extends Nodes<'a__battle/BattleBloodBar'> {}

/** Both bars when they are full. */
const WIDTH = 76;
/** Narrower fillings shrink as a whole. */
const [HEALTH, ENERGY] = [
  { narrow: 8, slice: '4,4,4,4' },
  { narrow: 7, slice: '2,2,2,2' },
];
/** A loss of this share of the health leaves a trail; and the trail's milliseconds per pixel. */
const GREAT_LOSS = 0.15;
const MS_PER_PIXEL = 10;
const MAX_TRAIL_MS = 600;

const BUFF = { size: 28, step: 29, inRow: 4, most: 8 };

/** Health, energy and buffs of a fighter, above its head. */
export class BattleBloodBar extends AComponent {
  private hpMax = 0;
  private hp = 0;
  private powerMax = 0;
  private power = 0;
  private icons: BattleBuffIcon[] = [];

  constructor() {
    super();
    // It stands on its lower middle.
    this.anchor2X = 0.5;
    this.anchor2Y = 1;
  }

  static createBar(caller: unknown, callback: Method): void {
    call(callback, caller, [new BattleBloodBar()]);
  }

  /** Enemies have a red bar. */
  set isFoe(foe: boolean) {
    this.blood_bar_1.src = PathMgr.getBattleIcon(foe ? 'a_battle_bar1_foe' : 'a_battle_bar1');
  }
  setLv(level: number): void {
    this.lab_lv.text = level;
  }
  setTeamType(camp: number): void {
    this.img_team.src = camp ? PathMgr.getBattleIcon(`a_heroType_${camp}`) : '';
  }

  // --- Health ------------------------------------------------------------------------------

  setHpPower(hpMax: number, hp: number, powerMax: number, power: number): void {
    Object.assign(this, { hpMax, hp, powerMax, power });
    this.showHp();
    this.showPower();
  }

  private showHp(): void {
    const { blood_bar_1, blood_bar_1_gray } = this;
    tweens.clearAll(blood_bar_1_gray);
    for (const bar of [blood_bar_1, blood_bar_1_gray]) stretch(bar, this.hpWidth, HEALTH);
  }
  private get hpWidth(): number {
    return this.hpMax > 0 ? (WIDTH * this.hp) / this.hpMax : 0;
  }

  /** Shows a loss as a fading trail. */
  setHpChange(change: number): void {
    const { blood_bar_1, blood_bar_1_gray: trail } = this;
    const before = trail.width;
    this.hp = clamp(0, this.hpMax, this.hp + change);
    if (Math.abs(change) < GREAT_LOSS * this.hpMax || before <= this.hpWidth) {
      this.showHp();
      return;
    }
    tweens.clearAll(trail);
    stretch(blood_bar_1, this.hpWidth, HEALTH);
    const ms = BattleTime.getTweenTime(Math.min(MAX_TRAIL_MS, MS_PER_PIXEL * (before - this.hpWidth)));
    tweens.to(trail, { width: this.hpWidth }, ms);
  }

  // --- Energy ------------------------------------------------------------------------------

  setPowerChange(change: number): void {
    this.power = Math.max(0, this.power + change);
    this.showPower();
  }

  /** Surplus energy fills a second bar, and a third. */
  private showPower(): void {
    const { blood_bar_2_1, blood_bar_2_2, blood_bar_2_3, img_full } = this;
    const share = this.powerMax > 0 ? this.power / this.powerMax : 0;
    for (const [i, bar] of [blood_bar_2_1, blood_bar_2_2, blood_bar_2_3].entries())
      stretch(bar, WIDTH * clamp(0, 1, share - i), ENERGY);
    const isFull = share >= 1;
    if (isFull === img_full.visible) return;
    img_full.visible = isFull;
    if (isFull) this.breath.play();
    else this.breath.stop();
  }

  // --- Buffs -------------------------------------------------------------------------------

  /** Buffs with the same picture share an icon, which shows the largest count. */
  updateBuff(buffId: number, count: number): void {
    const name = C.BuffCfg[buffId]?.bufficon;
    if (!name) return;
    const icon = this.icons.find(({ buffIcon }) => buffIcon === name);
    if (count <= 0) this.removeBuff(icon);
    else if (icon) icon.buffNum = icon.buffId === buffId ? count : Math.max(icon.buffNum, count);
    else this.createBuff(buffId, name).buffNum = count;
  }

  private createBuff(buffId: number, name: string): BattleBuffIcon {
    const icon = this.box_buff.addChild(new BattleBuffIcon(buffId, name));
    this.icons.push(icon);
    this.layOut();
    return icon;
  }
  private removeBuff(icon?: BattleBuffIcon): void {
    if (!icon) return;
    this.icons = this.icons.filter(other => other !== icon);
    icon.destroy();
    this.layOut();
  }

  /** In rows from below; there is room for eight. */
  private layOut(): void {
    for (const [i, icon] of this.icons.entries()) {
      icon.visible = i < BUFF.most;
      icon.moveTo((i % BUFF.inRow) * BUFF.step, i < BUFF.inRow ? BUFF.size : 0);
    }
  }

  // --- Death and return --------------------------------------------------------------------

  resetBar(): void {
    for (const icon of this.icons) icon.destroy();
    this.icons = [];
  }
  hideCon(): void {
    this.box_con.visible = false;
  }
  showCon(): void {
    this.box_con.visible = true;
  }
}

function stretch(bar: Image, width: number, { narrow, slice }: typeof HEALTH): void {
  bar.slice = width > narrow ? slice : '0,0,0,0';
  bar.width = width;
  bar.visible = width > 0;
}
