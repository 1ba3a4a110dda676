import type { SceneNode } from '#engine';
import { scenes } from '#engine';

type SceneClass = Parameters<typeof scenes.registerClass>[1];

const modules = import.meta.glob<Readonly<Record<string, SceneClass>>>([
  '../../src/{customUI,script}/*.ts',
  '../../src/game/orv/render/sysTools/comp/**/*.ts',
  '../../src/gamePlay/proxys/renderImpl/sysImple/Managers/grid/{FellowGrid,IconGrid,SkillGrid}.ts',
  '../../src/gamePlay/proxys/renderImpl/sysImple/Managers/{combatAction,combat/hud,combat/results}/*.ts',
  '../../src/gamePlay/proxys/renderImpl/sysImple/Managers/{card/CardGrid,economy/Purse}.ts',
  '!**/*.test.ts',
]);

function* classesOf({ class: own, comps = [], cell, child = [] }: SceneNode): Generator<string> {
  if (own) yield own;
  for (const component of comps) yield component.class;
  // A name is that of a scene.
  const cellRoot = typeof cell === 'string' ? scenes.get(cell) : cell;
  if (cellRoot) yield* classesOf(cellRoot);
  for (const node of child) yield* classesOf(node);
}

/** Loads the client's classes that these scenes name. One that fails is missing alone. */
export async function registerClasses(roots: readonly SceneNode[]): Promise<void> {
  const names = new Set(roots.flatMap((root) => [...classesOf(root)]));
  const load = async (name: string): Promise<void> => {
    const module = await modules[`../../src/${name.replaceAll('.', '/')}.ts`]?.();
    const type = module?.[name.slice(name.lastIndexOf('.') + 1)];
    if (type) scenes.registerClass(name, type);
  };
  for (const result of await Promise.allSettled([...names].map(load)))
    if (result.status === 'rejected') console.error(result.reason);
}
