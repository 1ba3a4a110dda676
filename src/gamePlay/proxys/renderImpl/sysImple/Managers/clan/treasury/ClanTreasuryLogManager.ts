/*
 * Shows the treasury's log grouped by day, latest first. The caller hands in the logs it has on
 * opening; while the panel is open, newer ones from the server replace them.
 */
import { coverChat, ManagerBase, Time, UIStage } from '#game';
import type { pbClanTreasuryLog } from '#netData';
import { guild121UI } from '#views';
import { latestFirst, logLine } from './treasuryLog';

/** All that went in and out, by day. */
export class ClanTreasuryLogManager extends ManagerBase<guild121UI> {
  private _logs: readonly pbClanTreasuryLog[] = [];

  constructor() {
    super(guild121UI);
  }

  protected override initManager(): void {
    this.followOpen({ '6.1': this.closeMe, '6.128': ({ loginfos }) => this._show(loginfos) });
  }

  open(logs: readonly pbClanTreasuryLog[]): void {
    this._logs = [...logs];
    this.openMe();
  }

  private _show(logs: readonly pbClanTreasuryLog[]): void {
    this._logs = logs;
    this.renderPanel();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override preOpen(): void {
    // Paired with the call in `afterClose`, which lifts the cover again.
    coverChat(this, true);
  }

  protected override afterOpen(): void {
    this.renderPanel();
  }

  protected override afterClose(): void {
    coverChat(this, false);
  }

  renderPanel(): void {
    // Two lines on one day and one on the day before give five rows: day, line, line, day, line.
    // This relies on the sorted order, which keeps a day's logs together.
    const rows: { time: string; desc: string }[] = [];
    let shown = '';
    for (const log of latestFirst(this._logs)) {
      // `logtime` is in seconds, and months count from 0.
      const { date, month, year } = Time.toDayjs(log.logtime * 1000);
      const day = `${year}/${month + 1}/${date}`;
      const desc = logLine(log);
      // Skipped before the heading is added, so a day without any readable line gets none.
      if (!desc) continue;
      if (day !== shown) rows.push({ time: day, desc: '' });
      shown = day;
      rows.push({ time: '', desc });
    }
    this._ui.panelLogs.array = rows;
  }
}
