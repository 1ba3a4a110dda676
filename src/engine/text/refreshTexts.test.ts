/*
 * Checks which labels `refreshTexts` draws anew for a font, and in what order: the child added
 * last lies on top and comes first. `fontChanged` is replaced, so only the calls are recorded.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { resetEngine } from '../core/reset';
import { create } from '../display/create';
import { stage } from '../display/Stage';
import { Label } from './Label';
import { refreshTexts } from './refreshTexts';

beforeEach(resetEngine);

test('a font that comes late draws what waits for it, a window before what lies below', () => {
  const drawn: string[] = [];
  vi.spyOn(Label.prototype, 'fontChanged').mockImplementation(function (this: Label) {
    drawn.push(this.text);
  });
  for (const [text, font] of [
    ['city', 'Brush'],
    ['task', 'Noto Sans SC'],
    ['title', 'Brush'],
  ])
    stage.addChild(create(Label, { text, font }));
  refreshTexts(stage, 'Brush');
  expect(drawn.splice(0)).toEqual(['title', 'city']);
  refreshTexts(stage, 'Noto Sans SC');
  // The usual font also stands behind the others in `cssFont`, so all three are drawn.
  expect(drawn).toEqual(['title', 'task', 'city']);
});
