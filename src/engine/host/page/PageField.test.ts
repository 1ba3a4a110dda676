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

it('keeps a word that was still being written when the player taps beside the field', () => {
  const field = new Field();
  const page = new EventTarget();
  vi.stubGlobal('window', page);
  vi.stubGlobal('document', { createElement: () => field, body: { append: () => {} } });
  vi.stubGlobal('HTMLInputElement', Field);
  vi.stubGlobal('innerHeight', 1000);
  const canvas = { style: {}, getBoundingClientRect: () => ({ left: 0, top: 0 }) };
  stage.keyboard = new PageField(canvas as HTMLCanvasElement);
  const input = stage.addChild(create(TextInput, { width: 100, height: 40 }));
  stage.focus = input;
  field.dispatchEvent(new Event('compositionstart'));
  field.value = '你好';
  field.dispatchEvent(new Event('input'));
  expect(input.text).toBe('');
  page.dispatchEvent(new Event('pointerdown'));
  expect([stage.focus, input.text]).toEqual([null, '你好']);
});
