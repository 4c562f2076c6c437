import { buttons } from '../sheet/buttons';
import { controls } from '../sheet/controls';
import { sheet } from '../sheet/exhibit';
import { heroes } from '../sheet/heroes';
import { items } from '../sheet/items';
import { lists } from '../sheet/lists';
import { rankings, rewards } from '../sheet/shared';
import { figures, signs } from '../sheet/signs';
import { chat, windows } from '../sheet/windows';

// Every component of the game's kit in each of its states: npm run gallery -- kit

const { default: screen, sample } = sheet({
  按钮: buttons,
  数量与选择: controls,
  页签与筛选: lists,
  物品: items,
  英雄与玩家: heroes,
  弹窗: windows,
  聊天: chat,
  标记与数字: signs,
  立体英雄: figures,
  排行: rankings,
  奖励与倒计时: rewards,
});
export default screen;
export { sample };
