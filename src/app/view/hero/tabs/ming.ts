import { HeroMingView } from '#app/view/ming/HeroMingView';
import { EFuncType } from '#enums/EFuncType';
import type { TabContent } from './contents';

export default {
  types: [EFuncType.HeroMing],
  create: () => new HeroMingView(),
  background: 'res/assets/aimages/bg/ming_tab_bg.jpg',
} satisfies TabContent;
