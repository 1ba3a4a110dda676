/*
 * Draws one place on the area map and answers a tap on it. Setting `dataSource` redraws everything
 * and restarts the clock, which counts up from the moment the cell was taken until its limit. A
 * tap first tells the map which position was meant, then opens the panel that fits an empty cell,
 * an own cell or a stranger's.
 */
import type { Label } from '#engine';
import { Box } from '#engine';
import { FeatureTool, fromBytes, ItemTool, SysRef, Time, TimerCountMode, TimerServer } from '#game';
import { DomainChaPanel } from './DomainChaPanel';
import { DomainListPanel } from './DomainListPanel';
import { DomainOperType } from './DomainOperType';
import { MyDomainPanel } from './MyDomainPanel';
import type { ShownCell } from './shownCell';
import { isOwn } from './shownCell';

const CLOCK = '[hour]:[mm]:[ss]';
const SIDE = 106;
const RIM = 8;

/** A place on the map of an area. */
export class DomainCell extends Box<ShownCell | null> {
  private readonly _timer = new TimerServer(TimerCountMode.COUNT_FORWARD, true, CLOCK, this);

  protected override onAwake(): void {
    super.onAwake();
    this.on('click', this, this._tapped);
    // `max` is in seconds and the clock in milliseconds, so a limit of 28800 stops it at
    // 28,800,000. A box without data counts as a limit of 0 and stops at once.
    this._timer.timerListener = (ms, text) => {
      if (ms >= (this.dataSource?.data.max ?? 0) * 1000) this._timer.stopCount();
      if (DomainListPanel.getMe().isOpen) this._time.text = text;
    };
  }

  override get dataSource(): ShownCell | null {
    return super.dataSource;
  }
  override set dataSource(cell: ShownCell | null) {
    super.dataSource = cell;
    // Stopped before the check for null, or the clock of the former cell would go on writing into
    // a box that is now empty.
    this._timer.stopCount();
    if (!cell) return;
    const info = this.nodes.info;
    this.nodes.domainName.text = cell.data.name;
    this.nodes.noHost.visible = !!cell.isnull;
    info.visible = !cell.isnull;
    const gains = this.nodes.listRwd;
    gains.array = cell.isnull ? [] : ItemTool.srv2Client(cell.itemids.map((itemid) => ({ itemid, itemcount: 1 })));
    // Each gain takes its side and one gap: two gains with a gap of 4 would give 2 × 110 + 8 =
    // 228.
    gains.width = gains.array.length * (SIDE + gains.spaceX) + RIM;
    info.nodes.state.visible = !cell.isnull && cell.protectendtime * 1000 > Time.nowMs;
    this._time.text = '';
    if (cell.isnull) return;
    FeatureTool.setPortrait(info.nodes.imgIcon, info.nodes.head, cell.headid, cell.headframeid);
    info.nodes.name.text = fromBytes(cell.playername);
    const passed = Time.since(cell.snatchstarttime);
    const most = cell.data.max * 1000;
    // A cell past its limit shows the limit itself and starts no clock.
    if (passed >= most) this._time.text = TimerServer.formatByMiniSec(CLOCK, most, true);
    else this._timer.startCount(passed);
  }

  private get _time(): Label {
    return this.nodes.info.nodes.time;
  }

  private _tapped(): void {
    const cell = this.dataSource;
    if (!cell) return;
    const { pos, type } = cell.data;
    // Must come first, since the map's `data` and `refreshList` work on this position.
    DomainListPanel.getMe().index = pos;
    // An empty cell needs no more data than the map has; a stranger's is asked of the server
    // first.
    if (cell.isnull) DomainChaPanel.getMe().showMe(cell);
    else if (isOwn(cell)) MyDomainPanel.getMe().showMe(SysRef.domainManager.allDomain);
    else SysRef.sendRpcNotice('31.59', { opttype: DomainOperType.REQ_INFO, areatype: type, cellindex: pos });
  }
}
