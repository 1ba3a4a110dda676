import { feature } from '#game';
import { SkEditorDoor } from './editor/SkEditorDoor';

/** Ground: how fighters move, strike and use their skills in a battle, and the editor of skills for developers. */
export default feature({ managers: { skEditor: SkEditorDoor } });
