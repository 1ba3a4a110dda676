import { existsSync, readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { relative } from 'node:path';
import { filesOf } from '../build/pictures/filesOf';
import type { Task } from '../build/pictures/painter';
import { Studio } from '../build/pictures/Studio';
import { rememberShown } from '../build/pictures/shown';
import { UNDRAWN } from '../build/undrawn';

/** So many pictures are remembered at once: whoever ends the game early loses fewer. */
const SHEAF = 50;

/** Draws beside the game what the build has left: first what the page asks for. */
export class LatePictures {
  private _studio: Studio | null = null;
  /** What is drawn together with a file, by its name: a figure's motions, the tiles of a map. */
  private _pictures: ReadonlyMap<string, string> = new Map();

  /** Gives the number of pictures that are still to be drawn. */
  open(): number {
    const tasks: Task[] = existsSync(UNDRAWN) ? JSON.parse(readFileSync(UNDRAWN, 'utf8')) : [];
    const missing = tasks.filter(({ file }) => !existsSync(file));
    // The game and its page need the other cores.
    const threads = Math.ceil(availableParallelism() / 2);
    const studio = new Studio(missing, threads, (drawn) => {
      if (drawn % SHEAF === 0 || drawn === missing.length) rememberShown(studio.shown);
    });
    studio.finished.catch((error) => console.error('Some pictures can’t be drawn:', error));
    this._studio = studio;
    this._pictures = new Map(
      missing.flatMap(({ file, drawing }) => filesOf(file, drawing).map((each) => [each, file])),
    );
    return missing.length;
  }

  /** The drawing code may change after that. */
  async close(): Promise<void> {
    await this._studio?.close().catch(() => {});
    rememberShown(this._studio?.shown ?? {});
  }

  /** Makes a file that isn't there yet. */
  readonly make = async (file: string): Promise<void> => {
    const picture = this._pictures.get(relative('.', file).replaceAll('\\', '/'));
    if (picture) await this._studio?.hurry(picture);
  };
}
