import * as pixi from 'pixi.js';
import type { Canvas } from '../Host';

/** Tells the drawing library where canvases come from. It takes anything without a page for a worker. */
export function drawWithoutPage(userAgent: string, createCanvas: (width?: number, height?: number) => Canvas): void {
  class OldContext {}
  pixi.DOMAdapter.set({
    createCanvas,
    createImage: () => {
      throw new Error('Pictures are read by the host');
    },
    // Nothing that draws with these is used.
    getCanvasRenderingContext2D: () => OldContext as unknown as typeof CanvasRenderingContext2D,
    getWebGLRenderingContext: () => OldContext as unknown as typeof WebGLRenderingContext,
    getNavigator: () => ({ userAgent, gpu: null }),
    getBaseUrl: () => '',
    getFontFaceSet: () => null,
    fetch: () => Promise.reject(new Error('Files are loaded by the host')),
    parseXML: () => {
      throw new Error('Nothing is drawn from XML');
    },
  });
  const isCanvas = (resource: unknown): boolean =>
    typeof resource === 'object' && !!resource && 'getContext' in resource;
  Object.assign(pixi.CanvasSource, { test: isCanvas });
  Object.assign(pixi.webworkerExt, { test: () => true });
}
