import { comButton, list, popup, type Sample } from '../../kit';

export default popup('app/view/guild/GuildSelectIconView', { title: 5000049, width: 640, height: 600 }, [
  list('list', {
    cell: 'app/view/guild/GuildIconItem',
    selectEnable: true,
    columns: 4,
    gapX: 18,
    gapY: 16,
    centerX: 0,
    top: 72,
    width: 534,
    height: 394,
  }),
  comButton('btn_confirm', { text: '确定', kind: 'ComBigButton', state: 'yellow', centerX: 0, bottom: 36 }),
]);

export const sample: Sample = {
  list: Array.from({ length: 12 }, (_, i) => ({ img_flag: { src: `res/assets/icon/guildFlog/flag_${i + 1}.png` } })),
};
