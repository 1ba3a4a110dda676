/** Windows that show pages of other features, by their fields of `SysRef`. Each names itself here. */
// biome-ignore lint/suspicious/noEmptyInterface: features fill it.
export interface PageHosts {}

/** The panel of a manager, shown under a tab in the window of another feature. */
export interface Page {
  readonly manager: new () => object;
  /** Its place among the tabs. */
  readonly tab: number;
  readonly label: string;
  /** What code calls the tab, where it isn't the number. */
  readonly tag?: string;
  /** The function that opens it: there is no tab before. */
  readonly funId?: number;
  /** Whether there is a tab at the moment. */
  readonly shows?: () => boolean;
  /** The number or name of its red dot. */
  readonly dot?: number | string;
  /** It has a door of its own in the city, which calls to it: that of the window stays calm. */
  readonly hasDoor?: boolean;
}

/** What the manager of such a window offers. */
export interface PageHost {
  /** Called at start, when all managers are there. */
  addPage(page: Page): void;
}
