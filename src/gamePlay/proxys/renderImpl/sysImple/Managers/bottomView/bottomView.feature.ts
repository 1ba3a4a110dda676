import { BottomViewManager, feature } from '#game';

export default feature({ managers: { bottomViewManager: BottomViewManager } });
