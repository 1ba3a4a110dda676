import type { Container } from './Container';

const SCRIPT = 'workers/request/index.js';
/** Ms. Containers end workers as they like, and don't always say so. */
const PATIENCE = 5000;

/** By a worker, which then goes. */
export async function unpackBeside(container: Container, packed: ArrayBuffer): Promise<Uint8Array> {
  const worker = container.createWorker!(SCRIPT);
  try {
    return await new Promise<Uint8Array>((done, fail) => {
      const late = setTimeout(() => fail(new Error('The worker gives no answer')), PATIENCE);
      worker.onMessage(({ unpacked }) => {
        clearTimeout(late);
        if (unpacked) done(new Uint8Array(unpacked));
        else fail(new Error('The worker can unpack nothing'));
      });
      worker.postMessage({ packed });
    });
  } finally {
    worker.terminate();
  }
}
