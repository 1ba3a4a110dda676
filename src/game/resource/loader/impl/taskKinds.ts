/*
 * Settles for each loadable type what its file is turned into, its priority and whether it is
 * cached. `LoaderTask` reads its entry when it is created, and `getTask` answers null for types
 * without one.
 */
import type { ResType } from '../ResType';
import type { TaskKind } from './LoadCall';

/** How each kind of resource is loaded. The others have no task. */
export const taskKinds = {
  effect: { load: 'atlas', prio: 4 },
  map: { load: 'image', prio: 0 },
  mapCfg: { load: 'arraybuffer', prio: 4 },
  avatar: { load: 'atlas', prio: 1 },
  template: { load: 'arraybuffer', prio: 4 },
  font: { load: 'ttf', prio: 4, cache: true },
  uiCfg: { load: 'json', prio: 0 },
  uiAtlas: { load: 'atlas', prio: 0, cache: true },
  uiOvCode: { load: 'image', prio: 3, cache: true },
  uiCommon: { load: 'image', prio: 3, cache: true },
  uiAtlasClip: { load: 'image', prio: 3, cache: true },
  uiClip: { load: 'image', prio: 3, cache: true },
  skill: { load: 'atlas', prio: 4 },
  icon: { load: 'image', prio: 0, cache: true },
  sound: { load: 'sound', prio: 0 },
  resCfg: { load: 'arraybuffer', prio: 4 },
  update: { load: 'arraybuffer', prio: 4 },
  js: { load: 'text', prio: 4 },
} satisfies Partial<Record<ResType, TaskKind>>;

/**
 * Derived from the table, so a new entry there is enough to give a type its task.
 */
export type TaskType = keyof typeof taskKinds;
/**
 * `satisfies` keeps the literal names, so `LoadKind<'icon'>` is 'image' and callbacks get the
 * matching result.
 */
export type LoadKind<T extends TaskType> = (typeof taskKinds)[T]['load'];
