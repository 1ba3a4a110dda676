import { Framework, ManagerBase } from '#game';

/** Fetches the skill editor when a developer asks for it: players never load it. */
export class SkEditorDoor extends ManagerBase {
  override openMe(): boolean {
    if (!Framework.getMe().isDebug) return false;
    void import('./SkEditor').then(({ SkEditor }) => SkEditor.getMe().openMe());
    return true;
  }
}
