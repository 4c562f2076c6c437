import { frame, group, item, rich, type Sample, scroll, sprite } from '../../kit';

const header = frame('row', { width: 630, height: 63 }, [
  rich('descLb', { fontSize: 26, wrap: false, x: 24, centerY: -2, maxWidth: 540 }),
  sprite('arrow', 'arrow', { anchorX: 0.5, anchorY: 0.5, rotation: 180, right: 20, centerY: -2 }),
]);

// Code lets the body grow over the text while the notice opens.
export default item('client/loading/view/NoticeItem', { width: 630, height: 63, ground: 'paper' }, [
  scroll('myBody', { width: 630, height: 63 }, [
    group({ width: 630 }, [
      header,
      group('detailBox', { y: 63, width: 630, height: 200, visible: false }, [
        scroll('myPannel', { left: 24, right: 24, top: 16, bottom: 4 }, [
          rich('contentLb', { fontSize: 21, leading: 7, width: 582, color: 'note' }),
        ]),
      ]),
    ]),
  ]),
]);

export const sample: Sample = { descLb: '防诈骗指南' };
