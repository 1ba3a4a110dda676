import { FuncOpenManager, feature } from '#game';
import { LevChangePanel } from './LevChangePanel';

export default feature({ managers: { funcopenManager: FuncOpenManager, levChange: LevChangePanel } });
