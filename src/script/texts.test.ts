/*
 * Checks text that is written letter by letter, labels coloured by their numbers, and tweens of a
 * node, with time passing only through `mainLoop.step`. The shared node starts at (10, 50) off the
 * stage, because the tween tests depend on the moment it is staged.
 */
import { beforeEach, expect, it } from 'vitest';
import { create, Label, mainLoop, RichText, resetEngine, Sprite, stage } from '#engine';
import { UITools } from '../game/orv/render/sysTools/utils/UITools';
import { ColorfulLab } from './ColorfulLab';
import { GoalProgressComp } from './GoalProgressComp';
import { TickHtml } from './TickHtml';
import { YYTweenBeat } from './YYTweenBeat';
import { YYTweenComp } from './YYTweenComp';

let node: Sprite;

beforeEach(() => {
  resetEngine();
  node = create(Sprite, { x: 10, y: 50 });
});

// A ">" inside a quoted attribute doesn't end the tag, an entity counts as one letter, a line
// break takes a turn of its own, and a lone "<" is text. The empty markup gives six empty samples,
// joined by five spaces.
it.each([
  ['<span style=\'color:#111111\'>abc</span><span href="a>b">de</span>', 'a ab abc abcd abcde abcde'],
  ['a&lt;<br/>b', 'a a< a<\n a<\nb a<\nb a<\nb'],
  ['2 < 3', '2 2  2 < 2 <  2 < 3 2 < 3'],
  ['', '     '],
])('%s is written letter by letter', (markup, expected) => {
  const html = stage.addChild(new RichText());
  const tick = html.addComponent(TickHtml);
  const seen: string[] = [];
  tick.tickHtml(markup);
  for (let i = 0; i < 6; i++) {
    // Sampled before the step, so the first letter has to be there at once; each 30 ms then adds
    // one.
    seen.push(html.plainText);
    mainLoop.step(30);
  }
  expect([seen.join(' '), html.innerHTML]).toEqual([expected, markup]);
  tick.tickHtml('again');
  tick.clear();
  mainLoop.step(30);
  // Clearing stops the writing but leaves the letter already shown.
  expect(html.plainText).toBe('a');
});

// A current value above the goal is cut to the goal unless `overflow` is set; one below it changes
// the colour.
it.each([
  [12, 10, {}, ['10', '10', '#5a5a5a']],
  [12, 10, { overflow: true }, ['12', '10', '#5a5a5a']],
  [3, 10, {}, ['3', '10', '#D52A29']],
])('%i of %i with %j', (current, goal, options, expected) => {
  const labels = ['labCurrent', 'labGoal'].map((name) => node.addChild(create(Label, { name })));
  node.addComponent(GoalProgressComp);
  UITools.setGoalProgress(node, current, goal, options);
  expect([...labels.map(({ text }) => text), labels[0].color]).toEqual(expected);
});

it('a label takes the colour of its number', () => {
  const label = new ColorfulLab();
  const colors = ['0', '5', 'text', '', -1].map((text) => {
    label.text = text as string;
    return label.color;
  });
  // Zero and less get the first colour; text that is no number, even empty, is coloured like a
  // positive one.
  expect(colors).toEqual(['#D52A29', '#3BBF98', '#3BBF98', '#3BBF98', '#D52A29']);
  label.color2 = '';
  label.state = false;
  expect(label.color).toBe('#D52A29');
});

/** Where the node is after each of these waits. */
const after = (...waits: number[]): [number, number][] =>
  waits.map((ms) => {
    mainLoop.step(ms);
    return [node.x, node.y];
  });

it('moves there and back while its node is on the stage, always from the same place', () => {
  Object.assign(node.addComponent(YYTweenComp), { _offsetY: -20, _x: 20 });
  stage.addChild(node);
  // `_offsetY` is relative (50 to 30) and `_x` absolute (10 to 20). One way takes 500 ms, so 250
  // ms is halfway and 1000 ms is back at the start.
  expect(after(250, 250, 500, 250)).toEqual([
    [15, 40],
    [20, 30],
    [10, 50],
    [15, 40],
  ]);
  node.removeSelf();
  // Off the stage the tween stands still, here halfway.
  expect(after(500)).toEqual([[15, 40]]);
  stage.addChild(node);
  // What isn't an offset goes on from where it is.
  expect(after(0, 500)).toEqual([
    [15, 50],
    [20, 30],
  ]);
});

it('shakes from time to time, and stands still when told to', () => {
  const beat = Object.assign(node.addComponent(YYTweenBeat), { _delaytime: 1000, _duration: 500 });
  stage.addChild(node);
  beat.exe(true);
  // Nothing moves during the delay of 1000 ms; 50 ms into the shake the node is 10 higher.
  // Stopping puts it back at once.
  expect(after(900, 100, 50)).toEqual([
    [10, 50],
    [10, 50],
    [10, 40],
  ]);
  beat.exe(false);
  expect(after(0, 2000)).toEqual([
    [10, 50],
    [10, 50],
  ]);
});
