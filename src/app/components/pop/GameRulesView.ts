import { GameRulesConfig, type RuleTexts } from '#app/config/GameRulesConfig';
import { L } from '#app/config/L';
import { AView } from '#core/base/AView';
import { ViewMgr } from '#core/view/ViewMgr';
import { tweens } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface GameRulesView extends Nodes<'components/GameRulesView'> {}

const FALL = 50;
/** The height around the text, and the window's least and greatest height. */
const HEIGHT = { around: 100, least: 400, most: 1000 };

/** Explains a feature: by the id of its rules, or by the texts themselves. */
export class GameRulesView extends AView<number | RuleTexts> {
  protected override onCreate(): void {
    const rules = rulesOf(this.viewInfo?.data);
    this.m_tipcom.title = rules ? L.getLan(rules.title) : '';
    if (!rules) return;
    this.lbl_rules.text = L.getLan(rules.content);
    const wanted = this.lbl_rules.height + HEIGHT.around;
    this.height = this.box_main.height = Math.max(HEIGHT.least, Math.min(wanted, HEIGHT.most));
    this.fadeIn();
  }

  /** The tap that opened the rules must not close them at once. */
  private fadeIn(): void {
    const frame = this.box_main;
    const { y } = frame;
    ViewMgr.IsClickMaskClose = false;
    frame.y = y - FALL;
    frame.alpha = 0;
    tweens.to(frame, { y }, 300);
    tweens.to(frame, { alpha: 1 }, 500, { done: giveBackMask });
  }

  protected override doDestroy(): void {
    giveBackMask();
  }
}

const giveBackMask = (): void => {
  ViewMgr.IsClickMaskClose = true;
};

function rulesOf(data?: number | RuleTexts): RuleTexts | null {
  if (typeof data !== 'number') return data ?? null;
  return GameRulesConfig.getShopRules(data) ?? GameRulesConfig.getRulesConfig(data);
}
