import { frame, group, image, item, label, type Part, type Parts, rich, scroll } from '.';

export const STRONGER_PAGE = { width: 640, height: 908 };

/** The scene of a subclass of `FoldList`. */
export const foldPage = (type: string): Part =>
  item(type, { ...STRONGER_PAGE, ground: 'paper' }, [scroll('panel', { ...STRONGER_PAGE, direction: 'vertical' })]);

/** The picture of a row. */
export const foldPicture = (height: number): Part =>
  image('img_icon', { width: 92, height: 92, x: 18, y: height / 2 - 46 });

/** The scene of a subclass of `FoldRow`. */
export const foldRow = (type: string, height: number, head: Parts, detail: Parts = []): Part =>
  item(type, { width: 640, height, ground: 'paper', mouseEnabled: true }, [
    frame('row', 'img_body', { width: 640, height }),
    ...head,
    label('lbl_fold', { text: '查看', color: 'info', x: 528, y: height / 2 - 15 }),
    image('img_arrow', {
      src: 'pack/stronger/arrow.png',
      anchorX: 0.5,
      anchorY: 0.5,
      rotation: 180,
      x: 602,
      y: height / 2,
    }),
    group('box_detail', { width: 640, y: height, visible: false }, detail),
  ]);

/** The scene of a subclass of `AnswerRow`. */
export const answerRow = (type: string, head: Parts): Part =>
  foldRow(type, 120, head, [rich('lbl_answer', { fontSize: 23, leading: 8, x: 30, y: 0, width: 580 })]);
