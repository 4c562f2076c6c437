import { expect, it } from 'vitest';
import { EEvent } from '#enums/event/EEvent';
import { SoundIds } from '#enums/sound';
import { PopEnum } from '#enums/view';
import { Ctrl } from './Ctrl';
import type { Reactions } from './notifications';
import { R } from './R';

const calls: unknown[] = [];

class BagCtrl extends Ctrl {
  protected override readonly routes: Reactions = {
    [EEvent.CityMove]: body => calls.push('city', body),
    [EEvent.UpdateFlogSelect]: body => calls.push('flag', body),
  };
}

it('gets the notifications of its names after `register`', () => {
  BagCtrl.register();
  R.notifyView(EEvent.UpdateFlogSelect, 7);
  R.notifyView(EEvent.UpdateSkillIconSelect, 8);
  expect(calls).toEqual(['flag', 7]);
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
