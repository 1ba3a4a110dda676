import type { Method } from '../core/Method';
import { Waiters } from '../core/Waiters';
import { host } from '../host/Host';
import { sounds } from '../sound/Sounds';
import { fontLoaded } from '../text/textWidths';
import type { Fetcher } from './fetchBytes';
import type { Loaded, LoadOptions } from './Loader';
import type { Page } from './Page';
import type { AtlasSheet } from './parseAtlas';
import { parseAtlas } from './parseAtlas';
import { readPicture } from './readPicture';
import { Texture } from './Texture';
import { urls } from './Urls';

/** What a transfer gives; an atlas brings its textures along. */
export interface Result {
  readonly value: Loaded[keyof Loaded];
  readonly pictures?: ReadonlyMap<string, Texture>;
}

/** The loading of one file, for all who wait for it. */
export class Transfer {
  /** They get null when it fails. */
  readonly waiters: Waiters<[value: Result['value'] | null]>;
  /** Whether anyone wants it kept. */
  keep = false;
  priority = 4;
  running = false;
  private _ended = false;
  private _abort: (() => void) | null = null;
  /** Loads the last file anew; false when that is of no use. */
  private _again: (() => boolean) | null = null;

  constructor(
    readonly url: string,
    readonly kind: keyof Loaded,
    private readonly _finished: (result: Result | null, fault: string) => void,
  ) {
    this.waiters = new Waiters(url);
  }

  add<C extends object>(
    caller: C,
    method: Method<C, [value: Result['value'] | null]>,
    { priority = 4, cache = true, progress }: LoadOptions,
  ): void {
    this.waiters.add(caller, method, progress);
    this.priority = Math.min(this.priority, priority);
    this.keep ||= cache;
  }

  start(fetcher: Fetcher): void {
    if (this._ended) return;
    this.running = true;
    if (this.kind === 'sound') {
      sounds.load(this.url, (sound) => this._end(sound && { value: sound }, 'no sound'));
      return;
    }
    const isAtlas = this.kind === 'atlas';
    // The list is small against its picture.
    this._fetch(fetcher, this.url, isAtlas ? 0 : 1, (bytes) => this._read(fetcher, bytes));
  }

  get ended(): boolean {
    return this._ended;
  }

  /** Nobody hears of it any more. */
  stop(): void {
    this._ended = true;
    this._abort?.();
  }

  private _read(fetcher: Fetcher, bytes: ArrayBuffer): void {
    if (this.kind === 'atlas') this._readAtlas(fetcher, JSON.parse(decode(bytes)));
    else if (this.kind === 'ttf') this._readFont(bytes);
    else if (this.kind === 'image')
      this._readPicture(bytes, (page, resolution) => {
        this._end({ value: new Texture(page, undefined, resolution) });
      });
    else if (this.kind === 'arraybuffer') this._end({ value: bytes });
    else this._end({ value: this.kind === 'json' ? JSON.parse(decode(bytes)) : decode(bytes) });
  }

  private _readAtlas(fetcher: Fetcher, sheet: AtlasSheet): void {
    const { image, resolution, pictures } = parseAtlas(sheet, this.url);
    this._fetch(fetcher, image, 1, (bytes) =>
      this._readPicture(bytes, (page) => {
        const textures = new Map(
          pictures.map(({ path, frame, trim }) => [path, new Texture(page, frame, resolution, trim)]),
        );
        this._end({ value: [...textures.keys()], pictures: textures });
      }),
    );
  }

  private _readPicture(bytes: ArrayBuffer, done: (page: Page, resolution: number) => void): void {
    readPicture(bytes, (page, resolution, fault) => {
      if (page) done(page, resolution);
      else this._damaged(fault);
    });
  }

  /** "Noto Sans SC Bold.ttf" holds the bold letters of "Noto Sans SC". */
  private _readFont(bytes: ArrayBuffer): void {
    const [, name, bold] = this.url.match(/([^/]*?)( Bold)?\.\w+$/) ?? ['', this.url];
    const loading = host.loadFont(name, !!bold, bytes);
    if (!loading) {
      this._end({ value: name });
      return;
    }
    loading.then(
      () => {
        fontLoaded(name);
        this._end({ value: name });
      },
      () => this._damaged('no font'),
    );
  }

  private _fetch(fetcher: Fetcher, url: string, share: number, read: (bytes: ArrayBuffer) => void): void {
    const done = (bytes: ArrayBuffer | null, fault?: string): void => {
      if (this._ended) return;
      if (!bytes) {
        this._end(null, fault);
        return;
      }
      this._again = () => {
        const wasKept = host.forgetFile(bytes);
        if (wasKept) ask();
        return wasKept;
      };
      this._try(() => read(bytes));
    };
    const ask = (): void => {
      this._again = null;
      this._try(() => {
        this._abort = fetcher(urls.resolve(url), done, (part) => this.waiters.tellProgress(part * share));
      });
    };
    ask();
  }

  /** What the device has kept may be: then it comes anew. */
  private _damaged(fault?: string): void {
    if (!this._again?.()) this._end(null, fault);
  }

  private _try(step: () => void): void {
    try {
      step();
    } catch (error) {
      this._damaged(error instanceof Error ? error.message : String(error));
    }
  }

  private _end(result: Result | null, fault = ''): void {
    if (this._ended) return;
    this._ended = true;
    this._finished(result, fault);
  }
}

function decode(bytes: ArrayBuffer): string {
  return new TextDecoder().decode(bytes);
}
