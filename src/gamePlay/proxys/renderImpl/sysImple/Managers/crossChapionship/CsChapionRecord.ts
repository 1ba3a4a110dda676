import type { stReturnCrsChampionGuesslog } from '#netData';
import { kuafuguanjunsai4UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';
import { PeriodType } from '../chapionship/PeriodType';
import type { BetRecord } from '../chapionship/QuizRecordBox';
import { CsPeriodType } from './CsPeriodType';
import { nameOfSide } from './sides';

/** Whom the player has backed in a knockout between servers, the latest first. */
export class CsChapionRecord extends ManagerBase<kuafuguanjunsai4UI> {
  private _data: stReturnCrsChampionGuesslog | null = null;
  private _isTruga = false;

  constructor() {
    super(kuafuguanjunsai4UI);
  }

  /** In the champion contest nobody stakes anything. */
  openPanel(data: stReturnCrsChampionGuesslog, isTruga = false): void {
    this._data = data;
    this._isTruga = isTruga;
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
    const logs = (this._data?.logs ?? []).filter(({ nVal }) => nVal || this._isTruga);
    const records = logs
      .toSorted((a, b) => Number(b.stLog?.battleTmpId) - Number(a.stLog?.battleTmpId))
      .flatMap(({ nVal: amount, side, stLog }): BetRecord[] => {
        if (!stLog) return [];
        const { leftSide, rightSide, round, stage, winside } = stLog;
        const where = `${CsPeriodType.getRoundDesc(stage)} · ${PeriodType.getRoundPeriod(round)}`;
        return [{ where, names: [nameOfSide(leftSide), nameOfSide(rightSide)], side, amount, winside }];
      });
    this._ui.listRecord.array = records;
    this._ui.imgNull.visible = !records.length;
  }
}
