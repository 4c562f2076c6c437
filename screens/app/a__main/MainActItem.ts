import { caption, group, image, item, type Part, redDot, redPoint, type Sample } from '../../kit';

const corner = { right: 0, top: -2 };

/** A button of the main screen. In low cells a countdown comes over the picture, in others below the name. */
export const activityButton = (name: string, width: number, height: number): Part =>
  item(`app/view/main/${name}`, { width, height }, [
    group('box', { width: 80, height: 96, centerX: 0, y: 0, pressed: true }, [
      image('m_imgIcon', { width: 76, height: 80, centerX: 0, y: 0 }),
      group('pointAsk', { width: 80, height: 84 }),
      redPoint('m_funRedPoint', corner),
      redDot('m_actRedPoint', corner),
    ]),
    // Countdowns may reach into the gap to the next button.
    group({ width, height: 110 }, [
      caption('m_lblTime', {
        fontSize: 18,
        strokeColor: '#2a2a2a',
        centerX: 0,
        y: height < 110 ? 44 : 86,
        maxWidth: 96,
      }),
      caption('m_lblFuncName', { fontSize: 19, centerX: 0, y: 65, maxWidth: Math.min(92, width) }),
    ]),
  ]);

export default activityButton('MainActItem', 100, 110);

export const sample: Sample = {
  m_imgIcon: { src: 'pack/activity/activityIcon/gift.png' },
  m_funRedPoint: { visible: false },
  m_actRedPoint: { visible: true },
  m_lblFuncName: '首充礼',
  m_lblTime: '02:14',
};
