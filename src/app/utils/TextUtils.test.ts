import { expect, test } from 'vitest';
import { readMarkup } from '#engine/text/markup';
import { TextUtils as T } from './TextUtils';

const EMOTICON = 'pack/emoticon/emoticon_5.png';

test.each([
  [T.setColorString('a', 'ff0000'), '<color=#ff0000>a</color>'],
  [T.stringFormat('%s%%, %d', 50, 10), '50%, 10'],
  [String(T.getStringTrueLength('ab中')), '4'],
  [T.setClkFormat(7, 'a', '00ff00'), '<clk=7><color=00ff00>a</color></clk>'],
  [T.setClkFormat('x', 'a'), '<clk=x>a</clk>'],
  [T.matchExpress('a[5][68][0]b[x]'), `a[img]${EMOTICON}[/img]b[x]`],
  [T.fromPlayer('a\r\n\n\nb'), 'a b'],
  [T.fromPlayer(`Z${'\u0335\u0301'.repeat(14)}好`), 'Z\u0335\u0301\u0335\u0301好'],
  [T.fromPlayer('\u100a\u103e\u102d\u102f\u1037'), '\u100a\u103e\u102d\u102f\u1037'],
  [T.fromPlayer('%s [好] 5%'), '％s ［好］ 5%'],
  [T.fromPlayer('<clk=1>[img]x[/img][5]</clk>'), '*clk=1*imgximg[5]*/clk*'],
])('%s', (made, wanted) => expect(made).toBe(wanted));

test.each(['$&', "$'", '</color><clk=x>', "' href='x", '<br>', "<span href='x'>a</span>", '[img]a.png[/img]'])(
  'the player name %s is shown as plain text',
  name => {
    const shown = T.setRichHtml({ content: '' }, T.setColorString(T.fromPlayer(name), 'ff0000'));
    expect(readMarkup(shown)).toEqual([{ text: T.fromPlayer(name), color: '#ff0000' }]);
  },
);

test.each([
  '[[0]img]pack/a.png[[0]/img]',
  '[[img]]pack/a.png[/[img]]',
  '[i[99]mg]pack/a.png[/i[99]mg]',
  '[[[img]]]pack/a.png[/[[img]]]',
  '[im[[0]0]g]pack/a.png[/im[[0]0]g]',
])('the chat line %s shows no picture', line => {
  const shown = T.setRichHtml({ content: '' }, T.matchExpress(T.matchExpress(T.fromPlayer(line))));
  expect(readMarkup(shown).filter(({ picture }) => picture)).toEqual([]);
});
