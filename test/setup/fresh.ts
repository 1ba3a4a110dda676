import { beforeEach, expect, vi } from 'vitest';
import { resetEngine } from '#engine';
import { OrvRender } from '#src/game/orv/render/OrvRender';
import { Framework } from '#src/kelto/framework/Framework';
import { resetSingles } from '#src/kelto/framework/single';
import { isStory } from '../../tools/test/findTests';
import { chanceOf } from '../chance';

// The files of a worker share the client: each finds it as if it came first. Stories see to that by themselves.
if (isStory(expect.getState().testPath!))
  // Each has the same luck each time.
  beforeEach(({ task }) => {
    Math.random = chanceOf(task.name);
  });
else {
  vi.restoreAllMocks();
  resetEngine();
  resetSingles();
  Framework.instance = null;
  OrvRender._this = null;
  // Battles fall the same way each time.
  Math.random = chanceOf('fresh');
}
