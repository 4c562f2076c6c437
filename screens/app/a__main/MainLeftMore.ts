import { image, item, list, type Sample } from '../../kit';

export default item('app/view/main/MainLeftMore', { width: 295, height: 100, mouseEnabled: true }, [
  image('img_bg', {
    src: 'pack/a__mainMenu1/main1_bobg1.png',
    slice: '34,34,34,48',
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
  }),
  list('list', { cell: 'app/view/main/MainMoreItem', direction: 'horizontal', gapX: 5, x: 26, y: 8, height: 92 }),
]);

const button = (name: string, icon: string) => ({
  m_lblFuncName: name,
  m_imgIcon: { src: `pack/activity/activityIcon/${icon}.png` },
});

export const sample: Sample = {
  list: [button('排行', 'cup'), button('邮件', 'mail'), button('录像馆', 'book')],
};
