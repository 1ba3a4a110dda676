/*
 * Fetches the environment file and turns its records into one `Symbolic` per name. The outcome
 * goes to the handlers: `parsed` once both fields are filled, or `error` for a failed load or a
 * doubled name.
 */
import { HttpRequest } from '#engine';
import type { BundleRecord } from './BundleHeader';
import { Symbolic } from './Symbolic';

interface EnvHandlers {
  parsed(): void;
  /** 0 to 1. */
  progress(done: number): void;
  error(id: string, text: string): void;
}

/** Reads the environment file: JSON with the first totem and the bundles. */
export class FrameworkEnvConfiger {
  firstTotem = '';
  /** By symbolic name, in file order. */
  symbolics: ReadonlyMap<string, Symbolic> = new Map();

  constructor(private readonly _handlers: EnvHandlers) {}

  load(path: string): void {
    const request = new HttpRequest();
    request.on('complete', this, this._parse);
    request.on('error', this, this._fail);
    request.http.onprogress = ({ lengthComputable, loaded, total }) => {
      // Without a known, non-zero total there is no fraction to report, so such events are
      // dropped.
      if (lengthComputable && total) this._handlers.progress(loaded / total);
    };
    request.send(path, null, 'get', 'json');
  }

  private _parse(file: unknown): void {
    const { firstTotem, bundles } = (file ?? {}) as { firstTotem?: unknown; bundles?: unknown };
    const records = Array.isArray(bundles) ? (bundles as Partial<BundleRecord>[]) : [];
    const symbolics = new Map(records.map((record) => [`${record?.symbolicName}`, new Symbolic(record ?? {})]));
    // A map keeps one entry per name, so three records of which two are called "net" give a size
    // of 2. Records without a name all get the key "undefined" and collide in the same way.
    if (symbolics.size < records.length) {
      this._handlers.error('bundles', 'two bundles have one symbolic name');
      return;
    }
    // Both fields are set before `parsed`, because its handler reads them at once.
    this.firstTotem = typeof firstTotem === 'string' ? firstTotem : '';
    this.symbolics = symbolics;
    this._handlers.parsed();
  }

  private _fail(text: string): void {
    this._handlers.error('load', text);
  }
}
