/*
 * Runs the start of the client: `initializeFramework` loads the environment file, and once that is
 * parsed two events go out in turn. The first lets the totem manager work out its totems, the
 * second installs their bundles, beginning with the first totem. Each activator hands its bundle
 * back through `addBundle`, which registers and starts it. `resume` and `suspend` switch the tick,
 * which reaches the leaders only when all totems are active. Problems end in `fail`, which logs
 * and emits but doesn't throw.
 */
import { EventDispatcher, timer } from '#engine';
import { Logger } from '../tools/log/Logger';
import type { Bundle } from './Bundle';
import { BundleManager } from './BundleManager';
import { FrameworkDefault } from './FrameworkDefault';
import { FrameworkEnvConfiger } from './FrameworkEnvConfiger';
import type { Activators } from './IBundleActivator';
import type { Symbolic } from './Symbolic';
import { TotemManager } from './TotemManager';

export interface SystemContext {
  readonly logger: Logger;
  readonly activators: Activators;
}

interface FrameworkEvents {
  frameworkStart: [];
  frameworkBundleLoaded: [];
  /** The game can't begin. */
  frameworkFailed: [reason: string];
}

/** Installs the bundles of the environment file and gives their leaders the tick. */
export class Framework extends EventDispatcher<FrameworkEvents> {
  static instance: Framework | null = null;
  readonly totemManager = new TotemManager(this);
  readonly properties = new Map<string, unknown>();
  pathEnv: string = FrameworkDefault.ENV_PATH;
  pathPlugins: string = FrameworkDefault.PLUGINS_PATH;
  /** For developers: alerts on bad data, debug keys. */
  isDebug = false;
  /** Together with `isDebug`: logs every command. */
  cmdDebug = false;
  private _logger = Logger.getMe();
  /**
   * Holds no activators; `initializeFramework` replaces it with a manager that has them, so
   * bundles can be installed only after that.
   */
  private _bundleManager = new BundleManager(this, {});
  private _configer: FrameworkEnvConfiger | null = null;

  constructor(
    /** Ms between two ticks. */
    readonly updateSpace = 30,
  ) {
    super();
  }

  /** The first call decides the class. */
  static getMe(RuntimeClass: new () => Framework = Framework): Framework {
    // Once an instance exists the argument is ignored, so a subclass must be passed in the very
    // first call.
    Framework.instance ??= new RuntimeClass();
    return Framework.instance;
  }
  static getInstance(RuntimeClass?: new () => Framework): Framework {
    return Framework.getMe(RuntimeClass);
  }

  get logger(): Logger {
    return this._logger;
  }
  get bundleManager(): BundleManager {
    return this._bundleManager;
  }
  get firstTotem(): string {
    return this._configer?.firstTotem ?? '';
  }
  get symbolics(): ReadonlyMap<string, Symbolic> {
    return this._configer?.symbolics ?? new Map();
  }

  initializeFramework({ logger, activators }: SystemContext): void {
    this._logger = logger;
    this._bundleManager = new BundleManager(this, activators);
    logger.info(`系统启动中...<env = ${this.pathEnv}, plugins = ${this.pathPlugins}>`, this);
    this.on('frameworkStart', this.totemManager, this.totemManager.updateTotemRequire);
    this.on('frameworkBundleLoaded', this, this._loadTotems);
    this._configer ??= new FrameworkEnvConfiger({
      parsed: () => this._configured(),
      progress: (done) => logger.info(`加载配置 ... ${Math.floor(done * 100)}%`, this),
      error: (id, text) => this.fail(`配置时出错 [${id}:${text}]`),
    });
    // `pathEnv` is read here, so another path must be set before `initializeFramework`.
    this._configer.load(this.pathEnv);
  }

  /** Installs the bundles of a totem, each after those that it requires. */
  loadTotem(totem: string): void {
    const names = this.totemManager.getTotemSymbolics(totem);
    // The sorted names can include bundles of other totems that these require. Meeting them again
    // later does no harm, as `installBundle` skips a name that it has seen.
    for (const name of this.bundleManager.getSortedSymbolics(names)) this.bundleManager.installBundle(name);
  }

  addBundle(bundle: Bundle): void {
    // Registered before the totem manager hears of it, since that is given only the id and a
    // bundle is found by id here. The start comes last, when both know the bundle.
    this.bundleManager.add(bundle);
    this.totemManager.updateTotemBundles(bundle.getTotem(), bundle.bundleID);
    bundle.start();
  }

  update(): void {
    if (this.totemManager.isTotemAlreadyActived()) this.totemManager.updateLeaders();
  }

  suspend(): void {
    // The timer finds the loop by this object and this method, so both must be the same as in
    // `resume`.
    timer.clear(this, this.update);
  }

  resume(): void {
    // With an `updateSpace` of 0 or less no loop is set, and `update` runs only when something
    // else calls it.
    if (this.updateSpace > 0) timer.loop(this.updateSpace, this, this.update);
  }

  fail(reason: string): void {
    this.logger.fatal(reason, this);
    this.emit('frameworkFailed', reason);
  }

  getProperty(key: string): unknown {
    return this.properties.get(key);
  }

  setProperty(key: string, value: unknown): void {
    this.properties.set(key, value);
  }

  /** Takes every key of the object, with the prefix in front. */
  setProperties(values: object, prefix = ''): void {
    // With the prefix "app." the object { a: 1 } sets the property "app.a" to 1.
    for (const [key, value] of Object.entries(values)) this.setProperty(prefix + key, value);
  }

  private _configured(): void {
    if (!this.firstTotem) {
      this.fail(`错误的配置文件！没有指定启动图腾！${this.pathEnv}`);
      return;
    }
    this.logger.info(`系统环境配置完成. 启动图腾：[${this.firstTotem}]`, this);
    // Must come before the next event: its listener prepares the totems that `_loadTotems` reads.
    this.emit('frameworkStart');
    this.emit('frameworkBundleLoaded');
  }

  private _loadTotems(): void {
    // The list is put together before the first bundle is installed, so totems added during the
    // loading aren't visited.
    for (const totem of [this.firstTotem, ...this.totemManager.totems]) this.loadTotem(totem);
  }
}
