/** Textures that the game may draw with at a time. Without a graphics card each pixel is looked up in all of them. */
const TEXTURES = 2;
const MAX_TEXTURES = 0x8872;
/** Ms from frame to frame. */
const FRAME = 16;

/**
 * Runs in a page before its own scripts: without a graphics card, drawing would take most of the machine. The game's frames come by a
 * timer, so that the browser draws only what changes.
 */
export const spareDrawing = (
  pause = FRAME,
): string => `globalThis.requestAnimationFrame = (run) => setTimeout(() => run(performance.now()), ${pause});
  for (const { prototype } of [WebGLRenderingContext, WebGL2RenderingContext]) {
    const { getParameter } = prototype;
    prototype.getParameter = function (what) {
      return what === ${MAX_TEXTURES} ? ${TEXTURES} : getParameter.call(this, what);
    };
  }`;
