import { MsgTips } from '#app/components/pop/MsgTips';
import { BattleSetData } from '#app/data/BattleSetData';
import { DailyData } from '#app/data/DailyData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { DailyModel } from '#app/model/DailyModel';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { TipsType } from '#enums/common';
import { DAILY_BATTLE } from '#enums/daily';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import type { Cfg } from '#formats/records';

type Level = Cfg<'DailyCfg'>;

/** All four types fight with this formation. */
const FORMATION = FormationType.DAILY_GOLD_COPY_ATK;
const TEXT_NEXT_VIP = 1111026;
const TEXT_SOLD_OUT = 1111027;
const TEXT_NO_FORMATION = 1190007;

/** Sweeps a beaten level; for any other, opens the formation editor and fights when it is saved. */
export function startFight(level: Level): void {
  if (isBuyMode(level) && !checkCanBuy(level)) return;
  if (DailyData.checkKill(level.type, level.id)) sweep(level);
  else R.notifyView(EEvent.Battle_BattleSetView, { formationType: FORMATION, cBack: () => doFight(level) });
}

const isBuyMode = (level: Level): boolean => DailyData.getTodayTimes(level.type) === 0;

/** Shows the reason when the answer is no. */
function checkCanBuy(level: Level): boolean {
  if (DailyData.getBuyTimes(level.type) > 0) return MoneyMgr.checkMoneyJSON(DailyData.attemptCost, TipsType.TIPS);
  const { nextVip } = DailyData;
  MsgTips.tipsError(nextVip ? L.getLanFM(TEXT_NEXT_VIP, nextVip.level, nextVip.buyLimit) : L.getLan(TEXT_SOLD_OUT));
  return false;
}

function doFight(level: Level): void {
  if (BattleSetData.getBattleTeamData(FORMATION).team.length) send(level);
  else MsgTips.tipsError2Tag(TEXT_NO_FORMATION);
}

/** The same request as a fight, with the playback skipped. The skip stays on until the editor clears it. */
function sweep(level: Level): void {
  for (const battleType of Object.values(DAILY_BATTLE)) BattleSetData.saveBattleSkip(battleType, true);
  send(level);
}

function send(level: Level): void {
  DailyData.fightTid = level.id;
  DailyModel.DailyFightReq(level.id, isBuyMode(level));
}
