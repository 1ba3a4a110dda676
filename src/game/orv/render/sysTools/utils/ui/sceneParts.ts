import type { SceneNode, SceneProps, Sprite } from '#engine';
import { scenes } from '#engine';

/** The nearest node below the root of a scene's description. */
function find(root: SceneNode | null, field: string, value: unknown): SceneNode | null {
  let level = root?.child ?? [];
  while (level.length) {
    const found = level.find(({ props }) => props[field] !== undefined && `${props[field]}` === `${value}`);
    if (found) return found;
    level = level.flatMap((node) => node.child ?? []);
  }
  return null;
}

export function getPropsByFieldInJSON(uiJSON: SceneNode | null, field: string, value: unknown): SceneProps | null {
  return find(uiJSON, field, value)?.props ?? null;
}

/** Builds one part of a scene, by its `var`. */
export function createCompFromScene(url: string, varName: string): Sprite | null {
  const node = find(scenes.get(url), 'var', varName);
  return node && scenes.build(node);
}
