/*
 * Turns the server's answer about the player's bets into rows for a list. `openPanel` builds the
 * rows first and then either redraws the open panel or opens it, where `afterOpen` draws them.
 */
import type { BetRecord } from '#game';
import { ManagerBase, PeriodType, UIStage } from '#game';
import type { pbClMyAllBetInfo } from '#netData';
import { chapionship7UI } from '#views';

/** The player's bets, the latest first. */
export class QuizRecordPanel extends ManagerBase<chapionship7UI> {
  private _records: readonly BetRecord[] = [];

  constructor() {
    super(chapionship7UI);
  }

  openPanel({ betinfos }: pbClMyAllBetInfo): void {
    // Entries with a stake of 0 or without their fight drop out. Later fights have higher ids,
    // hence the descending order; rounds count from 0 here and from 1 in the text.
    this._records = betinfos
      .flatMap(({ betinfo, fightinfo }) => (betinfo?.betnum && fightinfo ? [{ betinfo, fightinfo }] : []))
      .sort((a, b) => Number(b.fightinfo.fightid) - Number(a.fightinfo.fightid))
      .map(({ betinfo: { betnum: amount, betside: side }, fightinfo: { left, period, right, round, winside } }) => ({
        where: `${PeriodType.getRacePeriod(period)} · ${PeriodType.getRoundPeriod(round + 1)}`,
        names: [left?.name ?? '', right?.name ?? ''],
        side,
        amount,
        winside,
      }));
    if (this.isOpen) this._render();
    else this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
  }

  protected override afterOpen(): void {
    this._render();
  }

  private _render(): void {
    this._ui.listRecord.array = [...this._records];
  }
}
