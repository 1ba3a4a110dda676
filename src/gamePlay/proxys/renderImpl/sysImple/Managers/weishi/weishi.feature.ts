import { feature } from '#game';
import { CPChangeTip } from './CPChangeTip';
import { WeiShiPanel } from './WeiShiPanel';

export default feature({ managers: { cpChangeTip: CPChangeTip, weiShiPanel: WeiShiPanel } });
