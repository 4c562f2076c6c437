import { expect, it } from 'vitest';
import { SoundIds } from '#enums/sound';
import { PopEnum } from '#enums/view';
import { Ctrl, type Routes } from './Ctrl';
import { R } from './R';

const calls: unknown[] = [];

class BagCtrl extends Ctrl {
  protected override readonly routes: Routes = {
    'bag.1': body => calls.push('bag.1', body),
    'bag.2': body => calls.push('bag.2', body),
  };
}

it('gets the notifications of its names after `register`', () => {
  BagCtrl.register();
  R.notifyView('bag.2', 7);
  R.notifyView('bag.3');
  expect(calls).toEqual(['bag.2', 7]);
});

it('creates view records with the default sound and place, and tabs that depend on data', () => {
  const ctrl = new BagCtrl();
  expect(ctrl.getView('bag/BagView')).toMatchObject({
    url: 'res/skins/app/bag/BagView.scene',
    popType: PopEnum.Comm,
    soundId: SoundIds.Sound_1003,
  });
  const tab = (data?: { index?: number }) => ctrl.getTabView('bag', [], data, 2).tabIndex;
  expect([tab({ index: 3 }), tab({ index: 0 }), tab()]).toEqual([3, 2, 2]);
});
