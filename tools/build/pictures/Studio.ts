import { fork } from 'node:child_process';
import { EventEmitter, once } from 'node:events';
import { mkdirSync, mkdtempSync, rmSync } from 'node:fs';
import { forgetOld } from '../../keep';
import type { Task } from './painter';

const CACHE = '.cache';
/** The drawing code in one file. */
export const PAINTER = `${CACHE}/painter.cjs`;
const ALIKE = `${CACHE}/alike`;

/**
 * Each picture takes many megabytes for a moment. By default the C library gives them back and asks for them anew, page by page, which
 * costs a quarter of the time. Other systems overlook this.
 */
const MEMORY = [
  'glibc.malloc.arena_max=1',
  'glibc.malloc.hugetlb=1',
  'glibc.malloc.mmap_threshold=1000000000',
  'glibc.malloc.trim_threshold=1000000000',
].join(':');

/** Draws pictures in processes, since threads share the few that make pixels: what somebody waits for first, then the others in their order. */
export class Studio {
  /** Fingerprints of what was drawn here, by file. */
  readonly shown: Record<string, string> = {};
  /** When all are drawn, or it was closed. */
  readonly finished: Promise<unknown>;
  private _waiting: Task[];
  /** What waits or is being drawn. */
  private readonly _left: Set<string>;
  /** Says the name of each file that is there. */
  private readonly _news = new EventEmitter().setMaxListeners(0);
  /** Folder of all that is drawn here, by what it shows: many pictures have several names. */
  private readonly _alike: string;

  /** `tell` hears how many are drawn. */
  constructor(
    tasks: readonly Task[],
    painters: number,
    private readonly _tell: (drawn: number) => void,
  ) {
    this._waiting = [...tasks];
    this._left = new Set(tasks.map(({ file }) => file));
    mkdirSync(ALIKE, { recursive: true });
    // Whoever is stopped while drawing leaves theirs.
    forgetOld(ALIKE);
    this._alike = mkdtempSync(`${ALIKE}/`);
    this.finished = Promise.all(Array.from({ length: Math.min(painters, tasks.length) }, () => this._employ())).finally(
      () => rmSync(this._alike, { recursive: true, force: true }),
    );
  }

  /** Draws this file next, and waits for it. Does nothing for files that aren't drawn here. */
  async hurry(file: string): Promise<void> {
    if (!this._left.has(file)) return;
    const isWanted = (task: Task): boolean => task.file === file;
    this._waiting = [...this._waiting.filter(isWanted), ...this._waiting.filter((task) => !isWanted(task))];
    await once(this._news, file);
  }

  /** Ends what is being drawn, and leaves the rest. */
  async close(): Promise<void> {
    this._leave();
    await this.finished;
  }

  /** Nobody waits any longer for what isn't begun. */
  private _leave(): void {
    for (const { file } of this._waiting.splice(0)) this._end(file);
  }

  private _end(file: string): void {
    this._left.delete(file);
    this._news.emit(file);
  }

  /** A process that draws until nothing waits. */
  private _employ(): Promise<void> {
    const painter = fork(PAINTER, ['draw', this._alike], { env: { ...process.env, GLIBC_TUNABLES: MEMORY } });
    let task: Task | undefined;
    const next = (): void => {
      task = this._waiting.shift();
      if (task) painter.send(task);
      else painter.disconnect();
    };
    painter.on('message', (print: string) => {
      const { file } = task!;
      this.shown[file] = print;
      this._end(file);
      this._tell(Object.keys(this.shown).length);
      next();
    });
    next();
    return new Promise((done, fail) => {
      painter.on('exit', () => {
        if (!task) return done();
        this._end(task.file);
        this._leave();
        fail(new Error(`${task.file} can't be drawn.`));
      });
    });
  }
}
