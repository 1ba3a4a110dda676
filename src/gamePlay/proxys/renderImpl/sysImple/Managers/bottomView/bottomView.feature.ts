import { BottomViewManager, feature } from '#game';

/** City: the icons of the city, the windows that they open, and which pages show in their tabs. */
export default feature({ managers: { bottomViewManager: BottomViewManager } });
