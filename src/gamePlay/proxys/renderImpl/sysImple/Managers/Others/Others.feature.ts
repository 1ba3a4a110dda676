import { feature, OthersManager } from '#game';

/** Ground: dialogs and services that no single feature owns, such as previews of prizes and the message for a broken line. */
export default feature({ managers: { othersManager: OthersManager } });
