import { afterEach, expect, it, vi } from 'vitest';
import { resetEngine } from '../../core/reset';
import { create } from '../../display/create';
import { stage } from '../../display/Stage';
import { TextInput } from '../../text/TextInput';
import { PageField } from './PageField';

afterEach(() => {
  vi.unstubAllGlobals();
  resetEngine();
});

/** As much of a page's field as is used. */
class Field extends EventTarget {
  value = '';
  readonly style = {};
  remove(): void {}
  focus(): void {}
}

/** Types into a field of the page. */
function type({ y = 0, seen = 1000 } = {}) {
  const field = new Field();
  // Phones lay the keyboard over the page, which stays as high as it was.
  const visualViewport = Object.assign(new EventTarget(), { height: seen, offsetTop: 0 });
  const page = Object.assign(new EventTarget(), { visualViewport, scrollTo: vi.fn() });
  vi.stubGlobal('window', page);
  vi.stubGlobal('document', { createElement: () => field, body: { append: () => {} } });
  vi.stubGlobal('HTMLInputElement', Field);
  vi.stubGlobal('innerHeight', 1000);
  const canvas = { style: { marginTop: '' }, getBoundingClientRect: () => ({ left: 0, top: 0 }) };
  stage.keyboard = new PageField(canvas as unknown as HTMLCanvasElement);
  const input = stage.addChild(create(TextInput, { y, width: 100, height: 40 }));
  stage.focus = input;
  return { field, page, canvas, input, visualViewport };
}

it('keeps a word that was still being written when the player taps beside the field', () => {
  const { field, input, page } = type();
  field.dispatchEvent(new Event('compositionstart'));
  field.value = '你好';
  field.dispatchEvent(new Event('input'));
  expect(input.text).toBe('');
  page.dispatchEvent(new Event('pointerdown'));
  expect([stage.focus, input.text]).toEqual([null, '你好']);
});

it('Enter ends the writing, but not while it chooses a word', () => {
  const { field, input } = type();
  const entered = vi.fn();
  input.on('enter', input, entered);
  const press = (more: object) => field.dispatchEvent(Object.assign(new Event('keydown'), { key: 'Enter', ...more }));
  press({ isComposing: true, keyCode: 229 });
  // As Safari tells it.
  press({ isComposing: false, keyCode: 229 });
  expect(entered).not.toHaveBeenCalled();
  press({ isComposing: false, keyCode: 13 });
  expect(entered).toHaveBeenCalledOnce();
});

it('the game moves up from below a keyboard, and back when that has gone', () => {
  const { canvas, page, visualViewport } = type({ y: 1000, seen: 400 });
  expect(Number.parseFloat(canvas.style.marginTop)).toBeLessThan(-100);
  stage.focus = null;
  visualViewport.dispatchEvent(new Event('resize'));
  expect([Number.parseFloat(canvas.style.marginTop) || 0, page.scrollTo.mock.calls]).toEqual([0, [[0, 0]]]);
});
