import { dirname, join } from 'node:path/posix';
import { Cells } from '../maps/cells';
import { tilesOf } from '../maps/tiles';
import type { Work } from './painter';

/** The file beside a picture that tells how its parts move, or where they are. */
export const beside = (picture: string, ending: string): string => picture.replace(/\.\w+$/, ending);

/** All that a drawing makes, the picture first. */
export function filesOf(file: string, drawing: Work): string[] {
  switch (drawing[0]) {
    case 'figure':
    case 'effect':
      return [file, beside(file, '.sk')];
    case 'frames':
      return [file, beside(file, '.json')];
    case 'letters':
      return [file, beside(file, '.fnt')];
    case 'map': {
      const [, id, text] = drawing;
      return [file, ...tilesOf(id, Cells.of(text)).map(({ name }) => join(dirname(file), name))];
    }
    default:
      return [file];
  }
}
