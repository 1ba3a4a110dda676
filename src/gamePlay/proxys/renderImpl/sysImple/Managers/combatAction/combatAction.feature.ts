import { feature } from '#game';
import { BattleActions } from './BattleActions';
import { SkEditorDoor } from './editor/SkEditorDoor';

/** Ground: how fighters move, strike and use their skills in a battle, and the editor of skills for developers. */
export default feature({ managers: { battleActions: BattleActions, skEditor: SkEditorDoor } });
