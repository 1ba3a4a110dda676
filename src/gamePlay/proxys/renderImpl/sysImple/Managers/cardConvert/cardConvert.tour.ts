import { SysRef } from '#game';
import { CardConvertBag } from './CardConvertBag';

export default { CardConvertBag: () => CardConvertBag.getMe().showPanel(2, SysRef.cardConvertManager.rowOf(1)!, 0) };
