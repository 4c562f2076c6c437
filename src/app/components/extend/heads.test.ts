import { beforeEach, expect, test } from 'vitest';
import { RoleData } from '#app/data/RoleData';
import { C } from '#core/config/C';
import type { ANotification } from '#core/observer/ANotification';
import { Observer } from '#core/observer/Observer';
import { R } from '#core/R';
import { HeadClickType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import { stage, tap } from '../../../../tests/stage';
import { AHeadComp } from './HeadComp';

const ME = 77;
const OTHER = 78;
const bodies: unknown[] = [];
R.router.registerObserver(
  EEvent.Friend_RoleInfo,
  new Observer((note: ANotification) => bodies.push(note.getBody()), R),
);
const row = (id: number, cells: Partial<Cfg<'CharIconCfg'>>) => {
  C.CharIconCfg[id] = { headId: id, ...cells } as Cfg<'CharIconCfg'>;
};
const OWN = { id: 0, langid: 0, day: 0, icon: 'chest.png' };
row(1, { type: 2, mateId: 501 });
row(2, { type: 3, value: OWN });
row(3, { type: 1, mateId: 1 });
C.HeroSkinCfg[501] = { skinIcon: 'dress.png' } as Cfg<'HeroSkinCfg'>;

beforeEach(() => {
  bodies.length = 0;
  RoleData.rid = ME;
});
const head = () => stage.addChild(new AHeadComp());
const file = (address: string) => address.replace(/^.*\//, '');

test.each([
  ['a hero', 10002, 'hero2.png'],
  ['a skin', 1, 'dress.png'],
  ['a picture of its own', 2, 'chest.png'],
  ['the first, where its hero is unknown', 3, 'hero1.png'],
  ['the first, where it is unknown', 0, 'hero1.png'],
])('a head shows %s', (_, id, picture) => {
  const shown = new AHeadComp();
  shown.setHead(id, 30);
  expect([file(shown.m_pHeadImg.src), shown.m_pLvLbl.text]).toEqual([picture, '30']);
});

test('a portrait frame overlaps the portrait by the size in its row', () => {
  const shown = head();
  C.HeadBoxCfg[1]!.pos = [4, 6];
  const at = [2, 1].map(id => {
    shown.setHeadFrameId(id);
    const { top, bottom, left, right } = shown.m_HeadFrame;
    return [file(shown.m_HeadFrame.m_imgFrame.src), top, bottom, left, right];
  });
  expect(at).toEqual([
    ['K_gh2.png', -15, -2, -5, -5],
    ['K_gh1.png', -21, 4, -9, -1],
  ]);
  shown.setHeadFrameId(1160105);
  expect(file(shown.m_HeadFrame.m_imgFrame.src)).toBe('hero1.png');
});

test('a tap on a portrait opens the player card', () => {
  const shown = head();
  tap(shown);
  shown.setHead(10002, 30, '夜读人', OTHER);
  tap(shown);
  shown.cusClick = HeadClickType.NONE;
  tap(shown);
  const roleInfo = { rid: OTHER, name: '夜读人', head: 10002, level: 30, headFrame: 0 };
  expect(bodies).toEqual([{ roleInfo, type: HeadClickType.Normal, power: 0 }]);
});

test("only the player's own portrait follows a change of portrait", () => {
  const heads = [ME, OTHER, 0].map(rid => {
    const shown = head();
    shown.setHead(10002, 1, '', rid);
    return shown;
  });
  RoleData.head = 2;
  RoleData.showFrame = 3;
  R.notifyView(EEvent.RoleModifyHeadSucc, { defaultHead: 2, showHead: 2 });
  R.notifyView(EEvent.RoleModifyBorderSucc);
  expect(heads.map(shown => file(shown.m_pHeadImg.src))).toEqual(['chest.png', 'hero2.png', 'hero2.png']);
  expect(heads.map(shown => shown.m_HeadFrame.visible)).toEqual([true, false, false]);
});
