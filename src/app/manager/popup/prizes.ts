import { ChatData } from '#app/data/ChatData';
import { CrazyMoonData } from '#app/data/CrazyMoonData';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { PanelType } from '#enums/view';
import { PopUpMgr } from '../PopUpMgr';

/** The chat quiz's result. */
PopUpMgr.register(PanelType.AnswerResult, () => {
  const result = ChatData.answerRew;
  if (!result) return false;
  ChatData.answerRew = null;
  R.notifyView(EEvent.chat_answerResult, result);
  return true;
});

/** The carnival pass's offer of its premium rewards. */
PopUpMgr.register(PanelType.CrazyMoonRew, () => {
  if (!CrazyMoonData.showRewTips) return false;
  CrazyMoonData.showRewTips = false;
  R.notifyView(EEvent.CrazyMoonGetRewTips);
  return true;
});
