import { AView } from '#core/base/AView';
import { GameRulesConfig, type RuleTexts } from '#core/config/GameRulesConfig';
import { L } from '#core/config/L';
import { clamp } from '#engine';
import type { Nodes } from '#generated/nodes';
import { playPopupEntrance } from './popupEntrance';

export interface GameRulesView extends Nodes<'components/GameRulesView'> {}

/** The height around the text, and the window's least and greatest height. */
const HEIGHT = { around: 100, least: 400, most: 1000 };

/** Explains a feature: by the id of its rules, or by the texts themselves. */
export class GameRulesView extends AView<number | RuleTexts> {
  protected override onCreate(): void {
    const rules = rulesOf(this.viewInfo?.data);
    this.m_tipcom.title = rules?.title ? L.getLan(rules.title) : '';
    if (!rules) return;
    this.lbl_rules.text = rules.content ? L.getLan(rules.content) : '';
    const wanted = this.lbl_rules.height + HEIGHT.around;
    this.height = this.box_main.height = clamp(HEIGHT.least, HEIGHT.most, wanted);
    playPopupEntrance(this, this.box_main);
  }
}

function rulesOf(data?: number | RuleTexts): RuleTexts | null {
  if (typeof data !== 'number') return data ?? null;
  return GameRulesConfig.getShopRules(data) ?? GameRulesConfig.getRulesConfig(data);
}
