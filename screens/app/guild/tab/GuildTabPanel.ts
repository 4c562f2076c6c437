import { group, popup, scroll, sprite } from '../../../kit';

export default popup('app/view/guild/tab/GuildTabPanel', { width: 720, height: 1056 }, [
  scroll('scroll_tabs', { direction: 'horizontal', centerX: 0, top: 68, width: 692, height: 60, headroom: 10 }, [
    group('box_tabs', { width: 692, height: 59 }),
  ]),
  group('box_content', { left: 0, right: 0, top: 128, bottom: 20 }),
  sprite('help', 'btn_help', { left: 36, top: 48, pressed: true, visible: false }),
]);
