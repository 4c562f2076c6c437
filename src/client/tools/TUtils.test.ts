import { expect, it } from 'vitest';
import { TUtils } from './TUtils';

it.each([
  ['links', '<clk=a>one</clk> and\n<clk=b>two</clk>', "<span href='a'>one</span> and<br><span href='b'>two</span>"],
  ['colours with and without sign', '<color=ff0000aa>x</color>', "<span color='#ff0000'>x</span>"],
  [
    'colours inside each other',
    '<color=#ff0000aa>a<color=00ff00>b</color></color>',
    "<span color='#ff0000'>a<span color='#00ff00'>b</span></span>",
  ],
  ['pictures', '[img]pack/x.png[/img]', "<img src='pack/x.png'></img>"],
  ['pictures with a size', '[img]x.png#40#30[/img]', "<img src='x.png' width='40' height='30'></img>"],
  ['quotes in a link', "<clk=it's>x</clk>", "<span href='it&apos;s'>x</span>"],
  ['no tag across lines', '<color=ff0000>a\nb</color>', '<color=ff0000>a<br>b</color>'],
  ['replacement signs as text', "<color=ff0000>$& $'</color>", "<span color='#ff0000'>$& $'</span>"],
])('turns markup into rich text: %s', (_, markup, html) => {
  expect(TUtils.toHtml(markup)).toBe(html);
});
