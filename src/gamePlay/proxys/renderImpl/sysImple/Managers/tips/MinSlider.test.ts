import { beforeEach, expect, test } from 'vitest';
import { create, pointer, resetEngine, stage } from '#engine';
import { MinSlider } from './MinSlider';

beforeEach(resetEngine);

test.each([
  [0, 1],
  [2, 2],
])('with a minimum of %d it is pulled no lower than %d', (min, lowest) => {
  const slider = stage.addChild(create(MinSlider, { width: 200, height: 20, min, max: 5, value: 4 }));
  pointer.down(150, 10);
  pointer.move(-50, 10);
  expect(slider.value).toBe(lowest);
  pointer.up(-50, 10);
  slider.value = 0;
  expect(slider.value).toBe(min);
});
