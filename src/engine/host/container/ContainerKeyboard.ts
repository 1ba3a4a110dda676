import { stage } from '../../display/Stage';
import type { TextInput } from '../../text/TextInput';
import type { Keyboard } from '../Host';
import type { Container } from './Container';

/** Containers have a keyboard with a line of its own; the text input shows what is typed there. */
export class ContainerKeyboard implements Keyboard {
  private _input: TextInput | null = null;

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
      if (this._input) stage.focus = null;
    });
  }

  follow(input: TextInput | null): void {
    const before = this._input;
    this._input = input;
    if (before) this._container.hideKeyboard?.({});
    if (!input) return;
    this._container.showKeyboard?.({
      defaultValue: input.text,
      maxLength: input.maxChars || 1000,
      multiple: input.multiline,
      confirmHold: false,
      confirmType: 'done',
    });
  }

  private _read(value: string): void {
    const input = this._input;
    if (!input) return;
    input.type(value);
    if (input.text !== value) this._container.updateKeyboard?.({ value: input.text });
  }
}
