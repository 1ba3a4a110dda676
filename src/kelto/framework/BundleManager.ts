import { faultText } from '#engine';
import type { Bundle } from './Bundle';
import { BundleContext } from './BundleContext';
import type { Framework } from './Framework';
import { FrameworkDefault } from './FrameworkDefault';
import type { Activators } from './IBundleActivator';

/** Installs bundles and finds them by id. */
export class BundleManager {
  private readonly _bundles = new Map<number, Bundle>();
  private readonly _installed = new Set<string>();

  constructor(
    private readonly _framework: Framework,
    private readonly _activators: Activators,
  ) {}

  /** These bundles and all that they require, each after what it requires. Names that no one knows are left out. */
  getSortedSymbolics(names: readonly string[]): string[] {
    const sorted: string[] = [];
    const seen = new Set<string>();
    const add = (name: string): void => {
      const symbolic = this._framework.symbolics.get(name);
      if (!symbolic || seen.has(name)) return;
      seen.add(name);
      symbolic.getRequire().forEach(add);
      sorted.push(name);
    };
    names.forEach(add);
    return sorted;
  }

  /** Once for each; one that fails is reported, and its totem stays incomplete. */
  installBundle(name: string): void {
    const symbolic = this._framework.symbolics.get(name);
    if (!symbolic || this._installed.has(name)) return;
    this._installed.add(name);
    const { header } = symbolic;
    const activator = header.Activator || FrameworkDefault.ACTIVATOR_CLASSNAME;
    const type = this._activators[activator];
    try {
      if (!type) throw new Error(`there is no activator "${activator}"`);
      new type().start(new BundleContext(this._framework, header));
    } catch (error) {
      this._framework.fail(`Bundle "${name}" failed: ${faultText(error)}`);
    }
  }

  add(bundle: Bundle): void {
    this._bundles.set(bundle.bundleID, bundle);
  }

  getBundleById(id: number): Bundle | null {
    return this._bundles.get(id) ?? null;
  }
}
