import { comButton, label, note, popup, row, type Sample } from '../../kit';
import { MINE, minePart } from '../../kit/mine';
import { sample as mine } from './comp/MineIcon';

export default popup(`${MINE}MineGiveUpView`, { title: '放弃矿脉', width: 580, height: 440 }, [
  label({ text: '占领的矿脉已达上限，请先放弃一处', centerX: 0, y: 66 }),
  minePart('comp/MineListComp', 'com_list', { centerX: 0, y: 112 }),
  note({ text: '放弃时会收取存货，守矿英雄随即返回', centerX: 0, y: 280 }),
  row({ gap: 50, centerX: 0, bottom: 44 }, [
    comButton('btn_close', { text: 1150042, state: 'red_small', width: 190 }),
    comButton('btn_confirm', { text: 1150041, state: 'yellow_small', width: 190 }),
  ]),
]);

export const sample: Sample = {
  com_list: { box_icons: Array(3).fill({ ...mine, type: `${MINE}comp/MineIcon`, lbl_state: '' }) },
};
