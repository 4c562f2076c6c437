import '#generated/views';
import { expect, test, vi } from 'vitest';
import type { ItemIcon } from '#app/components/extend/ItemIcon';
import { C, rowsOf } from '#app/config/C';
import { HeroCtrl } from '#app/controllers/HeroCtrl';
import { RoleData } from '#app/data/RoleData';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock, type Node } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import '../../../../tests/stage';
import type { JJCRoleInfoView } from './JJCRoleInfoView';

vi.spyOn(console, 'error').mockReturnValue();
HeroCtrl.register();

const cardOf = (star: number) => rowsOf(C.HeroCfg).find(card => card.star === star)!.cardId;
const worn = (box: Node) => box.children.map(icon => (icon as ItemIcon).mouseEnabled && (icon as ItemIcon).data.id);

function look(star: number): JJCRoleInfoView {
  const { equipId } = rowsOf(C.EquipCfg).find(({ equipPart }) => equipPart === 3)!;
  const ming = rowsOf(C.MingCfg)[0];
  const heroInfo = {
    rid: 7,
    properties: [
      { attr: 101, value: 612.7 },
      { attr: 999, value: 5 },
    ],
    equips: [equipId],
    epigraphs: ming ? [ming.mingId] : [],
  };
  R.notifyView(EEvent.HeroInfoView, { heroEntityInfo: { cardId: cardOf(star), level: 30 }, heroInfo });
  clock.tick(20);
  return ViewMgr.view as JJCRoleInfoView;
}

test("somebody's hero shows what it is strong by and what it wears, each in its place", () => {
  RoleData.level = 200;
  const view = look(5);
  expect(view.lbl_hp.text).toBe('612');
  expect(worn(view.box_equip)).toEqual([false, false, expect.any(Number), false, false, false]);
  expect(view.sec_ming.visible).toBe(false);
  ViewMgr.history();
  expect(look(13).sec_ming.visible).toBe(true);
});
