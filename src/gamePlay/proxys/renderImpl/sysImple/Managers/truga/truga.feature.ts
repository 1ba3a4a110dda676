import { feature } from '#game';
import { TrugaFmtPanel } from './TrugaFmtPanel';

export default feature({ managers: { trugaFmtPanel: TrugaFmtPanel } });
