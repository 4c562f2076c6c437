import type { ShareReply } from '#formats/platform';
import type { Request } from '.';

export const shareScene = ({ query }: Request): ShareReply => ({
  data: {
    img_id: 1,
    share_title: '羽沼的灯亮了，来找我吧',
    share_img: 'res/assets/a__launch/share.jpg',
    show_id: Number(query.scene_type) || 0,
  },
});
