import { stage } from '../../display/Stage';
import type { TextInput } from '../../text/TextInput';
import { cssFont } from '../../text/textWidths';
import { mainLoop } from '../../time/MainLoop';

/** Page pixels between the field and a keyboard that would cover it. */
const OVER_KEYBOARD = 12;

/** The code of keys that choose a word. Safari has ended that by the time it tells of the key. */
const COMPOSING = 229;

/** Lays a field of the page over the text input that has the focus: with it come keyboard, selection and the ways to write Chinese. */
export class PageField {
  private _input: TextInput | null = null;
  private _field: HTMLInputElement | HTMLTextAreaElement | null = null;
  private _composing = false;
  /** So many page pixels the game has moved up. */
  private _lifted = 0;

  constructor(private readonly _canvas: HTMLCanvasElement) {
    // A tap beside the field ends typing, also where the page keeps the focus.
    window.addEventListener(
      'pointerdown',
      ({ target }) => {
        if (this._field && target !== this._field) stage.focus = null;
      },
      true,
    );
    // The keyboard has gone. Not before: the tap that ended typing would miss what it was meant for.
    const resized = (): void => {
      if (this._field) return;
      this._lift(0);
      // Where the keyboard lies over the page, the browser has moved that.
      if (window.visualViewport) window.scrollTo(0, 0);
    };
    window.addEventListener('resize', resized);
    window.visualViewport?.addEventListener('resize', resized);
  }

  follow(input: TextInput | null): void {
    const old = this._field;
    // What is still being written counts as it stands: phones end a word only when the next one begins.
    if (this._composing && this._input && old) {
      this._composing = false;
      this._read(this._input, old);
    }
    if (this._input) this._input.covered = false;
    this._input = input;
    this._field = null;
    old?.remove();
    mainLoop.off('frame', this, this._place);
    if (!input) return;
    input.covered = true;
    this._field = this._make(input);
    this._place();
    mainLoop.on('frame', this, this._place);
    // At once: phones open the keyboard only while they answer a tap.
    this._field.focus();
  }

  private _make(input: TextInput): HTMLInputElement | HTMLTextAreaElement {
    const field = document.createElement(input.multiline ? 'textarea' : 'input');
    if (field instanceof HTMLInputElement) field.type = input.password ? 'password' : 'text';
    field.value = input.text;
    field.placeholder = input.prompt;
    field.autocomplete = 'off';
    field.spellcheck = false;
    Object.assign(field.style, {
      position: 'fixed',
      boxSizing: 'border-box',
      margin: '0',
      border: 'none',
      outline: 'none',
      resize: 'none',
      background: 'transparent',
      color: input.color,
      textAlign: input.align,
      transformOrigin: '0 0',
    });
    const read = (): void => this._read(input, field);
    field.addEventListener('input', read);
    field.addEventListener('compositionstart', () => {
      this._composing = true;
    });
    field.addEventListener('compositionend', () => {
      this._composing = false;
      read();
    });
    field.addEventListener('keydown', (event) => {
      const { isComposing, key, keyCode } = event as KeyboardEvent;
      if (key === 'Enter' && !isComposing && keyCode !== COMPOSING && !input.multiline) input.emit('enter');
    });
    field.addEventListener('blur', () => {
      if (this._field === field) stage.focus = null;
    });
    document.body.append(field);
    return field;
  }

  /** What is not allowed vanishes from the field, and the caret stays at its letter. */
  private _read(input: TextInput, field: HTMLInputElement | HTMLTextAreaElement): void {
    if (this._composing) return;
    const { value, selectionEnd } = field;
    input.type(value);
    if (field.value === input.text) return;
    const caret = (selectionEnd ?? value.length) - (value.length - input.text.length);
    field.value = input.text;
    field.setSelectionRange(Math.max(caret, 0), Math.max(caret, 0));
  }

  /** In each frame: the input may move, and its text be set by code. */
  private _place(): void {
    const { _input: input, _field: field } = this;
    if (!input || !field) return;
    if (!this._composing && field.value !== input.text) field.value = input.text;
    const onPage = (units: number): number => units / stage.clientScale;
    this._show(onPage(input.localToGlobal(0, input.height).y));
    const { left, top } = this._canvas.getBoundingClientRect();
    const corner = input.localToGlobal(0, 0);
    const { x, y, width, height } = input.textArea;
    // Letters reach a little out of their line, which a page field would cut.
    const over = input.fontSize * 0.2;
    const padding = [y - over, input.width - x - width, input.height - y - height - over, x];
    Object.assign(field.style, {
      left: `${left + onPage(corner.x)}px`,
      top: `${top + onPage(corner.y) + stage.overlayShift}px`,
      width: `${input.width}px`,
      height: `${input.height}px`,
      padding: padding.map((room) => `${Math.max(room, 0)}px`).join(' '),
      font: cssFont(input),
      lineHeight: `${input.fontSize + input.leading}px`,
      letterSpacing: `${input.letterSpacing}px`,
      transform: `scale(${onPage(input.globalScaleX)}, ${onPage(input.globalScaleY)})`,
    });
  }

  /** Where a keyboard makes the page lower, or lies over it, the game moves up until this shows. */
  private _show(foot: number): void {
    const { height, offsetTop } = window.visualViewport ?? { height: innerHeight, offsetTop: 0 };
    const hidden = this._canvas.getBoundingClientRect().top + this._lifted + foot - offsetTop - height;
    this._lift(hidden > 0 ? hidden + OVER_KEYBOARD : 0);
  }

  private _lift(pixels: number): void {
    if (pixels === this._lifted) return;
    this._lifted = pixels;
    this._canvas.style.marginTop = `${-pixels}px`;
  }
}
