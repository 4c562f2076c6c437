import { infoDialog, type Sample } from '../kit';

export default infoDialog('InfoDialog');

export const sample: Sample = {
  viewInfo: {
    data: {
      content:
        '重置后将返还全部升级材料，\n是否花费[img]res/assets/icon/itemIcon/gem.png#34#34[/img]<color=e01b06>100</color>重置该英雄？',
      state: 'twoBtn',
      check: true,
      checkBoxText: '今日不再提示',
    },
  },
};
