/** Ms from frame to frame. */
const FRAME = 16;
/** The same when `passTime` lets time go by. */
const LEAP = 250;

/**
 * Runs in a page before its own scripts, on a machine that is so many times as fast as a phone. While a frame runs, the game's clock goes
 * that much faster: what does a piece of its work a frame, for so many ms, does as little as on the phone. And nothing is painted, which
 * would take most of a machine without a graphics card; all that the game itself does for it stays.
 */
export const asPhone = (faster: number): string => `
  Object.defineProperty(navigator, 'deviceMemory', { value: 4 });
  const now = performance.now.bind(performance);
  let ahead = 0;
  let began = null;
  const spent = () => began === null ? 0 : ${faster - 1} * (now() - began);
  performance.now = () => now() + ahead + spent();
  globalThis.passTime = async (ms) => {
    for (let gone = 0; gone < ms; gone += ${LEAP}) {
      ahead += ${LEAP};
      await new Promise(requestAnimationFrame);
    }
  };
  globalThis.requestAnimationFrame = (run) => setTimeout(() => {
    began = now();
    try {
      run(performance.now());
    } finally {
      ahead += spent();
      began = null;
    }
  }, ${FRAME});
  for (const { prototype } of [WebGLRenderingContext, WebGL2RenderingContext]) {
    const { drawElements } = prototype;
    prototype.drawElements = function (mode, count, type, offset) {
      drawElements.call(this, mode, 0, type, offset);
    };
  }`;
