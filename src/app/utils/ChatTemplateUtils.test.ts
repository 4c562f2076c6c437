import { expect, test } from 'vitest';
import { ChatData } from '#app/data/ChatData';
import { RoleData } from '#app/data/RoleData';
import { ChatModel } from '#app/model/ChatModel';
import { C, rowsOf } from '#core/config/C';
import { L } from '#core/config/L';
import { ChatTemplateType, ChatType } from '#enums/chat';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import '../../../tests/stage';
import { ChatTemplateUtils, type FillOptions } from './ChatTemplateUtils';

const ME = 77;
const OTHER = { senderId: 78 };
const card = rowsOf(C.HeroCfg).find(({ star }) => C.HeroStarCfg[star]?.qua === 5)!;
const heroName = L.getLan(C.HeroBaseCfg[card.heroId]!.name);
Object.assign(RoleData, { rid: ME, nick: '我', level: 60 });

test.each<[string, string, string[], FillOptions, string]>([
  [
    'a name with Z keeps it',
    '%s<color=Z>%s</color>',
    ['0_Zoe', `4__${card.cardId}`],
    OTHER,
    `Zoe<color=#Ad5E00>${heroName}</color>`,
  ],
  [
    'the strip has bright colours',
    '<color=Z>%s</color>',
    [`4__${card.cardId}`],
    { isDark: true },
    `<color=#EC8811>${heroName}</color>`,
  ],
  ['a value is no placeholder', '%s|%d|100%%', ['0_%s', '0_b'], {}, '%s|b|100%'],
  ["a sender's text is no markup", '%s', ['0_<clk=6>[img]x[/img]'], OTHER, '*clk=6*imgximg'],
  ['nor is a name, whoever sends it', '%s', ['1_<b>_<i>_5'], {}, '<clk=1_*i*_5>*b*</clk>'],
  ['the own name is no link', '%s', ['1_我_77'], { senderId: ME }, '我'],
  ['an empty text fills nothing', '%s', ['0__a', '0_b'], { kind: ChatTemplateType.SendCoupon }, 'b'],
  ['or gives way to its argument', '%s', ['0__a', '0_b'], { kind: ChatTemplateType.HeroShare }, 'a'],
  ["a team's name may hold the separator", '%s', ['13_a_b_9'], OTHER, '<clk=13_9>a_b</clk>'],
  [
    'an item may be a hero, too',
    '%s',
    [`10__${RoleAttrEnum.Hero}_${card.cardId}`],
    OTHER,
    `<clk=10_${RoleAttrEnum.Hero}_${card.cardId}><color=#Ad5E00>${heroName}</color></clk>`,
  ],
  ['a bare link', '<clk=%s>', ['8__4_123'], OTHER, '<clk=8_4_123>'],
])('%s', (_, template, segments, options, filled) => {
  expect(ChatTemplateUtils.fill(template, segments, options)).toBe(filled);
});

test('in a list of items the heroes are links', () => {
  const list = ChatTemplateUtils.fill('%s', [`2__${RoleAttrEnum.Hero}_${card.cardId}_1_${RoleAttrEnum.Diamond}_0_50`]);
  expect(list).toMatch(
    new RegExp(`<clk=10000_${card.cardId}>${card.star}星${heroName}</clk></color>、<color=#\\w+>钻石x50`),
  );
});

test("news about the player's own battle is shown after its result", () => {
  const { id } = rowsOf(C.MessageCfg).find(({ type }) => type === ChatTemplateType.BattleNews1)!;
  for (const winner of ['我', '他']) {
    const chatMsg = { templateId: id, templateFiters: [`1_${winner}_1`, '1_敌_2'], chatData: '', time: 1 };
    ChatModel.onChatGroup({ type: ChatType.System, chatMsg });
  }
  const winners = () => ChatData.logOf(ChatType.System).map(({ msg }) => msg.templateFiters![0]);
  expect(winners()).toEqual(['1_他_1']);
  ChatModel.addLaterMsg();
  expect(winners()).toEqual(['1_他_1', '1_我_1']);
});

test.each([
  [0, false],
  [2 ** 31 - 1, false],
  [1, true],
  [Number.NaN, true],
  [undefined, true],
])('a gift with the expiry %s has expired: %s', (expiry, isExpired) => {
  expect(ChatData.isGiftExpired(expiry)).toBe(isExpired);
});
