import { SDKUtils } from '#client/native/SDKUtils';
import { AView } from '#core/base/AView';
import type { Nodes } from '#generated/nodes';
import type { OtherGame } from './MoreGameItem';

export interface MoreGameView extends Nodes<'moreGame/MoreGameView'> {}

/** An operator replaces these with the games and ids that their host knows. */
const GAMES: OtherGame[] = [
  { name: '石楠小镇', icon: 'town.png', url: '?channel=quillmoor', appid: 'heather-town' },
  { name: '矮人挖宝', icon: 'dig.png', url: '?channel=quillmoor', appid: 'dwarf-dig' },
  { name: '女巫的药铺', icon: 'brew.png', url: '?channel=quillmoor', appid: 'witch-brew' },
];

/** Other games, which the host opens. */
export class MoreGameView extends AView {
  protected override onCreate(): void {
    this.list.array = GAMES;
    this.list.on('tap', this, (index: number) => {
      SDKUtils.CallPlatformFun('jumpToMiniProgram', { appId: GAMES[index].appid, ext: GAMES[index].url });
    });
  }
}
