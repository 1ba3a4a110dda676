import { execFile } from 'node:child_process';
import { relative } from 'node:path';
import type { FSWatcher } from 'vite';
import type { World } from '#server/game/World';
import { readRules } from '#server/host/readSources';
import { load } from '../load';
import type { LatePictures } from './LatePictures';

const SOURCE = /^resources[\\/]|^src[\\/].*([\\/](scenes|tables|protobuf)[\\/]|(\.feature|\.sample|Tpl)\.ts$)/;

/** Builds the resources again when their sources change: a reload of the page shows them. */
export function watchSources(watcher: FSWatcher, world: World, pictures: LatePictures): void {
  let isBuilding = false;
  let isStale = false;
  const build = async (): Promise<void> => {
    if (isBuilding) {
      isStale = true;
      return;
    }
    isBuilding = true;
    isStale = false;
    await pictures.close();
    execFile(process.execPath, ['tools/run.js', 'tools/build/main.ts', 'playing'], async (_, output, errors) => {
      console.log((output + errors).trim());
      pictures.open();
      await reloadSamples(world);
      isBuilding = false;
      if (isStale) void build();
    });
  };
  let pause: NodeJS.Timeout;
  const soon = (): void => {
    clearTimeout(pause);
    pause = setTimeout(build, 100);
  };
  watcher.add(['resources', 'src']);
  // It tells of all files as it finds them.
  watcher.once('ready', () =>
    watcher.on('all', (_, file) => {
      if (SOURCE.test(relative('.', file))) soon();
    }),
  );
}

async function reloadSamples(world: World): Promise<void> {
  try {
    const { samples } = await load<typeof import('../../.cache/samples')>('.cache/samples.ts');
    world.reload(readRules(), Object.values(samples));
  } catch (error) {
    console.error('The server stays as it was:', error);
  }
}
