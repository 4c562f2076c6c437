import { ChatData } from '#app/data/ChatData';
import { askFeature, tellFeature } from '#core/features';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { PanelType } from '#enums/view';
import { PopUpMgr } from '../PopUpMgr';

/** What the quiz in the chat brought. */
PopUpMgr.register(PanelType.AnswerResult, () => {
  const result = ChatData.answerRew;
  if (!result) return false;
  ChatData.answerRew = null;
  R.notifyView(EEvent.chat_answerResult, result);
  return true;
});

/** What the dearer pass of the carnival would bring besides. */
PopUpMgr.register(PanelType.CrazyMoonRew, () => {
  if (!askFeature('CrazyMoonData.showRewTips')) return false;
  tellFeature('CrazyMoonData.showRewTips', false);
  R.notifyView(EEvent.CrazyMoonGetRewTips);
  return true;
});
