/*
 * Puts a question's options on show and reveals the result after an answer. Rows start with
 * showRst false; a choice that answer accepts rebuilds them with showRst true.
 */
import { SendMsgTools } from '#game';
import { dreamlandziUI } from '#views';
import { FRiftTaskType } from './crawlRules';
import { EncounterPanel } from './EncounterPanel';
import { FRiftTaskTpl } from './FRiftTaskTpl';

/** A question, with four answers. */
export class FRiftQuestPanel extends EncounterPanel<dreamlandziUI> {
  constructor() {
    super(dreamlandziUI);
  }

  showQuest(subID: number, eventIndex: number, group: number): void {
    this.meet(subID, eventIndex, FRiftTaskTpl.options(FRiftTaskType.QUESTION, group));
  }

  protected override initPanel(): void {
    super.initPanel();
    this._ui.listAnswers.on('select', this, this._choose);
  }

  protected override afterOpen(): void {
    super.afterOpen();
    this._ui.listAnswers.selectedIndex = -1;
    this._ui.listAnswers.array = this._options.map((tpl) => ({ tpl, showRst: false }));
  }

  private _choose(index: number): void {
    const option = this._options[index];
    // The option's own index is sent, not its place in the list. If answer refuses, the rows stay
    // unrevealed and no tip appears.
    if (!option || !this.answer(option.index)) return;
    this._ui.listAnswers.array = this._options.map((tpl) => ({ tpl, showRst: true }));
    if (option.tipMsg) SendMsgTools.message(option.tipMsg);
  }
}
