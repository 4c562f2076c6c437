import { frame, item, part, type Sample, sprite } from '../kit';

const typing = {
  digitsOnly: true,
  locked: true,
  align: 'center',
  color: 'text',
  left: 10,
  right: 10,
  top: 0,
  bottom: 0,
};

export default item('app/components/base/NumSelector', { width: 260, height: 46, ground: 'paper' }, [
  frame('insetPaper', 'm_imgBg', { left: 36, right: 36, top: 3, height: 40 }, [part('TextInput', 'm_input', typing)]),
  sprite('less', 'm_BtnSub', { left: 0, pressed: true }),
  sprite('more', 'm_BtnAdd', { right: 0, pressed: true }),
]);

export const sample: Sample = { ignoreMax: true, value: 12 };
