import '#generated/views';
import { expect, test, vi } from 'vitest';
import { HeroCtrl } from '#app/controllers/HeroCtrl';
import { RoleData } from '#app/data/RoleData';
import { C, rowsOf } from '#core/config/C';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock, type Node } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import '../../../../tests/stage';
import type { JJCRoleInfoView } from './JJCRoleInfoView';
import type { ShownSlot } from './ShownSlot';

vi.spyOn(console, 'error').mockReturnValue();
HeroCtrl.register();

const SHOES = rowsOf(C.EquipCfg).findLast(({ equipPart }) => equipPart === 3)!.equipId;
const INSCRIPTION = rowsOf(C.MingCfg).find(({ type }) => type === 2)!.mingId;
const cardOf = (star: number) => rowsOf(C.HeroCfg).find(card => card.star === star)!.cardId;
const worn = (box: Node) => (box.children as ShownSlot[]).map(({ icon }) => icon.data.id);

function look(star: number): JJCRoleInfoView {
  const heroInfo = {
    rid: 7,
    properties: [
      { attr: 101, value: 612.7 },
      { attr: 999, value: 5 },
    ],
    equips: [SHOES],
    equipSpirits: [{ id: 3, num: 2 }],
    epigraphs: [INSCRIPTION],
  };
  R.notifyView(EEvent.HeroInfoView, { heroEntityInfo: { cardId: cardOf(star), level: 30 }, heroInfo });
  clock.tick(20);
  return ViewMgr.view as JJCRoleInfoView;
}

test("another player's hero shows its power and equipment by slot", () => {
  RoleData.level = 200;
  const view = look(5);
  expect(view.lbl_hp.text).toBe('612');
  expect(worn(view.box_equip)).toEqual([0, 0, SHOES, 0, 0, 0]);
  expect([view.equip3.lbl_spirit.text, view.equip1.img_outline.visible]).toEqual(['2', true]);
  expect(view.sec_ming.visible).toBe(false);
  ViewMgr.history();
  const { sec_ming, box_ming } = look(13);
  expect([sec_ming.visible, worn(box_ming)]).toEqual([true, [0, INSCRIPTION, 0, 0, 0]]);
  expect((box_ming.children[2] as ShownSlot).img_empty.src).toMatch(/ming_3/);
});
