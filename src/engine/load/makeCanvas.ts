/** A canvas to draw on in memory; null without a browser. */
export function makeCanvas(width: number, height: number): HTMLCanvasElement | null {
  if (!globalThis.document) return null;
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  return canvas;
}
