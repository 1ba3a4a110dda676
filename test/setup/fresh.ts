import { vi } from 'vitest';
import { resetEngine } from '#engine';
import { Framework } from '#src/kelto/framework/Framework';
import { resetSingles } from '#src/kelto/framework/single';
import { chanceOf } from '../chance';

// The files of a worker share the client: each finds it as if it came first.
vi.restoreAllMocks();
resetEngine();
resetSingles();
Framework.instance = null;

// Battles fall the same way each time.
Math.random = chanceOf('fresh');
