import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import { Skeleton, timers } from '#engine';
import type { Nodes } from '#generated/nodes';
import { EHangUpFight, type FightState } from './fightState';

export interface FightButton extends Nodes<'a__hangUp/FightButton'> {}

/** In the skeleton. */
const PRESS = '1';
const RAISE = '2';
const FIGHTING = '3';
const RAISE_RED = '4';
const FACE = 'cd';
const LOOKS = {
  red: { src: 'a__hangUp/keyRed.png', color: '#eeddd2', strokeColor: '#66130b' },
  plain: { src: 'a__hangUp/keyPlain.png', color: '#ecd9e6', strokeColor: '#401667' },
};

const PRESS_MS = 180;
/** The press and the short fight that follows it. */
const CHANGE_MS = 2500;

/** A fight stands in the button's place also when these follow themselves. */
const SHOWN_AGAIN: readonly EHangUpFight[] = [EHangUpFight.Fight, EHangUpFight.Hanging];
const isActive = (state: EHangUpFight): boolean => ![EHangUpFight.Hanging, EHangUpFight.Lock].includes(state);

/** The fight button of the campaign. While the heroes move on, a short fight stands in its place. */
export class FightButton extends AComponent {
  /** What a tap does. */
  action = EHangUpFight.Hanging;
  private state = EHangUpFight.Hanging;
  private isNew = true;
  private skeleton!: Skeleton;

  protected override onCreate(): void {
    this.skeleton = this.eff.addChild(new Skeleton(PathMgr.getDragonbone('BtnChange')));
    this.hideAll();
  }

  get isChanging(): boolean {
    return timers.has(this, this.settle);
  }

  /** Shows the button's state, with an animation when it changes. */
  show({ state, action, words }: FightState): void {
    const former = this.state;
    this.state = state;
    this.action = action;
    if (state === EHangUpFight.Lock) this.lblLock.text = words;
    else if (words) this.btn_fightLb.text = words;
    if (this.isChanging) return;
    const isQuiet = state === former ? !SHOWN_AGAIN.includes(state) : !isActive(former) && !isActive(state);
    if (this.isNew || isQuiet) {
      if (this.isNew || state !== former) this.settle();
      this.isNew = false;
      return;
    }
    if (isActive(former)) this.press();
    else this.fight();
    timers.once(CHANGE_MS, this, this.settle);
  }

  private press(): void {
    this.hideAll();
    this.skeleton.setPicture(FACE, this.img_face.src);
    this.skeleton.play(PRESS);
    timers.once(PRESS_MS, this, this.fight);
  }

  private fight(): void {
    this.hideAll();
    this.skeleton.play(FIGHTING);
  }

  private hideAll(): void {
    this.btn_fight.visible = this.lblTips.visible = this.lblLock.visible = false;
    this.cover.visible = this.skeleton.visible = true;
  }

  /** Applies the latest state. */
  private settle(): void {
    this.hideAll();
    if (isActive(this.state)) {
      this.raise();
      return;
    }
    this.skeleton.visible = this.cover.visible = false;
    this.lblTips.visible = this.state === EHangUpFight.Hanging;
    this.lblLock.visible = this.state === EHangUpFight.Lock;
  }

  private raise(): void {
    const isRed = this.state === EHangUpFight.Fight;
    const { src, ...letters } = LOOKS[isRed ? 'red' : 'plain'];
    this.img_face.src = PathMgr.getRes(src);
    Object.assign(this.btn_fightLb, letters);
    this.skeleton.setPicture(FACE, this.img_face.src);
    this.skeleton.play(isRed ? RAISE_RED : RAISE).once('stopped', this, this.raised);
  }

  private raised(): void {
    if (this.isChanging || !isActive(this.state)) return;
    this.btn_fight.visible = true;
    this.cover.visible = this.skeleton.visible = false;
  }
}
