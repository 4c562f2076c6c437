import { JJCBattleSetItem } from '#app/view/jjc/formation/JJCBattleSetItem';

export class MultiplexBattleSetItem extends JJCBattleSetItem {}
