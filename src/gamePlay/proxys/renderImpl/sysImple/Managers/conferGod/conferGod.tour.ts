import { SysRef } from '#game';
import { ConferBagTip } from './ConferBagTip';
import { ConferGodTips } from './ConferGodTips';
import { ConferGodTpl } from './ConferGodTpl';
import { ALTAR } from './conferRules';

export default {
  ConferGodManager: () => SysRef.homelandUpgrade.showView(ALTAR),
  ConferBagTip: () => ConferBagTip.getMe().open({ index: 6, camp: 0, tpl: ConferGodTpl.queryByCampNIndex(0, 6) }),
  ConferGodTips: () => ConferGodTips.getMe().open(0),
};
