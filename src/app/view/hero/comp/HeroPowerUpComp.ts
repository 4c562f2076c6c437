import type { HeroInfo } from '#app/data/HeroData';
import { getAttrName, getAttrStr, getHeroAttr, getPower } from '#app/data/hero/strength';
import { GameConst } from '#client/GameConst';
import { alog, sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { ATween } from '#core/utils/ATween';
import { ViewMgr } from '#core/view/ViewMgr';
import { later, tweens } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { FloatingNotice } from './FloatingNotice';

export interface HeroPowerUpComp extends Nodes<'hero/HeroPowerUpComp'> {}

const GAP = 10;
const LINE = 38;
/** With this height, the number stands at the upper edge. */
const LEAST_HEIGHT = 653;

/** Shows a power gain, with the attribute gains. */
export class HeroPowerUpComp extends FloatingNotice {
  static Show(before: HeroInfo, after: HeroInfo): void {
    const [old, now] = [before, after].map(hero => getHeroAttr(hero) ?? {});
    const [from, to] = [old, now].map(getPower);
    if (to <= from) {
      // No error: a re-roll or a change of gear may lower the power.
      alog('0--> power_new <= power_old');
      return;
    }
    const gains = Object.keys(now).map(attr => ({
      attr: Number(attr),
      num: now[Number(attr)] - (old[Number(attr)] ?? 0),
    }));
    HeroPowerUpComp.getInstance().showGains(to, to - from, gains.filter(({ num }) => num > 0).flatMap(inWords));
  }

  protected override onCreate(): void {
    this.centerX = 0;
    this.y = GameConst.isIphoneX ? 260 : 200;
    // The font may load after the number is set.
    this.lbl_power.on('resize', this, this.place);
  }

  protected override reactions(): Reactions {
    return { [EEvent.AddNewView]: () => this.keepOffButtons() };
  }

  private place(): void {
    const half = this.lbl_power.width / 2 + GAP;
    this.img_power.centerX = -half - this.img_power.width / 2;
    this.lbl_gain.centerX = half + this.lbl_gain.textWidth / 2;
  }

  private showGains(power: number, gain: number, gains: readonly string[]): void {
    if (this.isNew) {
      this.img_bg.alpha = 0;
      this.img_bg.centerX = -200;
      tweens.to(this.img_bg, { alpha: 1, centerX: 0 }, 200);
    }
    this.lbl_power.text = power;
    this.lbl_gain.text = `+${gain}`;
    this.place();
    for (const [i, label] of [this.lbl_add_0, this.lbl_add_1, this.lbl_add_2, this.lbl_add_3].entries()) {
      const y = i * LINE;
      ATween.removeAll(label);
      Object.assign(label, { text: gains[i] ?? '', y, centerX: -100, alpha: 0 });
      ATween.get(label)
        .wait(200 + 100 * i)
        .to({ centerX: 0, alpha: 1 }, 200)
        .wait(300 + 100 * i)
        .to({ y: y - 10, alpha: 0 }, 300);
    }
    // By then a window that the answer closes is gone.
    later.call(this, this.keepOffButtons);
    this.stay();
  }

  /** Where the hero's page shows the power, a window above it has its buttons. */
  private keepOffButtons(): void {
    const isOnPage = ViewMgr.view?.$viewName === 'HeroMainView';
    this.height = isOnPage ? R.app.stage.height - this.y : LEAST_HEIGHT;
  }
}

function inWords({ attr, num }: { attr: number; num: number }): string[] {
  if (C.RoleAttributeCfg[attr]) return [`${L.getLan(getAttrName(attr))} ${getAttrStr(1, attr, num)}`];
  sayError('RoleAttributeCfg == null', attr);
  return [];
}
