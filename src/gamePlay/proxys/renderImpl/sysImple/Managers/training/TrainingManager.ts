import { timer } from '#engine';
import type { LeftToday } from '#game';
import {
  afterTables,
  beginAtRed,
  GameAction,
  lightedBy,
  ManagerBase,
  neighboursOf,
  RDType,
  SysRef,
  waitBehind,
} from '#game';
import { secretterritoryUI } from '#views';
import { TrainingTpl } from './TrainingTpl';

/** Ms after which it looks again: seasons end by the clock. */
const LOOKS_AGAIN = 20_000;

/** What the hub asks of a mode. */
interface Mode {
  readonly leftToday?: LeftToday | null;
}

const neighbours = neighboursOf<{ readonly bossCaveManager?: { openAssistFight(bossId: string): void } }>();

/** The field of trials: a door to each mode against monsters. */
export class TrainingManager extends ManagerBase<secretterritoryUI> {
  static override readonly FUN_ID = 62;
  private readonly _modes = new Map<number, { readonly man: Mode; readonly rdType: number }>();
  /** A friend waits for help against this beast. */
  private _bossId = '';
  private _isOpenAssistFight = false;

  constructor() {
    super(secretterritoryUI);
  }

  protected override initManager(): void {
    this.follow({ '2.47': afterTables(this._light) });
    this.followOpen({ masterLevelChange: this._redraw, '28.29': this._redraw });
  }

  get isOpenAssistFight(): boolean {
    return this._isOpenAssistFight;
  }

  /** Each mode names itself, with the red dot of its door. */
  registerSysMan(funID: number, man: Mode, rdType: number): void {
    this._modes.set(funID, { man, rdType });
    if (this.isOpen) this._redraw();
  }

  getRDType(funID: number): number | undefined {
    return this._modes.get(funID)?.rdType;
  }

  leftToday(funID: number): LeftToday | null {
    return this._modes.get(funID)?.man.leftToday ?? null;
  }

  /** Leads on to the nest where a friend asked for help. */
  openAssistFight(bossId: string): void {
    this._bossId = bossId;
    this._isOpenAssistFight = true;
    this.openMe();
  }

  protected override initPanel(): void {
    const { listRifts } = this._ui;
    listRifts.on('select', this, this._enter);
    listRifts.array = TrainingTpl.inOrder;
    waitBehind(this, TrainingTpl.inOrder);
  }

  private _light(): void {
    lightedBy(RDType.ENTRY_INS, TrainingTpl.inOrder, (funID) => this.getRDType(funID));
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._redraw();
    beginAtRed(this._ui.listRifts, TrainingTpl.inOrder, (funID) => this.getRDType(funID));
    timer.loop(LOOKS_AGAIN, this, this._redraw);
    if (this._isOpenAssistFight) neighbours.bossCaveManager?.openAssistFight(this._bossId);
  }

  protected override afterClose(): void {
    super.afterClose();
    timer.clear(this, this._redraw);
    this._isOpenAssistFight = false;
  }

  /** Whoever comes back from a mode may have used up its tries. */
  override beTop(): void {
    if (this.isOpen) this._redraw();
  }

  private _redraw(): void {
    this._ui.listRifts.refresh();
  }

  private _enter(index: number): void {
    const { listRifts } = this._ui;
    const mode = listRifts.array[index];
    if (!mode) return;
    // The same door can be tapped again.
    listRifts.selectedIndex = -1;
    if (SysRef.funcopenManager.panelCanOpen(mode.funID)) GameAction.doAction(mode.chosenAct);
  }
}
