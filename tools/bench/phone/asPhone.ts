/** Ms from frame to frame. */
const FRAME = 16;
/** The same when `passTime` lets time go by. */
const LEAP = 500;

/**
 * Runs in a page before its own scripts, on a machine that is so many times as fast as a phone. While the game runs, its clock goes that much
 * faster: what does a piece of its work at a time, for so many ms, does as little as on the phone. Of whatever is drawn together only the
 * first triangle is painted: pictures go where they are needed, but the rest would take most of a machine without a graphics card.
 */
export const asPhone = (faster: number): string => `
  Object.defineProperty(navigator, 'deviceMemory', { value: 4 });
  const now = performance.now.bind(performance);
  let ahead = 0;
  let began = null;
  const spent = () => began === null ? 0 : ${faster - 1} * (now() - began);
  performance.now = () => now() + ahead + spent();
  const slowly = (run) => () => {
    began = now();
    try {
      return run();
    } finally {
      ahead += spent();
      began = null;
    }
  };
  globalThis.requestAnimationFrame = (run) => setTimeout(slowly(() => run(performance.now())), ${FRAME});
  const { scheduler } = globalThis;
  const postTask = scheduler.postTask.bind(scheduler);
  scheduler.postTask = (run, options) => postTask(slowly(run), options);
  globalThis.passTime = async (ms) => {
    for (let gone = 0; gone < ms; gone += ${LEAP}) {
      ahead += ${LEAP};
      await new Promise(requestAnimationFrame);
    }
  };
  for (const { prototype } of [WebGLRenderingContext, WebGL2RenderingContext]) {
    const { drawElements } = prototype;
    prototype.drawElements = function (mode, count, type, offset) {
      drawElements.call(this, mode, Math.min(count, 3), type, offset);
    };
  }`;
