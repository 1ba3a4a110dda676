import { feature } from '#game';
import { MailManager } from './MailManager';

/** Friends: the player's mails (邮件). */
export default feature({ managers: { mailManager: MailManager } });
