/*
 * Ties one bundle to its header and passes its requests on to the framework. Notices and leader
 * lookups go to the totem manager, properties to the map that all contexts of the framework share.
 * An activator gets a context and hands its new bundle to `addBundle`.
 */
import type { Stage } from '#engine';
import { stage } from '#engine';
import type { Logger } from '../tools/log/Logger';
import type { Bundle } from './Bundle';
import type { BundleHeader } from './BundleHeader';
import type { Framework } from './Framework';
import type { ILeader } from './ILeader';
import type { TotemNotice } from './TotemNotice';

/** What a bundle reaches the framework through. */
export class BundleContext {
  private _bundle: Bundle | null = null;

  constructor(
    readonly framework: Framework,
    private readonly _header: BundleHeader,
  ) {}

  get logger(): Logger {
    return this.framework.logger;
  }

  /** Installs a bundle and starts it. */
  addBundle<B extends Bundle>(bundle: B): B {
    // Set first, because the framework starts the bundle within the next call and its start code
    // may already ask for `getBundle`.
    this._bundle = bundle;
    this.framework.addBundle(bundle);
    return bundle;
  }

  sendNotice(notice: TotemNotice): void {
    this.framework.totemManager.notices.send(notice);
  }

  getLeaderByTotem<L extends ILeader>(totem: string): L | null {
    return this.framework.totemManager.getLeaderByTotem(totem);
  }

  getHeader(): BundleHeader {
    return this._header;
  }
  getBundle(): Bundle | null {
    return this._bundle;
  }
  getStage(): Stage {
    return stage;
  }

  getProperty(key: string): unknown {
    return this.framework.getProperty(key);
  }
  setProperty(key: string, value: unknown): void {
    this.framework.setProperty(key, value);
  }
  getProperties(): ReadonlyMap<string, unknown> {
    // This is the live map, so later changes show in it; `getPropertyKeys` returns a copy.
    return this.framework.properties;
  }
  getPropertyKeys(): string[] {
    return [...this.framework.properties.keys()];
  }
}
