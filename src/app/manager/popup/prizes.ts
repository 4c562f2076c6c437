import { ChatData } from '#app/data/ChatData';
import { CrazyMoonData } from '#app/data/CrazyMoonData';
import { RewardShowData } from '#app/data/RewardShowData';
import type { RewardRecord } from '#app/data/reward/record';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { RewardType } from '#enums/RewardType';
import { PanelType } from '#enums/view';
import { PopUpMgr } from '../PopUpMgr';

/** Idle earnings have a panel of their own. */
const isCommon = ({ type }: RewardRecord): boolean => type !== RewardType.THRESHOLD;

export function PopReward(): boolean {
  const next = RewardShowData.allRewData.find(isCommon);
  if (!next) return false;
  RewardShowData.setRewData(next);
  if (RewardShowData.allRewData.some(isCommon)) PopUpMgr.addPopPanel(PanelType.Reward);
  return true;
}

export function PopStarHeroShow(): boolean {
  const [first] = RewardShowData.starHeros;
  if (!first) return false;
  if (first.num > 1) first.num--;
  else RewardShowData.starHeros.shift();
  R.notifyView(EEvent.RewCallRareHero, { cardId: first.id });
  return true;
}

/** The chat quiz's result. */
export function PopAnswerRew(): boolean {
  const result = ChatData.answerRew;
  if (!result) return false;
  ChatData.answerRew = null;
  R.notifyView(EEvent.chat_answerResult, result);
  return true;
}

/** The carnival pass's offer of its premium rewards. */
export function PopCrazyRewTips(): boolean {
  if (!CrazyMoonData.showRewTips) return false;
  CrazyMoonData.showRewTips = false;
  R.notifyView(EEvent.CrazyMoonGetRewTips);
  return true;
}
