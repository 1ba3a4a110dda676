import type { TabPanel } from './TabPanel';

/** The place of a tab in its bar, or the tag of its item. */
export type TabKey = string | number;

/** What belongs to a tab. */
export interface TabPage {
  readonly coIndex: TabKey;
  readonly coFunMan: TabPanel;
  /** Field of the box around it, in the panel that has the bar. */
  readonly coBoxVar: string;
  /** False keeps it closed. */
  readonly checkOpenFun: ((this: TabPanel) => boolean) | null;
  /** Whose panel has the bar; without one it is the manager's own. */
  readonly masterMan: TabPanel | null;
}

interface Registration {
  readonly tabName: string;
  readonly coIndex: TabKey;
  readonly master: TabPanel | null;
}

/** All that managers have bound to tabs, by the name of the bar. */
export class TabPages {
  private readonly _bars = new Map<string, Map<TabKey, TabPage>>();
  private readonly _managers = new Map<TabPanel, Registration[]>();

  add(tabName: string, page: TabPage): void {
    const { coIndex, coFunMan, masterMan } = page;
    const bar = this._bars.get(tabName) ?? new Map<TabKey, TabPage>();
    this._bars.set(tabName, bar.set(coIndex, page));
    this._managers.set(coFunMan, [...this.of(coFunMan), { tabName, coIndex, master: masterMan }]);
  }

  get(tabName: string, key: TabKey): TabPage | null {
    return this._bars.get(tabName)?.get(key) ?? null;
  }

  all(tabName: string): Iterable<TabPage> {
    return this._bars.get(tabName)?.values() ?? [];
  }

  /** In the order they were made. */
  of(manager: TabPanel): readonly Registration[] {
    return this._managers.get(manager) ?? [];
  }
}
