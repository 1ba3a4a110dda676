import { SysRef, TplTable } from '#game';
import { PeachTpl } from './PeachTpl';

export default { PeachSweeping: () => SysRef.peachSweeping.open(TplTable.getTbl(PeachTpl).getTplInfo(1)!) };
