import { expect, test } from 'vitest';
import { TextUtils } from './TextUtils';

test.each([
  ['<color=ff0000>a</color>', "<span color='#ff0000'>a</span>"],
  ['<color=#ff0000cc>a</color>', "<span color='#ff0000'>a</span>"],
  ['<clk=3>a<color=00ff00>b</color></clk>', "<span href='3'>a<span color='#00ff00'>b</span></span>"],
  [
    '[img]gem.png#40#30[/img][img]gem.png[/img]',
    "<img src='gem.png' width='40' height='30'></img><img src='gem.png'></img>",
  ],
  ['a\nb', 'a<br>b'],
  ['<color=ff0000>$&</color>', "<span color='#ff0000'>$&</span>"],
  ["<clk=it's>a</clk>", `<span href="it's">a</span>`],
])('%s', (text, rich) => expect(TextUtils.toHtml(text)).toBe(rich));
