/*
 * Gives each part of the client an id, a header and a state, and tells listeners about each change
 * of state. `start` leads from INSTALLED over STARTING to ACTIVE, where the last step belongs to
 * `initializeBundle`, the hook that subclasses extend. All changes go through `setState`, which is
 * the one place that sends events. Header, properties and logger come from the context.
 */
import type { Logger } from '../tools/log/Logger';
import type { BundleContext } from './BundleContext';
import type { BundleState } from './BundleEvent';
import { BundleEvent, bundleStates } from './BundleEvent';
import type { BundleHeader } from './BundleHeader';
import { Caster } from './Caster';
import type { Framework } from './Framework';

/** Hears the events of a bundle. */
interface IBundleHandler {
  handle(event: BundleEvent): void;
}

/** A part of the client that the framework installs and starts. */
export abstract class Bundle {
  /**
   * Shared by all bundles, so ids count up from 0 in the order of construction, whatever the
   * subclass.
   */
  private static _made = 0;
  private readonly _id = Bundle._made++;
  private readonly _listeners = new Caster<BundleEvent>();
  private _state: BundleState = 'INSTALLED';
  private _header: BundleHeader | null = null;

  constructor(readonly context: BundleContext) {}

  get bundleID(): number {
    return this._id;
  }
  get logger(): Logger {
    return this.context.logger;
  }
  get framework(): Framework {
    return this.context.framework;
  }
  get header(): BundleHeader {
    this._header ??= this.context.getHeader();
    return this._header;
  }

  start(): void {
    if (this._state === 'ACTIVE') return;
    this.setState('STARTING');
    this.initializeBundle();
  }

  stop(): void {
    this.setState('STOPPING');
  }

  uninstall(): void {
    // `dispose` runs within this call, so listeners hear RESOLVED and then UNINSTALLED. A handler
    // that calls `uninstall` again while it hears RESOLVED returns here.
    if (this._state === 'RESOLVED') return;
    this.setState('RESOLVED');
    this.dispose();
  }

  dispose(): void {
    this.setState('UNINSTALLED');
  }

  die(): BundleState {
    this.setState('DEAD');
    return this._state;
  }

  isDead(): boolean {
    return this._state === 'DEAD';
  }

  getState(): BundleState {
    return this._state;
  }

  setState(state: BundleState): void {
    if (this._state === state) return;
    // Stored before the dispatch, so a handler that asks `getState` gets the new state. The event
    // carries the name from the table instead: ACTIVE is announced as "STARTED", DEAD as
    // "STOPPED".
    this._state = state;
    this._listeners.dispatch(new BundleEvent(bundleStates[state], this));
  }

  addBundleListener(handler: IBundleHandler): void {
    // The handler object is both the key and the `this` of the call, so removing needs the same
    // object.
    this._listeners.addListener(handler, handler.handle);
  }

  removeBundleListener(handler: IBundleHandler): void {
    this._listeners.removeListener(handler);
  }

  getBundleID(): number {
    return this._id;
  }
  getHeader(): BundleHeader {
    return this.header;
  }
  getSymbolicName(): string {
    return this.header.SymbolicName;
  }
  getName(): string {
    return this.header.Name;
  }
  getTotem(): string {
    return this.header.Totem;
  }
  getRequireBundles(): readonly string[] {
    return this.header.RequireBundles;
  }
  getProperties(): ReadonlyMap<string, unknown> {
    return this.context.getProperties();
  }
  getProperty(key: string): unknown {
    return this.context.getProperty(key);
  }
  getPropertyKeys(): string[] {
    return this.context.getPropertyKeys();
  }

  isLeader(): boolean {
    return false;
  }
  getServiceList(): readonly string[] {
    return [];
  }
  getNoticeList(): readonly string[] {
    return [];
  }
  /** For bundles that care about the framework's own events. */
  frameworkHandle(_event: unknown): void {}

  /**
   * An override must call this one, or the bundle stays in STARTING.
   */
  protected initializeBundle(): void {
    this.setState('ACTIVE');
  }
}
