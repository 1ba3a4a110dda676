import type { ActFrameManager, Goal } from '#game';
import { ActivityType, GoalTab, SysRef } from '#game';
import { chaozhileichongUI } from '#views';

const SUPER_CHARGE = 4;

/** Gives for what is paid while the event runs. */
export class SuperCharge extends GoalTab<chaozhileichongUI> {
  /** Claimed before it opened: others keep their place. */
  protected had: ReadonlySet<number> | null = null;

  constructor(type: number = ActivityType.NEWSER, master: ActFrameManager = SysRef.newSerManager) {
    super(type, SUPER_CHARGE, master, chaozhileichongUI);
  }

  override get needsMoney(): boolean {
    return true;
  }

  /** Some are counted, but not shown. */
  override get goals(): readonly Goal[] {
    return super.goals.filter(({ tpl }) => !tpl.param3);
  }

  protected override afterOpen(): void {
    this.had = null;
    super.afterOpen();
  }

  protected override renderPanel(): void {
    this.had ??= new Set(super.goals.filter(({ hasGet }) => hasGet).map(({ tpl }) => tpl.id));
    super.renderPanel();
  }

  protected override placeOf({ tpl }: Goal): number {
    return Number(this.had?.has(tpl.id) ?? false);
  }
}
