import { ManagerBase, SysRef, UIStage } from '#game';
import { juezhanchongtian11UI } from '#views';
import type { PeakCell } from './customizers';
import { PEAK_STATUS, PeakQuery } from './gradeRules';
import { roundName } from './peakView';

/** Stages whose single round is shown in two halves. */
const HALVES = ['上半区', '下半区'];
const MOST_PARTS = 3;

/** Who meets whom in the peak, stage by stage. */
export class JZJCTGroupPanel extends ManagerBase<juezhanchongtian11UI> {
  private _cells: readonly PeakCell[] = [];
  private _stage = 0;

  constructor() {
    super(juezhanchongtian11UI);
  }

  protected override initManager(): void {
    this.followOpen({
      '32.15': ({ info }) => {
        this._cells = info;
        this._renderParts();
      },
    });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabStage.on('select', this, this._ask);
    this._ui.tabPart.on('select', this, this._renderCells);
  }

  protected override afterOpen(): void {
    const { peakStatu = 0 } = SysRef.jzjctManager.topdata ?? {};
    const stage = Math.min(Math.max(peakStatu, PEAK_STATUS.FIGHT_128), PEAK_STATUS.FIGHT_FINAL);
    this._ui.tabStage.selectedIndex = stage - 1;
    this._ask();
  }

  private _ask(): void {
    this._stage = this._ui.tabStage.selectedIndex + 1;
    SysRef.jzjctManager._sendMsg(PeakQuery.GROUP, this._stage);
  }

  /** Its rounds, or the halves of the only one. */
  private get _parts(): readonly (readonly [name: string, cells: readonly PeakCell[]])[] {
    const rounds = [...new Set(this._cells.map(({ roundid }) => roundid))];
    if (rounds.length > 1)
      return rounds.map((round) => [roundName(round), this._cells.filter(({ roundid }) => roundid === round)]);
    if (!rounds.length || this._stage === PEAK_STATUS.FIGHT_FINAL) return [[roundName(1), this._cells]];
    return HALVES.map((name, half) => [name, this._cells.filter(({ belongtype }) => belongtype === half)]);
  }

  private _renderParts(): void {
    const { tabPart } = this._ui;
    const parts = this._parts;
    for (let i = 0; i < MOST_PARTS; i++) {
      tabPart.items[i].visible = i < parts.length;
      tabPart.items[i].label = parts[i]?.[0] ?? '';
    }
    tabPart.selectedIndex = Math.min(tabPart.selectedIndex, parts.length - 1);
    this._renderCells();
  }

  private _renderCells(): void {
    this._ui.listMatch.array = [...(this._parts[this._ui.tabPart.selectedIndex]?.[1] ?? [])];
  }
}
