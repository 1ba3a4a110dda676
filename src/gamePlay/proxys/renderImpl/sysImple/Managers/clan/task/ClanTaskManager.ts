/*
 * Keeps the player's guild activity as the server last told it, and derives from it the level, the
 * task list, the tip for rewards and the attributes that heroes gain. A task message replaces the
 * whole state, then updates attributes and tip, then both panels. A change of guild updates
 * attributes and tip alone. Until the first message the getters answer with level 1 and no
 * progress.
 */
import { AttrType, BitTools, CardTool, ManagerBase, RDBinder, RDType, StrTools, SysRef, Texts, UIStage } from '#game';
import type { stSyncGuildTaskData } from '#netData';
import { guildrenwuUI } from '#views';
import { ClanActRwdPanel } from './ClanActRwdPanel';
import { ClanActUpTpl } from './ClanActUpTpl';
import { ClanTaskTpl } from './ClanTaskTpl';

/** A task and how far the player is. */
export interface ClanTask {
  readonly desc: string;
  readonly icon: string;
  readonly rwd: number;
  readonly num: number;
  readonly actID: number;
  readonly srvData: number;
  readonly unFinish: boolean;
}

/** What the player does for the guild today, and the level that this leads to. */
export class ClanTaskManager extends ManagerBase<guildrenwuUI> {
  private _info: stSyncGuildTaskData | null = null;
  /** The level that heroes have now; 0 without a guild. */
  private _grown = 0;

  constructor() {
    super(guildrenwuUI);
  }

  protected override initManager(): void {
    this.follow({ '6.116': this._told, clanupdated: this._membership, '6.1': this.closeMe });
    // A callback, so the level and the guild are read when attributes are summed. Without a guild,
    // or without a row for the level, it adds nothing.
    CardTool.bindBounsAttrByID(() =>
      SysRef.myClanData?.ClanId ? (ClanActUpTpl.queryByID(this.level)?.attrs ?? []) : [],
    );
  }

  /** Of the player's activity; it begins at 1. */
  get level(): number {
    // `||` rather than `??`, so a level of 0 also counts as 1.
    return this._info?.val?.itemid || 1;
  }
  get points(): number {
    return Number(this._info?.val?.itemcount ?? 0);
  }
  /**
   * Open tasks come first and finished ones last, each group in table order: with orders 1, 2, 3
   * and the first finished, the list runs 2, 3, 1. Tasks are counted by `type`, so two rows of one
   * type share a count. `toSorted` copies, which leaves the table's own list as it is.
   */
  get tasks(): ClanTask[] {
    const counts = new Map(this._info?.log.map(({ itemcount, itemid }) => [itemid, Number(itemcount)]));
    const tasks = ClanTaskTpl.queryAll()
      .toSorted((a, b) => a.order - b.order)
      .map(({ actID, desc, icon, num, rwd, type }) => {
        const srvData = counts.get(type) ?? 0;
        return { actID, desc, icon, num, rwd, srvData, unFinish: srvData < num };
      });
    return [...tasks.filter(({ unFinish }) => unFinish), ...tasks.filter(({ unFinish }) => !unFinish)];
  }
  get progress(): { readonly done: number; readonly all: number } {
    const { tasks } = this;
    return { done: tasks.filter(({ unFinish }) => !unFinish).length, all: tasks.length };
  }

  /** The reward of that level is taken. */
  isGotted(id: number): boolean {
    // `prize` holds one bit for each level's id; before the first message it reads as 0, nothing
    // taken.
    return BitTools.getBitBoolean(Number(this._info?.prize ?? 0), id);
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFriend(this, SysRef.clanManager);
    RDBinder.bindRD(_ui.imgTipRwd, RDType.CLAN_TASK);
    _ui.btnRwd.on('click', this, () => ClanActRwdPanel.getMe().openMe());
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  renderPanel(): void {
    if (!this.isOpen) return;
    const { _ui, level } = this;
    const row = ClanActUpTpl.queryByID(level);
    // The last level has no next row and shows a full bar. Below it, 30 points at a cost of 120
    // read 30/120 and fill a quarter.
    const next = ClanActUpTpl.queryByID(level + 1);
    _ui.labLevel.text = StrTools.getLocalText(Texts.LEVEL, [level]);
    _ui.labPoints.text = next && row ? `${this.points}/${row.cost}` : '已满级';
    _ui.barPoints.value = next && row ? this.points / row.cost : 1;
    _ui.labAttrs.text = (row?.attrs ?? [])
      .map(({ type, value }) => `${AttrType.toName(type, false)} +${AttrType.toStr(type, value)}`)
      .join('　');
    _ui.listTask.array = this.tasks;
  }

  private _told(info: stSyncGuildTaskData): void {
    // Must come first, as all the calls below read it.
    this._info = info;
    this._membership();
    this.renderPanel();
    ClanActRwdPanel.getMe().refresh();
  }

  /** Without a guild there is nothing to take. */
  private _membership(): void {
    this._growth();
    // A reward is due once its level is reached and its bit is not set: at level 3 with 1 and 2
    // taken, level 3 lights the tip.
    const isDue = ClanActUpTpl.queryAll().some(({ id, lev }) => lev <= this.level && !this.isGotted(id));
    RDBinder.sendTip(this, RDType.CLAN_TASK, !!this._info && isDue && SysRef.myClanData.ClanId !== 0);
  }

  /** What the guild adds to heroes has changed. */
  private _growth(): void {
    // Joining, leaving or a new level changes this number. Other messages leave it equal, which
    // spares heroes a recalculation each time.
    const grown = SysRef.myClanData.ClanId ? this.level : 0;
    if (grown === this._grown) return;
    this._grown = grown;
    CardTool.allAttrsChanged();
  }
}
