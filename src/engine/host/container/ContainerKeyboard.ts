import { stage } from '../../display/Stage';
import type { TextInput } from '../../text/TextInput';
import { timer } from '../../time/Timer';
import type { Keyboard } from '../Host';
import type { Container } from './Container';

/** Ms after which a keyboard counts as closed, though the container has not said so. */
const PATIENCE = 500;

/** Containers have a keyboard with a line of its own; the text input shows what is typed there. */
export class ContainerKeyboard implements Keyboard {
  private _input: TextInput | null = null;
  /** The one before is closing: only then the next can open. */
  private _closes = false;

  constructor(private readonly _container: Container) {
    _container.onKeyboardInput?.(({ value }) => this._read(value));
    _container.onKeyboardConfirm?.(({ value }) => {
      this._read(value);
      const input = this._input;
      if (!input || input.multiline) return;
      stage.focus = null;
      input.emit('enter');
    });
    _container.onKeyboardComplete?.(() => {
      if (this._closes) this._closed();
      else if (this._input) {
        // There is nothing left to close.
        this._input = null;
        stage.focus = null;
      }
    });
  }

  follow(input: TextInput | null): void {
    const before = this._input;
    this._input = input;
    if (before) {
      this._closes = true;
      timer.once(PATIENCE, this, this._closed);
      this._container.hideKeyboard?.({});
    } else if (!this._closes) this._open();
  }

  private _closed(): void {
    timer.clear(this, this._closed);
    this._closes = false;
    this._open();
  }

  private _open(): void {
    const input = this._input;
    if (!input) return;
    this._container.showKeyboard?.({
      defaultValue: input.text,
      maxLength: input.maxChars || 1000,
      multiple: input.multiline,
      confirmHold: false,
      confirmType: 'done',
      // The next tap asks for it again.
      fail: () => {
        if (this._input !== input) return;
        this._input = null;
        stage.focus = null;
      },
    });
  }

  private _read(value: string): void {
    const input = this._input;
    if (!input || this._closes) return;
    input.type(value);
    if (input.text !== value) this._container.updateKeyboard?.({ value: input.text });
  }
}
