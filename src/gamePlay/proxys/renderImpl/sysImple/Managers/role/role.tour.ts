import { PrivacyViewManager } from './PrivacyViewManager';

export default { PrivacyViewManager: () => PrivacyViewManager.getMe().openPanel(PrivacyViewManager.PRIVACY_STR) };
