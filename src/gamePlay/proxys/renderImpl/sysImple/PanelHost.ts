/** Shows panels of others as parts of itself, as a frame with tabs does. */
export interface PanelHost {
  /** Players see it, also while the panel still loads. */
  readonly isOpen: boolean;
  /** A panel is about to open by itself. Whether the host opens it instead, now or later; null when that isn't up to it. */
  opens(): boolean | null;
  /** The panel is built. */
  built(): void;
  /** The panel has closed. */
  closes(): void;
  /** What it lacks where a page shows alone, and where that is to be mended. */
  readonly missing: string;
}
