import { group } from '../../kit/boxes';
import { input } from '../../kit/inputs';
import { frame, image, sprite } from '../../kit/pictures';
import { button, PRESSED, view } from '../../kit/start';
import { caption, label, note } from '../../kit/texts';

/** What belongs to the publication: six short lines in two columns. */
const publication = group('box_warn', { width: 690, height: 66, centerX: 0, bottom: 30 }, [
  ...['lbl_isbn', 'lbl_publisher', 'lbl_copyright'].map((name, row) =>
    note(name, { fontSize: 16, width: 335, height: 22, align: 'right', x: 0, y: row * 22 }),
  ),
  ...['lbl_tecAndNum', 'lbl_gameWord', 'lbl_age'].map((name, row) =>
    note(name, { fontSize: 16, width: 335, height: 22, x: 355, y: row * 22 }),
  ),
]);

const account = (title: string, name: string, y: number) =>
  group({ width: 460, height: 50, centerX: 0, y }, [
    caption({ text: title, centerY: 0 }),
    input(name, { width: 380, right: 0 }),
  ]);

const server = group('node_server', { width: 750, height: 374, left: 0, bottom: 106 }, [
  group('box_account', { width: 750, height: 112, x: 0, y: 0 }, [
    account('账号:', 'edit_account', 0),
    account('密码:', 'edit_password', 60),
  ]),
  frame('inset', 'img_server', { width: 460, height: 56, centerX: 0, y: 130 }, [
    image('img_point', { src: 'pack/a__launch/ld_point1.png', left: 22, centerY: 0 }),
    label('lbl_server', { left: 52, centerY: -1 }),
    label({ text: '选择服务器', fontSize: 22, color: 'gold', right: 22, centerY: -1 }),
  ]),
  button('btn_sure', { text: '开始游戏', width: 300, height: 88, centerX: 0, y: 206 }),
  group('box_deal', { width: 320, height: 56, centerX: 0, y: 312 }, [
    sprite('checkBox', 'img_deal', { x: 0, centerY: 0 }, [sprite('tick', 'img_gou', { x: 0, y: 0 })]),
    caption({ text: '我已阅读并同意', fontSize: 22, x: 46, centerY: 0 }),
    caption('lab_deal', { text: '用户协议', fontSize: 22, color: 'gold', x: 210, centerY: 0 }),
  ]),
]);

const loading = group('node_loading', { width: 750, height: 120, left: 0, bottom: 106 }, [
  caption('lbl_tips', { fontSize: 21, centerX: 0, y: 0 }),
  frame('bar', 'node_bar', { width: 560, height: 24, centerX: 0, y: 44 }, [
    // Code runs it to the width of the stage.
    frame('barGold', 'img_bar', { x: 3, y: 3, width: 750, height: 18, scaleX: 554 / 750 }),
  ]),
  group({ width: 560, height: 30, centerX: 0, y: 78 }, [
    caption('lbl_bar_tips', { fontSize: 21, left: 0 }),
    caption('lbl_progress', { fontSize: 21, right: 0 }),
  ]),
]);

export default view('client/loading/view/Loading', [
  image('img_bg', { centerX: 0, centerY: 0 }),
  image('img_logo', { centerX: 0, y: 100 }),
  image('img_notice', { src: 'pack/a__launch/ld_notice.png', right: 24, top: 300, scripts: [PRESSED] }),
  server,
  loading,
  publication,
  note('lbl_version', { fontSize: 17, centerX: 0, bottom: 8 }),
]);
