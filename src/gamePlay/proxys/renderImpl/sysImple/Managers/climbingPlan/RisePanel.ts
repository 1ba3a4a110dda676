import type { ActivitySubTpl as SubTpl } from '#game';
import {
  ActivityMainTpl,
  ActivitySubTpl,
  canClaim,
  ManagerBase,
  MyLogicData,
  RDBinder,
  RestTime,
  restTimeOf,
  SendMsgTools,
  SysRef,
  Texts,
  TplTable,
} from '#game';
import type { stQueryDetailOAInfo_RET } from '#netData';
import { panshengjihua1UI } from '#views';
import type { RiseDay, RiseTask, RiseTier } from './climb';
import { fillOf, taskOf, tiersOf } from './climb';

/** The track of gifts; all other sub types are days. */
const TRACK = 5;
/** Red dots of the task tabs, and that of the whole. */
const TABS = [321, 322, 323, 324] as const;
const WHOLE = 320;
const POINTS = 0;
/** The bar ends below the middle of the last gift. */
const LEAD = -0.5;

/** Tasks by days, and gifts for the points that they bring. */
export class RisePanel extends ManagerBase<panshengjihua1UI> {
  /** Counters of the server, by what they count. */
  private readonly _data = new Map<number, number>();
  /** The state of each entry, by its row. */
  private readonly _infos = new Map<number, stQueryDetailOAInfo_RET>();
  /** The day on show. */
  private _selectIndex = -1;
  private readonly _rest = new RestTime();

  constructor() {
    super(panshengjihua1UI);
  }

  protected override initManager(): void {
    this.setMasterManager(SysRef.riseManager);
    this.follow({
      '13.41': ({ infos }) => {
        for (const { conditiontype, data } of infos) this._data.set(conditiontype, data);
        if (this.isOpen) this._render();
      },
      '28.22': (info) => {
        if (info.thecode !== 0 || ActivityMainTpl.queryByID(info.subid)?.type !== this._type) return;
        this._infos.set(info.subid, info);
        if (this.isOpen) this._render();
      },
    });
    this.followOpen({ '28.12': ({ code }) => code === 0 && this._ask(), '28.20': this._render, '28.202': this._ask });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    const { btnLast, btnNext, imgTipTab0, imgTipTab1, imgTipTab2, imgTipTab3, listDay, tabType } = _ui;
    for (const [i, dot] of [imgTipTab0, imgTipTab1, imgTipTab2, imgTipTab3].entries()) RDBinder.bindRD(dot, TABS[i]);
    listDay.on('select', this, this.selectChange);
    tabType.on('select', this, this._showTasks);
    btnLast.on('click', this, () => this.selectChange(this._selectIndex - 1));
    btnNext.on('click', this, () => this.selectChange(this._selectIndex + 1));
  }

  protected override afterOpen(): void {
    this._selectIndex = this._days.findLastIndex(({ open }) => open);
    this._ui.tabType.selectedIndex = 0;
    this._ask();
    this._render();
    this.onceClosed(() => this._rest.stop());
  }

  override beTop(): void {
    this._ask();
  }

  /** Shows another day, if it has come. */
  selectChange(index: number): void {
    const day = this._days[index];
    if (!day || index === this._selectIndex) return;
    if (day.open) {
      this._selectIndex = index;
      this._ui.tabType.selectedIndex = 0;
      this._ask();
    } else SendMsgTools.messageLocalText(Texts.EVENT_CLOSED);
    this._render();
  }

  private get _type(): number {
    return SysRef.riseManager.MainId;
  }
  private get _rows(): readonly ActivityMainTpl[] {
    return TplTable.getTbl(ActivityMainTpl)
      .getFlattenList()
      .filter(({ type }) => type === this._type);
  }
  private get _track(): ActivityMainTpl | null {
    return this._rows.find(({ subType }) => subType === TRACK) ?? null;
  }
  private get _days(): RiseDay[] {
    const { riseManager } = SysRef;
    return this._rows
      .filter(({ subType }) => subType !== TRACK)
      .map((tpl) => ({
        tpl,
        open: riseManager.isSubOpen(tpl.type, tpl.subType),
        tip: riseManager.getSubTip(tpl.type, tpl.subType),
      }));
  }

  private _ask(): void {
    if (!this.isOpen) return;
    for (const row of [this._track, this._days[this._selectIndex]?.tpl])
      if (row) this.sendRpcNotice('28.21', { mainid: row.type, subid: row.mainID });
    this.sendRpcNotice('13.41', { infos: [] });
  }

  /** What the server has said of the day on show. */
  private get _day(): stQueryDetailOAInfo_RET | undefined {
    return this._infos.get(this._days[this._selectIndex]?.tpl.mainID ?? 0);
  }
  private get _tasks(): RiseTask[] {
    const info = this._day;
    if (!info) return [];
    const countOf = ({ param2 }: SubTpl): number => this._data.get(param2) ?? 0;
    return ActivitySubTpl.queryByMainID(info.subid).map((tpl) => taskOf(tpl, info, countOf(tpl)));
  }
  private get _tiers(): RiseTier[] {
    const info = this._infos.get(this._track?.mainID ?? 0);
    return info ? tiersOf(ActivitySubTpl.queryByMainID(info.subid), info, this._data.get(POINTS) ?? 0) : [];
  }

  private _render(): void {
    const { _ui } = this;
    const days = this._days;
    _ui.listDay.array = days;
    if (_ui.listDay.selectedIndex !== this._selectIndex) _ui.listDay.selectedIndex = this._selectIndex;
    _ui.btnLast.disabled = !days[this._selectIndex - 1];
    _ui.btnNext.disabled = !days[this._selectIndex + 1];
    const tiers = this._tiers;
    const goals = tiers.map(({ tpl }) => tpl.param1);
    const points = this._data.get(POINTS) ?? 0;
    _ui.listRwd.array = tiers;
    const reached = goals.length ? fillOf(points, goals, LEAD) : 0;
    // The last gift stands before its end.
    _ui.proRwd.value = reached < 1 ? reached * (1 + LEAD / goals.length) : 1;
    _ui.labProRwd.text = goals.length ? `${points}/${goals.at(-1)}` : '';
    const info = this._infos.get(this._track?.mainID ?? 0);
    if (info) this._rest.show(_ui.labTickAct, restTimeOf(info, MyLogicData.data.srvSysSec));
    this._showTasks();
    this._checkTip();
  }

  /** Of the chosen tab: what is claimed comes last. */
  private _showTasks(): void {
    const tab = this._ui.tabType.selectedIndex + 1;
    this._ui.listTask.array = this._tasks
      .filter(({ tpl }) => tpl.tabBgRes === tab)
      .sort((a, b) => Number(a.hasGet) - Number(b.hasGet) || a.tpl.id - b.tpl.id);
    // Before the server has told of the day, its words for an empty list would be untrue.
    this._ui.listTask.visible = !!this._day;
  }

  private _checkTip(): void {
    const tasks = this._tasks.filter(canClaim);
    for (const [i, dot] of TABS.entries())
      RDBinder.sendTip(
        this,
        dot,
        tasks.some(({ tpl }) => tpl.tabBgRes === i + 1),
      );
    RDBinder.sendTip(this, WHOLE, this._days.some(({ tip }) => tip) || this._tiers.some(canClaim));
  }
}
