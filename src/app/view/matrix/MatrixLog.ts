import type { ARichText } from '#app/components/base/ARichText';
import { MatrixModel } from '#app/model/MatrixModel';
import { TextUtils } from '#app/utils/TextUtils';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EEvent } from '#enums/event/EEvent';
import { SummonHeroType } from '#enums/summon';
import type { SummonRecordInfo } from '#formats/messages/summon';
import type { Nodes } from '#generated/nodes';

export interface MatrixLog extends Nodes<'matrix/MatrixLog'> {}

const TEXT_OWN_LINE = 1020020;
const TEXT_SERVER_LINE = 1020017;

const TABS = [
  { text: '普通召唤', kind: SummonHeroType.COMMON },
  { text: '高级召唤', kind: SummonHeroType.HIGH },
  { text: '友情召唤', kind: SummonHeroType.LOVE },
];

/** The latest summons of the player, and the lucky ones of the server. */
export class MatrixLog extends AView {
  protected override onCreate(): void {
    for (const list of [this.lbl_own, this.lbl_server])
      list.linkHandler = link => R.notifyView(EEvent.HeroPreviewWindowView, { cardId: Number(link), level: 1 });
    this.list_tab.array = TABS;
    this.list_tab.selectHandler = index => {
      for (const panel of [this.panel_own, this.panel_server]) panel.scrollBar.value = 0;
      MatrixModel.onSummonGetRecord(TABS[index].kind);
    };
    this.list_tab.selectedIndex = 1;
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.MatrixGetRecord]: ({ selfRecords, serverRecords }) => {
        showLines(this.lbl_own, selfRecords, ({ time, cardId }) =>
          L.getLanFM(TEXT_OWN_LINE, dateOf(time), ...heroOf(cardId)),
        );
        showLines(this.lbl_server, serverRecords, ({ time, name, cardId }) =>
          L.getLanFM(TEXT_SERVER_LINE, dateOf(time), TextUtils.fromPlayer(name), ...heroOf(cardId)),
        );
        this.com_ownEmpty.visible = !selfRecords.length;
        this.com_serverEmpty.visible = !serverRecords.length;
      },
    };
  }
}

function showLines(label: ARichText, records: SummonRecordInfo[], lineOf: (record: SummonRecordInfo) => string): void {
  const newestFirst = [...records].sort((a, b) => b.time - a.time);
  label.text = newestFirst.map(lineOf).join('<br>');
}

const dateOf = (ms: number): string => TimeUtils.dateFormat('MM-dd hh:mm', ms / 1000);

function heroOf(cardId: number): [cardId: number, star: number, name: string] {
  const { star = 0, heroId = 0 } = C.HeroCfg[cardId] ?? {};
  return [cardId, star, L.getLan(C.HeroBaseCfg[heroId]?.name ?? 0)];
}
