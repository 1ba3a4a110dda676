/*
 * Shows the map of one area and holds the state that its cells and the challenge panel read. The
 * server's list names the taken cells, and `renderPanel` merges it with the table so that each
 * position has an entry. Two countdowns run beside it, one for the player's protection and one for
 * the next try. Panels work on the cell tapped last through `index`, which the cell must set
 * before they open. While open, the map keeps asking for its area again.
 */
import type { PointerInput, Sprite } from '#engine';
import { Rectangle } from '#engine';
import {
  fromBytes,
  GamePlayTpl,
  IntroPanel,
  ItemTips,
  ItemTpl,
  keepMiddle,
  ManagerBase,
  RDBinder,
  RDType,
  SendMsgTools,
  StrTools,
  SysRef,
  Time,
  TimerCountMode,
  TimerServer,
  UIStage,
} from '#game';
import type { pbTerritoryCellSimpleInfo, pbTerritoryUIList } from '#netData';
import { xunbao5UI } from '#views';
import { AvoidPanel } from './AvoidPanel';
import type { DomainCell } from './DomainCell';
import { DomainGift } from './DomainGift';
import { DomainInfoTpl } from './DomainInfoTpl';
import { DomainTypePanel } from './DomainTypePanel';
import { DomainTypeTpl } from './DomainTypeTpl';
import { params } from './domainRules';
import { held } from './held';
import { neighbours } from './neighbours';
import type { ShownCell } from './shownCell';
import { isOwn } from './shownCell';

const RULES = 1022; // 1. 占领领地后会持续产出资源，攒满8到12小时便不再增加，记得来领。 2. 每…
/** Guide to the first cell. */
const FIRST_CELL = 3021;
/** Guide to what it brings. */
const FIRST_GAIN = 3022;
const texts = {
  open: 1861, // 未保护
  safe: 1864, // 保护中
  most: 1863, // 今日保护次数已用完
  full: 1862, // 次数已满
  noTime: 2580, // 保护时间：无&0&
  time: 2585, // 保护时间：&0&
  back: 2586, // &0&后恢复1次
};

/** The map of an area: ten cells along a vein of the earth. */
export class DomainListPanel extends ManagerBase<xunbao5UI> {
  private _list: pbTerritoryUIList | null = null;
  /**
   * Keyed by position, which starts from 1, so the box of a position is one lower in `_boxes`.
   */
  private _cells = new Map<number, ShownCell>();
  /**
   * 0 matches no cell, so `data` is null until one is tapped.
   */
  private _index = 0;
  /**
   * Follows the protection text: only `_showShelter` sets it, both on drawing and on each tick.
   */
  private _isProtect = false;
  /**
   * The hints now open, oldest first.
   */
  private _hints: Sprite[] = [];
  private readonly _shelter = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hour]:[mm]:[ss]');
  private readonly _recovery = new TimerServer(TimerCountMode.COUNT_DOWN, true, '[hh]:[mm]:[ss]');

  constructor() {
    super(xunbao5UI);
    // At zero an empty text goes on, which switches the line to its unprotected form. Ticks are
    // ignored while the panel is closed.
    this._shelter.timerListener = (ms, text) => this.isOpen && this._showShelter(ms > 0 ? text : '');
    this._recovery.timerListener = (ms, text) => this.isOpen && this._showRecovery(ms > 0 ? text : '');
  }

  protected override initManager(): void {
    this.followOpen({ itemCmdUpdateBagItem: this._renderItems });
  }

  // --- What cells and panels ask
  set index(pos: number) {
    this._index = pos;
  }
  /** The cell that was tapped last. */
  get data(): ShownCell | null {
    return this._cells.get(this._index) ?? null;
  }
  get isProtect(): boolean {
    return this._isProtect;
  }

  /** With `refresh` it only draws what is new. */
  showMe(list: pbTerritoryUIList, refresh = false): void {
    // A full call opens the panel, and `afterOpen` draws it; the list must be stored before either
    // way.
    this._list = list;
    if (refresh) this.renderPanel();
    else this.openMe();
  }

  /** Whether a cell is still held as the map shows it. */
  isEqual({ cellindex, headid, itemids, playername, snatchstarttime }: pbTerritoryCellSimpleInfo): boolean {
    const known = this._cells.get(cellindex);
    // A cell that is unknown or shown as empty counts as unchanged, so only cells drawn as held
    // can differ.
    if (!known || known.isnull) return true;
    // Names arrive as bytes and are decoded before they are compared. The start time also tells
    // apart two holdings by the same player.
    const isSame =
      fromBytes(known.playername) === fromBytes(playername) &&
      known.headid === headid &&
      known.snatchstarttime === snatchstarttime;
    // The order of items counts: 1, 2 against 2, 1 is a change.
    return isSame && known.itemids.length === itemids.length && itemids.every((id, i) => id === known.itemids[i]);
  }

  /** The player has left a cell. */
  refreshList(): void {
    const cell = this.data;
    // Does nothing unless the cell tapped last is the player's own, so a stranger's cell is not
    // emptied by mistake.
    if (!cell || !isOwn(cell)) return;
    this._cells.set(this._index, { isnull: true, data: cell.data });
    // Only this one box is redrawn: position 3 is `_boxes[2]`.
    this._boxes[this._index - 1].dataSource = this.data;
  }

  /** The first cell of all is a step of a guide. */
  checkGuide(): void {
    if (!SysRef.othersManager.checkGuide(FIRST_CELL)) return;
    // The next guide starts only with exactly one own cell on this map, so a second one does not
    // bring it up again.
    const own = [...this._cells.values()].filter(isOwn);
    if (own.length === 1) neighbours.guideManager?.pushGuide(FIRST_GAIN);
  }

  // --- The screen
  protected override initPanel(): void {
    const { _ui } = this;
    // The parameters are ids of table rows; the values found there are the ids of the two items.
    const [bell, ticket] = [params.bell, params.ticket].map((id) => GamePlayTpl.queryValueByID(id));
    UIStage.getMe().setFree(this);
    RDBinder.bindRD(_ui.imgTipRecord, RDType.DOMAIN_REC_2);
    _ui.imgMap.on('mousedown', this, this._pull);
    _ui.boxMap.on('resize', this, this._clip);
    // Called once by hand, as the event tells only of later changes in size.
    this._clip();
    _ui.imgIcon.dataSource = { dwBaseId: bell, dwCount: 1 };
    _ui.imgCostItem.resID = `${ItemTpl.queryByID(ticket)?.icon}.png`;
    _ui.imgCostItem.on('click', this, () => ItemTips.getMe().openId(ticket));
    _ui.boxTip.on('click', this, this._protect);
    _ui.imgArrow.on('click', this, () => this._turn(_ui.boxRecover));
    _ui.imgArrow1.on('click', this, () => this._turn(_ui.boxTipItem));
    // The hints start closed to agree with the empty `_hints`; `_turn` flips what it finds, so the
    // two must begin alike.
    _ui.boxRecover.visible = _ui.boxTipItem.visible = _ui.btnArrowClose.visible = false;
  }

  protected override afterOpen(): void {
    this.renderPanel();
    DomainTypePanel.getMe().closeMe();
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    if (this._list) SysRef.domainManager.askArea(this._list.areatype);
  }

  protected override afterClose(): void {
    // Both clocks stop with the panel; the next opening starts them again from the server's times.
    this._shelter.stopCount();
    this._recovery.stopCount();
  }

  protected override mouse_click({ target }: PointerInput): void {
    this.tapped(target.name, {
      btnEarn: () => SysRef.domainManager.showHeld(),
      btnFloor: () => DomainTypePanel.getMe().openByAreaType(this._list?.areatype ?? 0),
      btnIntrp: () => IntroPanel.getMe().showIntro(RULES),
      btnReport: () => DomainGift.getMe().showPanel(),
      // Closes the hint that has been open longest, so several taps close them one by one.
      btnArrowClose: () => this._hints[0] && this._turn(this._hints[0]),
      btnClose: () => {
        SysRef.domainManager.openMe();
        DomainTypePanel.getMe().openByAreaType(this._list?.areatype ?? 0);
      },
    });
  }

  private get _boxes(): DomainCell[] {
    const { box0, box1, box2, box3, box4, box5, box6, box7, box8, box9 } = this._ui;
    return [box0, box1, box2, box3, box4, box5, box6, box7, box8, box9];
  }

  renderPanel(): void {
    const { _list: list, _ui } = this;
    const info = SysRef.domainManager.myInfo;
    const area = DomainTypeTpl.queryByID(list?.areatype ?? 0);
    // Without the list, the player's own info or the area's row nothing is drawn, and the former
    // picture stays.
    if (!list || !info || !area) return;
    // Found by position, because the server's list need not hold each cell. Table rows without an
    // entry here become empty cells.
    const taken = new Map(list.infos.map((cell) => [cell.cellindex, cell]));
    this._cells = new Map(
      DomainInfoTpl.ofArea(area.id).map((data): [number, ShownCell] => {
        const cell = taken.get(data.pos);
        if (!cell) return [data.pos, { isnull: true, data }];
        const shown = { ...cell, data };
        // An own cell without a time of its own takes the player's overall protection, so the map
        // marks it as protected too. A stranger's stays at 0.
        const protectendtime = cell.protectendtime || (isOwn(shown) ? info.crossprotectendtime : 0);
        return [data.pos, { ...shown, protectendtime }];
      }),
    );
    // Box 0 shows position 1 and box 9 position 10; a position missing from the table clears its
    // box.
    for (const [i, box] of this._boxes.entries()) box.dataSource = this._cells.get(i + 1) ?? null;
    _ui.imgMap.skin = `ui/common/${area.res}`;
    _ui.labName.text = area.name;
    _ui.labFree.text = `${info.curchallengecount}`;
    this._renderItems();
    this._renderTimes(info);
  }

  private _renderTimes(info: NonNullable<typeof SysRef.domainManager.myInfo>): void {
    const { challengecountlastchangetime: since, crossprotectendtime, curchallengecount } = info;
    // Server times are in seconds, the clock in milliseconds; nothing left or less means
    // unprotected.
    const left = crossprotectendtime * 1000 - Time.nowMs;
    if (left > 0) this._shelter.startCount(left);
    else {
      this._shelter.stopCount();
      this._showShelter('');
    }
    // Tries recover only below the maximum and with a known last change. If that was at 1000 and
    // recovery takes 3600, then at 1600 the clock starts from 3000 seconds. A moment already past
    // starts it at 0, not below.
    if (curchallengecount < GamePlayTpl.queryValueByID(params.challenges) && since)
      this._recovery.startCount(Math.max(0, (since + GamePlayTpl.queryValueByID(params.recovery)) * 1000 - Time.nowMs));
    else {
      this._recovery.stopCount();
      this._showRecovery('');
    }
  }

  private _showShelter(left: string): void {
    const { getLocalText } = StrTools;
    // The challenge panel reads this flag to warn that an attack gives up the protection, so it
    // must change together with the text.
    this._isProtect = left !== '';
    this._ui.htmlProtect.innerHTML = left ? getLocalText(texts.time, [left]) : getLocalText(texts.noTime, ['']);
    this._ui.labState.text = getLocalText(left ? texts.safe : texts.open);
  }

  private _showRecovery(left: string): void {
    this._ui.htmlTime.innerHTML = left ? StrTools.getLocalText(texts.back, [left]) : StrTools.getLocalText(texts.full);
  }

  private _renderItems(): void {
    const { labCnt, labCostItem } = this._ui;
    labCnt.text = `x${held(params.bell)}`;
    labCostItem.text = `${held(params.ticket)}`;
  }

  private _protect(event: PointerInput): void {
    // Keeps the tap from reaching the elements around the box as well.
    event.stopPropagation();
    // A player who has used up the day's protections is told so before the bell panel can open.
    if (SysRef.domainManager.isMaxProtect) SendMsgTools.messageLocalText(texts.most);
    else AvoidPanel.getMe().openMe();
  }

  /** Shows a hint or hides it; those that are open close one after the other. */
  private _turn(hint: Sprite): void {
    hint.visible = !hint.visible;
    // Taken out first and put back at the end only if visible, so a hint is never listed twice and
    // one opened again counts as the newest.
    this._hints = this._hints.filter((each) => each !== hint);
    if (hint.visible) this._hints.push(hint);
    // The close button shows as long as one hint is open.
    this._ui.btnArrowClose.visible = this._hints.length > 0;
  }

  private _clip(): void {
    keepMiddle(this._ui.imgMap, this._ui.boxMap);
  }

  private _pull(): void {
    const { boxMap, imgMap } = this._ui;
    // A map 1600 high in a frame of 1000 leaves 600, so it can be dragged between -600 and 0. A
    // map lower than its frame gets 0 and stays put. The width of 0 allows no move sideways.
    const room = Math.max(0, imgMap.height - boxMap.height);
    imgMap.startDrag({ area: new Rectangle(0, -room, 0, room), inertia: true, elasticDistance: 0, elasticTime: 300 });
  }
}
