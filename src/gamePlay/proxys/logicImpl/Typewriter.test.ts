import { Label, stage } from '#engine';
import { expect, test } from '#test';
import { Typewriter } from './Typewriter';

test('a text comes piece by piece, as long as its target is there', (game) => {
  const label = stage.addChild(new Label());
  const shown: string[] = [];
  const writer = new Typewriter();
  const start = (text: string, delim?: string) => {
    shown.length = 0;
    const onCompleted = () => void shown.push('end');
    writer.start(text, label, { delim, onType: (so) => void shown.push(so), onCompleted });
  };
  start('abc');
  game.wait(130);
  expect(label.text).toBe('ab');
  game.wait(500);
  expect(shown).toEqual(['a', 'ab', 'abc', 'end']);
  start('雾|钟', '|');
  writer.pause();
  game.wait(500);
  expect(shown).toEqual(['雾']);
  writer.resume();
  label.removeSelf();
  game.wait(500);
  expect(shown).toEqual(['雾', '雾钟', 'end']);
});
