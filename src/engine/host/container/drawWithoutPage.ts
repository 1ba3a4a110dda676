import * as pixi from 'pixi.js';
import type { Canvas } from '../Host';

/** Older hosts have only the first WebGL. Containers don't name the kinds, and the library adds to the first what it lacks most. */
class FirstWebGL {
  static [Symbol.hasInstance](context: object): boolean {
    return !('texStorage2D' in context);
  }
}

/** Tells the drawing library where canvases come from. */
export function drawWithoutPage(userAgent: string, createCanvas: (width?: number, height?: number) => Canvas): void {
  class Context2D {}
  pixi.DOMAdapter.set({
    createCanvas,
    createImage: () => {
      throw new Error('Pictures are read by the host');
    },
    // Its texts aren't used.
    getCanvasRenderingContext2D: () => Context2D as typeof CanvasRenderingContext2D,
    getWebGLRenderingContext: () => FirstWebGL as typeof WebGLRenderingContext,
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
}
