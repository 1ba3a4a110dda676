import { feature } from '#game';
import { SkEditorDoor } from './editor/SkEditorDoor';

export default feature({ managers: { skEditor: SkEditorDoor } });
