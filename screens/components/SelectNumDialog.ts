import { comButton, item, part, type Sample } from '../kit';

const KIT = 'app/components/';

export default item('app/components/pop/SelectNumDialog', { width: 600, height: 460, ground: 'paper' }, [
  part(`${KIT}pop/TipPopUpComp`, 'm_TipCom', { left: 0, right: 0, top: 0, bottom: 0 }),
  part(`${KIT}extend/ItemIcon`, 'm_ItemReward', { centerX: 0, top: 60 }),
  part(`${KIT}base/NumSelector`, 'm_Selector', { centerX: 0, top: 204 }),
  part('app/view/main/MainItem', 'myObj', { centerX: 0, top: 274 }),
  comButton('m_BtnBuy', { kind: 'ComBigButton', state: 'yellow', centerX: 0, bottom: 36 }),
  part(`${KIT}extend/NumInput`, 'm_inputNum', { centerX: 0, top: 260 }),
]);

export const sample: Sample = {
  viewInfo: {
    data: {
      showItem: { attr: 2, id: 11001, num: 1 },
      costItem: { attr: 7, id: 0, num: 50 },
      buttonText: '购买',
    },
  },
};
