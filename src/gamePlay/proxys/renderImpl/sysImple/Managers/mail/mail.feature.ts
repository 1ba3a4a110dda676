import { feature } from '#game';
import { MailManager } from './MailManager';

export default feature({ managers: { mailManager: MailManager } });
