import { beforeAll, expect, test } from 'vitest';
import { group, scroll } from '../../screens/kit/boxes';
import { button } from '../../screens/kit/controls';
import { finish } from '../../screens/kit/finish';
import { type Part, type Parts, type Place, part, script } from '../../screens/kit/node';
import { image } from '../../screens/kit/pictures';
import { label } from '../../screens/kit/texts';
import { view } from '../../screens/kit/windows';
import { usePlainClasses } from '../look/plain';
import type { Screen } from '../screens/read';
import { checkLayout } from './layout';
import { checkNames } from './names';
import { checkOpened } from './opened';
import { say } from './problem';

const ROOT = 'client/loading/view/TipsView';

const screen = (children: Parts): Screen => ({
  file: 'app/test/Test',
  address: '',
  scene: finish(view(ROOT, children), { atlas: 'pack/ui/' }),
});

const known = {
  kinds: new Set(['Image', 'Label', 'Node', 'View']),
  pictures: new Set(['pack/ui/btn.png']),
  texts: new Set([101]),
};

const moving = (node: string) => ({ length: 100, tracks: [{ node, property: 'x', keys: [] }] });

test.each<[reason: string, part: Part]>([
  ['there is no class app/view/Nobody', part('app/view/Nobody', 'a')],
  ['there is no class Labbel', part('Labbel', 'a')],
  ['there is no script core/script/Nothing', image('a', { scripts: [script('core/script/Nothing')] })],
  ['nobody draws pack/ui/bnt.png', image('a', { src: 'pack/ui/bnt.png' })],
  ['nobody draws res/card.png', part('app/components/icon/Card', 'a', { picture: 'res/card.png' } as Place)],
  ['the timeline fly moves b, which is not below it', group('a', { timelines: { fly: moving('b') } })],
  ['no language has the text 102', label('a', { text: 102 })],
])('%s', (reason, node) => {
  const good = [image({ src: 'pack/ui/btn.png' }), group([node])];
  expect(checkNames([screen(good)], known).map(say)).toContain(`screens/app/test/Test.ts: a: ${reason}`);
});

test('a screen that code opens needs a description', () => {
  const text = 'open(SkinEnum.BagBase); close(SkinEnum.ItemIcon); show(SkinEnum.Nothing)';
  const there = { ...screen([]), address: 'res/skins/app/bag/BagBase.scene' };
  const lines = checkOpened([there], [{ file: 'Ctrl.ts', text }]).map(say);
  expect(lines).toEqual(['ItemIcon', 'Nothing'].map(name => expect.stringContaining(`Ctrl.ts: SkinEnum.${name}:`)));
});

beforeAll(() => usePlainClasses({ any: screen([button('any', { text: '' })]).scene }));

const text = '开始游戏';
test.each<[fault: string | null, why: string, part: Part]>([
  [null, 'it fits', label('a', { text, x: 20, y: 20 })],
  ['"开始游戏" is 16 px too wide', 'its own width is less', label('a', { text, width: 80 })],
  ['"开始游戏" leaves its box by 10 px', 'the button is narrow', button('b', { text, width: 96, x: 200, y: 50 })],
  [null, 'a caption below its icon means to leave it', image({ width: 50, height: 50 }, [label('a', { text, y: 60 })])],
  ['"开始游戏" is cut off by 46 px', 'it stands at the edge of the stage', label('a', { text, x: 700, y: 0 })],
  [
    null,
    'content that scrolls is brought into view',
    scroll({ width: 200, height: 50 }, [label('a', { text, y: 400 })]),
  ],
  ['"开始游戏" is cut off by 46 px', 'it scrolls only down', scroll({ width: 50, height: 50 }, [label('a', { text })])],
  [
    '"开始游戏" overlaps "开始"',
    'two texts stand in the same place',
    group({ width: 300, height: 50 }, [label('a', { text: '开始' }), label('b', { text, x: 20, y: 20 })]),
  ],
  [
    null,
    'a picture covers the text below',
    group({ width: 300, height: 50 }, [
      label('a', { text: '开始' }),
      image({ width: 300, height: 50 }),
      label('b', { text }),
    ]),
  ],
  [null, 'it is hidden', label('a', { text, width: 80, visible: false })],
  ['can not be reached', 'half of it is below the stage', button('a', { text: '', y: 1300 })],
])('%s: %s', (fault, _why, node) => {
  const faults = checkLayout(screen([node])).map(say);
  if (fault) expect(faults.join()).toContain(fault);
  else expect(faults).toEqual([]);
});
