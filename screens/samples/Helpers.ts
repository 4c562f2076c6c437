import {
  bar,
  button,
  caption,
  checkBox,
  column,
  digits,
  frame,
  heading,
  input,
  label,
  note,
  panel,
  rich,
  row,
  type Sample,
  sprite,
  stepper,
  toggle,
  view,
} from '../kit';

// Everything that the kit offers, to look at: npm run gallery -- Helpers

const BUTTONS = ['yellow', 'blue', 'red', 'gray'] as const;
const BARS = ['gold', 'green', 'blue', 'red'] as const;
const MEANINGS = ['text', 'note', 'gold', 'good', 'bad', 'info', 'violet', 'orange'] as const;

const texts = column({ left: 30, top: 30, gap: 10 }, [
  heading({ text: 'heading 标题' }),
  label({ text: 'label 正文一二三' }),
  note({ text: 'note 说明文字' }),
  caption({ text: 'caption 图上文字' }),
  row([...MEANINGS.map(color => label({ text: color, color, fontSize: 18 }))]),
]);

const controls = column({ left: 30, top: 228, gap: 14 }, [
  row({ gap: 12 }, [stepper('num', { less: 'less', more: 'more', value: 'value' }), toggle('sound', 'on')]),
  row({ gap: 12 }, [input('name', { width: 260, prompt: '请输入名字' }), checkBox('agree', 'tick')]),
]);

export default view('View', [
  frame('night'),
  column({ centerX: 0, top: 30, gap: 12, align: 'center' }, [
    row(BUTTONS.map(color => button(`big_${color}`, { text: '开始', color, big: true, width: 164 }))),
    row(BUTTONS.map(color => button(`small_${color}`, { text: '领取', color, width: 164 }))),
    row(BARS.map(color => bar(`bar_${color}`, { fill: `fill_${color}`, color, width: 164 }))),
    row([frame('tabOn', { width: 150, height: 70 }), frame('tab', { width: 150, height: 70 })]),
    row([sprite('back'), sprite('close'), sprite('help'), sprite('nib'), sprite('arrow')]),
  ]),
  panel('paper', { left: 24, right: 24, top: 420, height: 360 }, [texts, controls]),
  panel('night', { left: 24, right: 24, top: 800, height: 360 }, [texts, controls]),
  row({ centerX: 0, top: 1190, gap: 40 }, [
    rich('markup'),
    digits({ font: 'power', text: '12.34万' }),
    digits({ font: 'vip', text: 'VIP8' }),
  ]),
]);

export const sample: Sample = {
  markup:
    'rich <color=f43d29>红色</color><clk=1><color=#3790e3>链接</color></clk>[img]pack/a__com_main/com_star3.png#24#24[/img]',
};
