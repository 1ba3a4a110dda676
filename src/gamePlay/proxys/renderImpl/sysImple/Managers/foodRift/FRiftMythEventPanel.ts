/*
 * Lists the options of a wonder and sends the one chosen. The options are handed to meet, drawn in
 * afterOpen, and a selection goes through answer with its cost.
 */
import { SendMsgTools } from '#game';
import { dreamlandzi1UI } from '#views';
import { FRiftTaskType } from './crawlRules';
import { EncounterPanel } from './EncounterPanel';
import { FRiftTaskTpl } from './FRiftTaskTpl';

/** A small wonder: three things can be done about it. */
export class FRiftMythEventPanel extends EncounterPanel<dreamlandzi1UI> {
  constructor() {
    super(dreamlandzi1UI);
  }

  showEvent(subID: number, eventIndex: number, group: number): void {
    this.meet(subID, eventIndex, FRiftTaskTpl.options(FRiftTaskType.MYTH_EVENT, group));
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.listAction.on('select', this, this._choose);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    // Cleared at each opening, so that a choice made in an earlier event doesn't stay marked.
    this._ui.listAction.selectedIndex = -1;
    this._ui.listAction.array = [...this._options];
  }

  private _choose(index: number): void {
    const option = this._options[index];
    // An index of -1 finds no option, so clearing the selection can't send an answer. Once showRst
    // is set, further choices are ignored too.
    if (!option || this.showRst) return;
    // Who can't pay for it may choose another one.
    if (!this.answer(option.index, 0, option.cost)) this._ui.listAction.selectedIndex = -1;
    else if (option.tipMsg) SendMsgTools.message(option.tipMsg);
  }
}
