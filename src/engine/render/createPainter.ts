// Where functions can't be built from text, this must come first.
import 'pixi.js/unsafe-eval';
import { extensions, WebGLRenderer } from 'pixi.js';
import type { Stage } from '../display/Stage';
import type { Canvas } from '../host/Host';
import { GlowBatcher } from './GlowBatcher';
import { pageUploader } from './PageSource';
import { Painter } from './Painter';

export async function createPainter(stage: Stage, canvas: Canvas): Promise<Painter> {
  extensions.add(pageUploader);
  const renderer = new WebGLRenderer();
  await renderer.init({
    canvas,
    width: stage.clientWidth,
    height: stage.clientHeight,
    resolution: stage.pixelRatio,
    antialias: false,
    eventMode: 'none',
    background: stage.background,
    powerPreference: 'high-performance',
  });
  GlowBatcher.serve(renderer);
  const painter = new Painter(stage, renderer);
  canvas.addEventListener('webglcontextrestored', () => painter.restore());
  return painter;
}
