import * as ChatEmView from '../app/chat/ChatEmView';
import * as GameRulesView from '../components/GameRulesView';
import * as InfoDialog from '../components/InfoDialog';
import * as InfoDialog2 from '../components/InfoDialog2';
import * as ItemEmpty from '../components/ItemEmpty';
import * as ItemEmpty2 from '../components/ItemEmpty2';
import * as PopUpComp from '../components/pop/PopUpComp';
import * as TipPopUpComp from '../components/pop/TipPopUpComp';
import * as SelectNumDialog from '../components/SelectNumDialog';
import * as TitleSplit from '../components/TitleSplit';
import * as ChatComp2 from '../prefabs/ChatComp2';
import * as ChatComp from '../prefabs/comp/ChatComp';
import { exhibit } from './exhibit';

const HALF = { scale: 0.6 };
export const windows = [
  exhibit(PopUpComp, {}, HALF),
  exhibit(TipPopUpComp, {}, HALF),
  exhibit(InfoDialog, {}, HALF),
  exhibit(InfoDialog2, {}, HALF),
  exhibit(SelectNumDialog, {}, HALF),
  exhibit(GameRulesView, {}, HALF),
  exhibit(
    TitleSplit,
    { gold: { setTextCon: '奖励预览' }, steel: { setTextCon: '属性加成', setLines: 'gray' } },
    { onPaper: true, line: 600 },
  ),
  exhibit(ItemEmpty, {}, { room: { left: 34 } }),
  exhibit(ItemEmpty2, {}, { room: { left: 0, right: 250 } }),
];

export const chat = [exhibit(ChatComp, {}, { scale: 0.9 }), exhibit(ChatEmView), exhibit(ChatComp2)];
