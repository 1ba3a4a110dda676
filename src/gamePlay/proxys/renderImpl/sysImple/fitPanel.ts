import type { View } from '#engine';

/** A panel that reaches from top to bottom follows the screen by its edges; any other stands in its middle. */
export function fitPanel(view: View): void {
  const isPlaced = [view.top, view.bottom, view.centerY].some((edge) => !Number.isNaN(edge));
  if (!isPlaced) view.centerX = view.centerY = 0;
}
