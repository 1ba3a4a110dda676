import { sceneClasses } from '#editorClasses';
import { editorScenes } from '#editorScenes';
import { scenes } from '#engine';

/** The scene file lacks it: it comes with the editor's code. */
export function useEditorScene(): void {
  scenes.add(editorScenes);
  for (const [name, type] of Object.entries(sceneClasses)) scenes.registerClass(name, type);
}
