import type { LeftToday } from '#game';
import { afterTables, ModeHub, neighboursOf, RDType } from '#game';
import { secretterritoryUI } from '#views';
import { TrainingTpl } from './TrainingTpl';

/** What the hub asks of a mode. */
interface Mode {
  readonly leftToday?: LeftToday | null;
}

const neighbours = neighboursOf<{ readonly bossCaveManager?: { openAssistFight(bossId: string): void } }>();

/** The field of trials: a door to each mode against monsters. */
export class TrainingManager extends ModeHub<secretterritoryUI> {
  static override readonly FUN_ID = 62;
  private readonly _modes = new Map<number, { readonly man: Mode; readonly rdType: number }>();
  /** A friend waits for help against this beast. */
  private _bossId = '';
  private _isOpenAssistFight = false;

  constructor() {
    super(secretterritoryUI);
  }

  protected override initManager(): void {
    super.initManager();
    this.follow({ '2.47': afterTables(() => this.lights(RDType.ENTRY_INS)) });
  }

  protected get entries(): readonly TrainingTpl[] {
    return TrainingTpl.inOrder;
  }

  get isOpenAssistFight(): boolean {
    return this._isOpenAssistFight;
  }

  /** Each mode names itself, with the red dot of its door. */
  registerSysMan(funID: number, man: Mode, rdType: number): void {
    this._modes.set(funID, { man, rdType });
    if (this.isOpen) this.redraw();
  }

  override dotOf(funID: number): number | undefined {
    return this.getRDType(funID);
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

  protected override afterOpen(): void {
    super.afterOpen();
    if (this._isOpenAssistFight) neighbours.bossCaveManager?.openAssistFight(this._bossId);
  }

  protected override afterClose(): void {
    super.afterClose();
    this._isOpenAssistFight = false;
  }
}
