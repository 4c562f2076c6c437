import type { ACheckBox } from '#app/components/base/ACheckBox';
import { MatrixData } from '#app/data/MatrixData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { L } from '#core/config/L';
import type { EFuncType } from '#enums/EFuncType';

/** Binds a box that skips a draw's animation. It can be ticked only while its function is open. */
export function bindSkipBox(
  box: ACheckBox,
  func: EFuncType,
  textId: number,
  flag: 'noAniSummon' | 'noAniXuKong',
): void {
  box.visible = FuncUtils.FuncBtnShow(func);
  box.text = L.getLan(textId);
  box.textColor = '#fffdf5';
  box.check = MatrixData[flag];
  box.setCheckCallback(box, () => {
    box.check &&= FuncUtils.FuncOpen(func, true);
    MatrixData[flag] = box.check;
  });
}
