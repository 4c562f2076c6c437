import type { ServerListReply, ServerRecord } from '#formats/platform';
import type { Nodes } from '#generated/nodes';
import { GameConst } from '../../GameConst';
import { LoadCtrl } from '../../LoadCtrl';
import { DotPlatformUtils, ELoginDotType } from '../../net/DotPlatformUtils';
import { PlatformUtils } from '../../net/PlatformUtils';
import { isFull, isMaintained, type ServerArea, serverAreas } from '../servers';
import { Overlay } from './Overlay';
import type { ServerLeftItem } from './ServerLeftItem';
import { ServerRightItem } from './ServerRightItem';

export interface ServerList extends Nodes<'a__client/ServerList'> {}

const GAP = 10;

/** All servers in tabs: those with a role of the player, then blocks of twenty. */
export class ServerList extends Overlay {
  private rows: ServerRightItem[] = [];
  /** The account whose servers are shown. */
  private account: string | null = null;
  /** The list must be fetched again when it is opened the next time. */
  private isOutdated = true;

  override onCreate(): void {
    super.onCreate();
    this.btn_close.on('click', this, this.onMask);
    this.list_left.renderHandler = (cell, index) => this.drawTab(cell as ServerLeftItem, index);
    this.list_left.selectHandler = index => this.onAreaClick(index);
  }

  override doOpen(): void {
    super.doOpen();
    if (LoadCtrl.isChangeUser || this.isOutdated || this.account !== GameConst.openId) this.fetch();
  }

  /** The list belongs to an account, which may have to log in first. */
  private fetch(): void {
    if (GameConst.openId && !LoadCtrl.isChangeUser) this.askServers();
    else LoadCtrl.sendLogin(() => this.askServers());
  }

  private askServers(): void {
    if (!this.destroyed) PlatformUtils.getServerList(this.onCallServerList, this);
  }

  private onCallServerList(reply: ServerListReply, failed: boolean): void {
    if (this.destroyed) return;
    const servers = Array.isArray(reply.data) ? reply.data : [];
    const areas = serverAreas(servers, Number(reply.server_switch ?? 0));
    const isSame = this.account === GameConst.openId && this.list_left.array.length === areas.length;
    this.account = failed ? null : GameConst.openId;
    // A maintenance may be over by then.
    this.isOutdated = !this.account || servers.some(isMaintained);
    if (failed && this.visible) LoadCtrl.showFault(this, this.fetch, true);
    if (isSame) this.refresh(areas);
    else this.begin(areas);
  }

  private begin(areas: ServerArea[]): void {
    const first = areas[0].servers.length || areas.length === 1 ? 0 : 1;
    this.list_left.array = areas;
    this.list_left.selectQuietly(first);
    this.onAreaClick(first);
  }

  /** Stays on the tab and at the place that the player has chosen. */
  private refresh(areas: ServerArea[]): void {
    const { value } = this.panel_right.scrollBar;
    this.list_left.update(areas);
    this.onAreaClick(this.list_left.selectedIndex);
    this.panel_right.scrollBar.value = value;
  }

  private drawTab(tab: ServerLeftItem, index: number): void {
    tab.updateCell(this.list_left.getItem<ServerArea>(index)!);
    tab.selected = index === this.list_left.selectedIndex;
  }

  private onAreaClick(index: number): void {
    const servers = this.list_left.getItem<ServerArea>(index)?.servers ?? [];
    this.showRightList(servers);
    this.lbl_empty.visible = !servers.length;
    // The first tab holds the player's own roles, and the others the servers.
    this.lbl_empty.text = this.list_left.array.length > 1 ? '还没有角色，选一个服务器开始吧' : '暂时没有开放的服务器';
  }

  private showRightList(servers: ServerRecord[]): void {
    for (const row of this.rows) ServerRightItem.recover(row);
    let y = 0;
    this.rows = servers.map(server => {
      const row = this.panel_right.addChild(ServerRightItem.create());
      row.itemData = server;
      row.on('click', this, this.onServerClick, [server]);
      row.moveTo(0, y);
      y += row.itemHeight + GAP;
      return row;
    });
    this.panel_right.contentHeight = y;
    this.panel_right.scrollBar.value = 0;
  }

  private onServerClick(server: ServerRecord): void {
    if (isFull(server)) {
      LoadCtrl.showTips('亲，当前服务器已经爆满了，请选择新的服务器进入哦(￣▽￣)~*');
      return;
    }
    // Set before entering, because the progress reports depend on it.
    GameConst.IsNewRole = Number(server.last_login_time) <= 0;
    if (GameConst.IsNewRole && !GameConst.IsNewAccount) DotPlatformUtils.loginDot(ELoginDotType.Dot10000);
    LoadCtrl.loginServer(server);
    this.hide();
  }
}
