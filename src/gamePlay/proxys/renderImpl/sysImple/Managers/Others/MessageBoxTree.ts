/*
 * Puts a question with one to three buttons before the player. `showMe` stores the text, labels
 * and handlers and opens the panel; the position of a button ties it to its label and its handler,
 * so all three lists must keep the same order.
 */
import { tongyongtishi3UI } from '#views';
import { ManagerBase } from '../../ManagerBase';
import { UIStage } from '../../UIStage';

type Handler = (() => void) | null;

/** Asks the player, with up to three answers. One without a label is not offered. */
export class MessageBoxTree extends ManagerBase<tongyongtishi3UI> {
  private _desc = '';
  private _labels: readonly string[] = [];
  private _handlers: readonly Handler[] = [];

  constructor() {
    super(tongyongtishi3UI);
  }

  showMe(
    desc: string,
    btn1: string,
    btn2 = '',
    btn3 = '',
    handle1: Handler = null,
    handle2: Handler = null,
    handle3: Handler = null,
  ): void {
    this._desc = desc;
    this._labels = [btn1, btn2, btn3];
    this._handlers = [handle1, handle2, handle3];
    this.openMe();
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    // Bound once with the index only, so a tap finds the handlers of the question shown at that
    // time.
    for (const [i, button] of this._buttons.entries()) button.on('click', this, () => this._answer(i));
  }

  protected override afterOpen(): void {
    this._ui.labDesc.text = this._desc;
    for (const [i, button] of this._buttons.entries()) {
      button.label = this._labels[i];
      // `showMe` fills missing labels with an empty text, which hides their buttons.
      button.visible = button.label !== '';
    }
  }

  private get _buttons() {
    const { btn1, btn2, btn3 } = this._ui;
    return [btn1, btn2, btn3];
  }

  /** The answer may ask the next question. */
  private _answer(index: number): void {
    // If it closed after the handler, a next question in this same box would vanish at once.
    this.closeMe();
    this._handlers[index]?.();
  }
}
