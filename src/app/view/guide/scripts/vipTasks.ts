import { GameRuleType } from '#core/config/GameRulesConfig';
import { EEvent } from '#enums/event/EEvent';
import { GuideStepMaker } from '../GuideStepMaker';
import { toPage } from './navigation';
import type { Scripts } from './scripts';

const { openView, returnView, touchUnPopView, touchView } = GuideStepMaker;

/** From the list of tasks, which lies in the activity window, to a page. */
const leaveFor = (page: 'Hero' | 'Battle') => [returnView(0, 'ActivityMainView'), ...toPage(5, page)];
/** On to the equipment of the first hero. */
const toEquipment = () => [
  ...leaveFor('Hero'),
  touchUnPopView(10, 'BagTemplateView', 'curView|list|0'),
  touchView(15, 'HeroMainView', 'tabNode|1', { onTap: 'next' }),
];

/** Guides that show how a task is done: the player asks for them in the list of tasks. */
export const vipTasks: Scripts = {
  Vip_LvUp: [...leaveFor('Battle'), touchUnPopView(10, 'HangUpView', 'giveBoxNode', { onTap: 'next' })],
  Vip_HeroStar: [openView(0, EEvent.RulesView, undefined, GameRuleType.HeroBack)],
  Vip_HeroWearRelic: [...toEquipment(), touchView(20, 'HeroMainView', 'equipNode|shenqiNode', { onTap: 'next' })],
  Vip_HeroWearCrystal: [...toEquipment(), touchView(20, 'HeroMainView', 'equipNode|crystalNode', { onTap: 'next' })],
  Vip_HangUpPass: [...leaveFor('Battle'), touchUnPopView(10, 'HangUpView', 'fightBtn', { onTap: 'next' })],
  Vip_HeroWearEquip: [...toEquipment(), touchView(20, 'HeroMainView', 'equipNode|wearNode', { onTap: 'next' })],
  Vip_HeroLvUp: [
    ...leaveFor('Hero'),
    touchUnPopView(10, 'BagTemplateView', 'curView|canUpNode'),
    touchView(15, 'HeroMainView', 'upView|upBtn'),
  ],
};
