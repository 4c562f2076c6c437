import { C } from '#core/config/C';
import { GameRulesConfig, GameRuleType } from '#core/config/GameRulesConfig';
import { EFuncType } from '#enums/EFuncType';

/** Registers the rules of bonds. False when the tables have none. */
export function addFetterRules(): boolean {
  const { desBar, desCon } = C.FunctionOpenCfg[EFuncType.HeroFetter] ?? {};
  if (desBar && desCon) GameRulesConfig.addRulesConfig(GameRuleType.HeroFetter, desBar, desCon);
  return Boolean(desBar && desCon);
}
