import { FriendData } from '#app/data/FriendData';
import { FriendModel } from '#app/model/FriendModel';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface FriendLuckyView extends Nodes<'friend/FriendLuckyView'> {}

/** The good news: friends' lucky summons, each with a gift. */
export class FriendLuckyView extends AComponent {
  override getObservers(): NotificationName[] {
    return [EEvent.updateOuqiList];
  }

  override handleMessage(): void {
    this.list.update((FriendData.OuQiData ?? []).toSorted((a, b) => b.endTime - a.endTime));
  }

  protected override onCreate(): void {
    const { desBar: title = 0, desCon: content = 0 } = C.FunctionOpenCfg[EFuncType.OuQi] ?? {};
    this.img_help.on('click', this, () => R.notifyView(EEvent.RulesView, { title, content }));
    FriendModel.onGetOuqiData();
  }
}
