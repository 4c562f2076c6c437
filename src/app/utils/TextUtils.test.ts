import { expect, test } from 'vitest';
import { readMarkup } from '#engine/text/markup';
import { TextUtils as T } from './TextUtils';

const EMOTICON = 'pack/emoticon/emoticon_5.png';

test.each([
  [T.setColorString('a', 'ff0000'), '<color=#ff0000>a</color>'],
  [T.setClkFormat(7, 'a', '00ff00'), '<clk=7><color=00ff00>a</color></clk>'],
  [T.setClkFormat('x', 'a'), '<clk=x>a</clk>'],
  [T.matchExpress('a[5][68][0]b[x]'), `a[img]${EMOTICON}[/img]b[x]`],
  [T.fromPlayer('<clk=1>[img]x[/img][5]</clk>'), '*clk=1*imgximg[5]*/clk*'],
])('%s', (made, wanted) => expect(made).toBe(wanted));

test.each(['$&', "$'", '</color><clk=x>', "' href='x", '<br>', "<span href='x'>a</span>", '[img]a.png[/img]'])(
  'a player called %s is only a name',
  name => {
    const shown = T.setRichHtml({ content: '' }, T.setColorString(T.fromPlayer(name), 'ff0000'));
    expect(readMarkup(shown)).toEqual([{ text: T.fromPlayer(name), color: '#ff0000' }]);
  },
);
