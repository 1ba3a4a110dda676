/** Shows panels of others as parts of itself, as a frame with tabs does. */
export interface PanelHost {
  /** A panel is about to open by itself. True when the host opens it, now or later. */
  opens(): boolean;
  /** The panel is built. */
  built(): void;
  /** The panel has closed. */
  closes(): void;
}
