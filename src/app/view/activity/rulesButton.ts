import { C } from '#core/config/C';
import { GameRulesConfig, type GameRuleType } from '#core/config/GameRulesConfig';
import { R } from '#core/R';
import type { Node } from '#engine';
import type { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';

/** Lets a button open the rules that a function's row names. Without such rules the button is hidden. */
export function bindRules(button: Node, func: EFuncType, rules: GameRuleType): void {
  const { desBar = 0, desCon = 0 } = C.FunctionOpenCfg[func] ?? {};
  button.visible = Boolean(desBar && desCon);
  if (button.visible) GameRulesConfig.addRulesConfig(rules, desBar, desCon);
  button.on('click', button, () => R.notifyView(EEvent.RulesView, rules));
}
