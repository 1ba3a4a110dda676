import { afterEach, describe, expect, it, vi } from 'vitest';
import { resetEngine } from '../core/reset';
import { create } from '../display/create';
import { stage } from '../display/Stage';
import { pointer } from '../input/Pointer';
import { TextInput } from './TextInput';

afterEach(resetEngine);

describe('takes from what is typed', () => {
  // Each row holds a title, the input's properties, what is typed and what remains. Wide digits
  // are turned into plain ones before the class is tested, and an emoji counts as one character
  // though it fills two places in a string.
  it.each([
    ['digits alone', { restrict: '0-9' }, '1a2-3', '123'],
    ['digits of a Chinese keyboard', { restrict: '0-9' }, '１２ ３', '123'],
    ['letters and Chinese', { restrict: 'a-zA-Z0-9*一-龥' }, 'Ab 一二!*', 'Ab一二*'],
    ['all but some', { restrict: '^<>' }, '<b>x', 'bx'],
    ['so many characters, an emoji being one', { maxChars: 2 }, '😀一二', '😀一'],
    ['one line', {}, 'a\nb', 'ab'],
    ['several lines', { multiline: true }, 'a\nb', 'a\nb'],
    ['all when the class can not be read', { restrict: 'z-a' }, 'x1', 'x1'],
  ])('%s', (_, props, typed, text) => {
    // The class "z-a" is no valid pattern: it is reported, and all characters pass.
    vi.spyOn(console, 'error').mockImplementation(() => {});
    const input = create(TextInput, props);
    input.type(typed);
    expect(input.text).toBe(text);
  });
});

it('gets the focus by a tap and raises "change" for typing alone', () => {
  const input = stage.addChild(create(TextInput, { width: 100, height: 40 }));
  const heard: string[] = [];
  for (const name of ['focus', 'change', 'blur'] as const) input.on(name, heard, () => heard.push(name));
  pointer.down(50, 20);
  pointer.up(50, 20);
  expect(stage.focus).toBe(input);
  input.text = 'by code';
  input.type('by hand');
  // The same text again is no change, so 'change' is heard once.
  input.type('by hand');
  // Leaving the stage gives up the focus, which raises 'blur'.
  input.removeSelf();
  expect([stage.focus, ...heard]).toEqual([null, 'focus', 'change', 'blur']);
});

it('writes its prompt, hides a password and keeps a long line in its frame', () => {
  const input = create(TextInput, { width: 100, height: 40, prompt: 'Name', fontSize: 20 });
  const written = () => {
    const texts: string[] = [];
    const brush = {
      text: ({ runs }: { runs: readonly { text: string }[] }) => texts.push(...runs.map((run) => run.text)),
    };
    input.paint(brush as never);
    return texts.join();
  };
  const seen = [written()];
  input.text = '一二三四五六七';
  seen.push(written());
  // The width is that of the whole text, 7 * 20, though just the five letters that fit in 100 are
  // painted.
  expect(input.textWidth).toBe(140);
  input.text = 'ab';
  input.password = true;
  seen.push(written());
  expect(seen).toEqual(['Name', '一二三四五', '●●']);
});
