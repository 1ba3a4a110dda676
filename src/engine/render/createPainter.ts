// Where functions can't be built from text, this must come first.
import 'pixi.js/unsafe-eval';
import { extensions, WebGLRenderer, webworkerExt } from 'pixi.js';
import type { Stage } from '../display/Stage';
import type { Canvas } from '../host/Host';
import { host } from '../host/Host';
import { timer } from '../time/Timer';
import { GlowBatcher } from './GlowBatcher';
import { pageUploader } from './PageSource';
import { Painter } from './Painter';
import { pictureUploader } from './PictureSource';
import { TextSheet, textUploader } from './TextSheet';

/** Seconds that the screen may stay dark without its graphics memory. Some phones never give it back: then only a new start helps. */
const DARK = 10;

export async function createPainter(stage: Stage, canvas: Canvas): Promise<Painter> {
  extensions.add(pageUploader, pictureUploader, textUploader);
  // Without what pages get for its own input, which nothing here uses.
  Object.assign(webworkerExt, { test: () => true });
  const renderer = new WebGLRenderer();
  await renderer.init({
    canvas,
    width: stage.clientWidth,
    height: stage.clientHeight,
    resolution: stage.pixelRatio,
    antialias: false,
    background: stage.background,
    powerPreference: 'high-performance',
  });
  GlowBatcher.serve(renderer);
  TextSheet.serve(renderer);
  const painter = new Painter(stage, renderer);
  canvas.addEventListener('webglcontextlost', () => {
    let dark = 0;
    timer.loop(1000, painter, () => {
      if (!host.hidden && ++dark === DARK) host.reload();
    });
  });
  canvas.addEventListener('webglcontextrestored', () => {
    timer.clearAll(painter);
    painter.restore();
  });
  return painter;
}
