import type { HostFiles } from './files';
import { USER } from './files';
import type { Handler } from './services';

/** Plays nothing, but as long as a short sound. */
export function makePlayer(files: HostFiles, ask: (name: string, about: unknown) => void): object {
  const ended = new Set<Handler>();
  const player = {
    src: '',
    volume: 1,
    loop: false,
    duration: 0.5,
    startTime: 0,
    play() {
      if (player.src.startsWith(USER)) files.accessSync(player.src);
      ask('play', player.src);
      if (!player.loop) setTimeout(() => [...ended].map((run) => run({})), 500);
    },
    stop() {},
    onEnded: (run: Handler) => void ended.add(run),
    offEnded: (run: Handler) => void ended.delete(run),
  };
  return player;
}
