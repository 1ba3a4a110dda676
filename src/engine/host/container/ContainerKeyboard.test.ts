import { beforeEach, expect, test } from 'vitest';
import { resetEngine } from '../../core/reset';
import { create } from '../../display/create';
import { stage } from '../../display/Stage';
import { TextInput } from '../../text/TextInput';
import { mainLoop } from '../../time/MainLoop';
import type { Container } from './Container';
import { ContainerKeyboard } from './ContainerKeyboard';

/** The text that the keyboard shows; null while it is closed. */
let shown: string | null;
let complete: () => void;

beforeEach(() => {
  resetEngine();
  shown = null;
  const container = {
    showKeyboard: ({ defaultValue }: { defaultValue: string }) => (shown = defaultValue),
    hideKeyboard: () => {},
    onKeyboardComplete: (handler: () => void) => (complete = handler),
  };
  stage.keyboard = new ContainerKeyboard(container as unknown as Container);
});

test.each([
  ['says that it has closed', () => complete()],
  ['says nothing', () => mainLoop.step(500)],
])('a tap from one field into the next opens the keyboard for that, when the container %s', (_, closed) => {
  const [name, notice] = ['name', 'notice'].map((text) => stage.addChild(create(TextInput, { text })));
  stage.focus = name;
  expect(shown).toBe('name');
  stage.focus = notice;
  closed();
  expect([stage.focus, shown]).toEqual([notice, 'notice']);
  complete();
  expect(stage.focus).toBeNull();
});
