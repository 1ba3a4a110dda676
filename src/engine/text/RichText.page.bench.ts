/*
 * Compares the time to rewrite and draw rich texts with that for plain labels, in a real page.
 * Both kinds stay on the stage throughout, and the rounds switch between rewriting one and the
 * other. The best time of each goes into the ratio.
 */
import { stage } from '../display/Stage';
import { enterHost } from '../host/Device';
import { PageHost } from '../host/page/PageHost';
import { createPainter } from '../render/createPainter';
import { mainLoop } from '../time/MainLoop';
import { Label } from './Label';
import { RichText } from './RichText';

const COUNT = 10;
const FRAMES = 20;
const ROUNDS = 20;

/**
 * 38 characters, so seven copies make 266 and the latest start, 37, still leaves 229. With fewer
 * than 34 some texts would fall short of 200.
 */
const words = '云海之上，玄灵阁的钟声每百年响一次。听见的人放下手中的剑，沿着石阶向上走去。';
const styles = [
  ...['color:#E37B00', 'color:#1C8A6A;bold:true', 'font-size:26px', 'color:#C42424;font-size:18px'],
  'stroke:2;strokeColor:#242424;color:#FFD16D',
];

/** 200 characters, other ones each time. */
const text = (time: number): string =>
  words
    .repeat(7)
    .slice(time % words.length)
    .slice(0, 200);

const mark = (plain: string): string =>
  styles.map((style, i) => `<span style="${style}">${plain.slice(i * 40, i * 40 + 40)}</span>`).join('');

/** Writing and drawing 200 characters in five styles, against the same text in one. */
export default async function benchRichText(): Promise<{ name: string; ratio: number; goal: number }[]> {
  enterHost(new PageHost(document.body));
  const canvas = document.createElement('canvas');
  document.body.append(canvas);
  const painter = await createPainter(stage, canvas);
  painter.resize();
  mainLoop.draw = () => painter.draw();
  const add = <T extends Label | RichText>(sprite: T): T => {
    sprite.width = 650;
    return stage.addChild(sprite);
  };
  // A Label needs wordWrap to break its lines at the width, so that both kinds have line breaking
  // to do.
  const labels = Array.from({ length: COUNT }, () => Object.assign(add(new Label()), { wordWrap: true }));
  const richTexts = Array.from({ length: COUNT }, () => add(new RichText()));
  // Shared by both writers and raised for each sprite, so a sprite's text differs from the one it
  // had a frame before.
  let time = 0;
  const writeLabels = (): void => {
    for (const label of labels) label.text = text(time++);
  };
  const writeRichTexts = (): void => {
    for (const richText of richTexts) richText.innerHTML = mark(text(time++));
  };
  const best = new Map([writeLabels, writeRichTexts].map((write) => [write, Number.POSITIVE_INFINITY]));
  // By turns, so that a slower moment of the machine hits both.
  for (let round = 0; round < ROUNDS; round++)
    for (const [write, before] of best) {
      const start = performance.now();
      for (let i = 0; i < FRAMES; i++) {
        write();
        mainLoop.step(16);
      }
      // The minimum drops rounds that something else slowed down. Setting a key that the map
      // already has keeps its place, so the loop over it meets each writer once.
      best.set(write, Math.min(before, performance.now() - start));
      await new Promise(requestAnimationFrame);
    }
  const ratio = best.get(writeRichTexts)! / best.get(writeLabels)!;
  return [{ name: 'rich text of 200 characters against a plain label', ratio, goal: 3 }];
}
