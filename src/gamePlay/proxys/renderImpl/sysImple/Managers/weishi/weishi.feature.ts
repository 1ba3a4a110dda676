import { feature } from '#game';
import { CPChangeTip } from './CPChangeTip';
import { WeiShiPanel } from './WeiShiPanel';

/** Player: combat power (战力), and what tells when it has grown. */
export default feature({ managers: { cpChangeTip: CPChangeTip, weiShiPanel: WeiShiPanel } });
