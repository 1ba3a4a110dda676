import { beforeEach } from 'vitest';
import { chanceOf } from '../chance';

/** Each story has the same luck each time. */
beforeEach(({ task }) => {
  Math.random = chanceOf(task.name);
});
