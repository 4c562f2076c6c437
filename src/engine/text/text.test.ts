import { expect, test } from 'vitest';
import { Label, Node } from '#engine';
import { readMarkup } from './markup';

// Without a browser wide characters take one font size, others half: at size 10 a line of 60 holds six.
class Read extends Label {
  override placed() {
    return super.placed();
  }
  get broken(): string[] {
    return this.lines.lines.map(({ pieces }) => pieces.map(({ text }) => text).join(''));
  }
}
const lines = (text: string, maxLines = 0): string[] =>
  Object.assign(new Read(text), { fontSize: 10, wrap: true, width: 60, maxLines }).broken;

test.each([
  ['Chinese breaks anywhere', '一二三四五六七八', ['一二三四五六', '七八']],
  ['no closing mark begins a line', '一二三四五六，七', ['一二三四五', '六，七']],
  ['nor does a series of them', '一二三四五”。）六', ['一二三四', '五”。）六']],
  ['no opening mark ends one', '一二三四五（六）', ['一二三四五', '（六）']],
  ['words stay whole', '一二三四fives', ['一二三四', 'fives']],
  ['numbers too, with their signs', '一二三四12.5%六', ['一二三四', '12.5%六']],
  ['spaces hang over the end', '一二三 四五六 七', ['一二三 四五', '六 七']],
  ['what fits in no line breaks anywhere', 'abcdefghijklmnop', ['abcdefghijkl', 'mnop']],
  ['letters of several characters stay whole', '一二三四五👩‍👧六', ['一二三四五', '👩‍👧六']],
  ['given line ends count', '一\n\n二\r\n三', ['一', '', '二', '三']],
])('%s', (_rule, text, expected) => {
  expect(lines(text)).toEqual(expected);
});

test('text beyond the allowed lines ends in an ellipsis', () => {
  expect(lines('一二三四五六七八九十一二三', 2)).toEqual(['一二三四五六', '七八九十一…']);
  expect(lines('一二三四五六', 1)).toEqual(['一二三四五六']);
});

test('the text size is updated after every change, and aligned nodes follow', () => {
  const row = new Node();
  const label = row.addChild(new Label('战力 12'));
  const tied = row.addChild(new Node().resize(10, 10));
  tied.right = 0;
  expect([label.textWidth, label.width, tied.x]).toEqual([84, 84, 74]);
  label.fontSize = 30;
  expect([label.textWidth, row.width, tied.x]).toEqual([105, 105, 95]);
  label.wrap = true;
  label.width = 60;
  label.leading = 4;
  expect([label.textWidth, label.textHeight, label.height]).toEqual([60, 76, 76]);
  label.lineHeight = 40;
  expect(label.height).toBe(84);
  label.text = '';
  expect([label.width, label.height]).toEqual([60, 0]);
});

test('a text is as narrow as its limit asks, after every change and wherever it is aligned', () => {
  const row = new Node().resize(100, 10);
  const label = row.addChild(Object.assign(new Read('一二三四五六'), { fontSize: 10, maxWidth: 30, right: 0 }));
  expect([label.textWidth, label.width, label.x]).toEqual([30, 30, 70]);
  label.text = '一二';
  expect([label.width, label.x]).toEqual([20, 80]);
  Object.assign(label, { text: '一二三四五六', align: 'center', width: 50 });
  expect(label.placed()).toMatchObject([{ x: 10, width: 30 }]);
  Object.assign(label, { wrap: true, width: 40 });
  expect(label.placed()).toMatchObject([
    { x: 5, width: 30 },
    { x: 12.5, width: 15 },
  ]);
  Object.assign(label, { wrap: false, maxWidth: 0 });
  expect(label.textWidth).toBe(60);
});

const plain = (text: string) => [{ text }];

test.each([
  [
    "a<span color='#f00'>b<span bold href=\"x'y\">c</span></span>d",
    [{ text: 'a' }, { text: 'b', color: '#f00' }, { text: 'c', color: '#f00', bold: true, link: "x'y" }, { text: 'd' }],
  ],
  [
    "<img src='a.png' width='40' height='x'></img><br>b<img src='c.png'>",
    [
      { text: '', picture: { address: 'a.png', width: 40 } },
      { text: '\nb' },
      { text: '', picture: { address: 'c.png' } },
    ],
  ],
  ...[
    "<span color='#f00'>a",
    'a</span>',
    '<b>a</b>',
    'a < b > c <',
    "<img width='3'>",
    '<span color=red>a</span>',
    "<span color='>a",
  ].map(broken => [broken, plain(broken)] as const),
] as const)('reads %s', (markup, expected) => {
  expect(readMarkup(markup)).toEqual(expected);
});

test.each([
  '//host/a.png',
  'https://host/a.png',
  ' //host/a.png',
  '\\\\host/a.png',
  '/\t/host/a.png',
  '/a.png',
  'pack/../../a.png',
  'data:image/png;base64,a.b',
])('a picture from %j is left out', address => {
  expect(readMarkup(`a<img src='${address}'></img>`)).toEqual([{ text: 'a' }]);
});
