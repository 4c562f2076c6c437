import { FountainModel } from '#app/model/FountainModel';
import { GameRuleType } from '#core/config/GameRulesConfig';
import { EFuncType } from '#enums/EFuncType';
import { PoolType } from '#enums/fountain';
import { FountainPage } from './FountainPage';

export class RareFountain extends FountainPage {
  protected readonly setup = {
    type: PoolType.Rare,
    func: EFuncType.RareFountain,
    oddsType: GameRuleType.RateFoutain,
    rulesType: GameRuleType.RareFountainRule,
    again: FountainModel.RareFountainTurn,
  };
}
