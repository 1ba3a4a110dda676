import { unzlibSync } from 'fflate';
import type { ContainerWorker } from './Container';

/** The other end of a `ContainerWorker`. */
interface Game {
  onMessage(handler: (message: Parameters<ContainerWorker['postMessage']>[0]) => void): void;
  postMessage(message: Parameters<Parameters<ContainerWorker['onMessage']>[0]>[0]): void;
}

/** The entry of the package's worker: unpacks what the game sends. */
export function serveGame(game: Game): void {
  game.onMessage(({ packed }) => {
    try {
      const { buffer, byteOffset, byteLength } = unzlibSync(new Uint8Array(packed));
      game.postMessage({ unpacked: buffer.slice(byteOffset, byteOffset + byteLength) });
    } catch {
      game.postMessage({});
    }
  });
}
