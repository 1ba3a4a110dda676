import { scenes } from '#engine';
import { sceneClasses } from '#startClasses';
import { startScenes } from '#startScenes';

/** The screens of loading and login, which are part of the code. */
export function useStartScenes(): void {
  scenes.add(startScenes);
  for (const [name, type] of Object.entries(sceneClasses)) scenes.registerClass(name, type);
}
