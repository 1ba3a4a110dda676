/*
 * Opens each divine gear window in a state worth looking at. The entries share one grown hero and
 * one piece for the first place, and some spread made-up levels or rolls over a copy of that
 * piece, so the real record stays as it is.
 */
import { CardPanel, CardTool, SysRef } from '#game';
import { inBag } from './piece';
import { RiseListTips } from './RiseListTips';
import { SZIntensTip } from './SZIntensTip';
import { SZMeltTips } from './SZMeltTips';
import { SZRiseTip } from './SZRiseTip';
import { SZRollTip } from './SZRollTip';
import { SZSkillPanel } from './SZSkillPanel';
import { SzMasterTips } from './SzMasterTips';

const grown = () => CardTool.getCards().find(({ Star }) => Star >= 10)!;
/**
 * Falls back on the worn piece at place 6 when the bag has none for the first place.
 */
const piece = () => inBag(0)[0] ?? SysRef.cardEquipManager.getEquip(grown().OnlyID, 6);

export default {
  SZManager: () => {
    const card = grown();
    // Asks to put a piece on before the page opens, so that not every place is empty.
    SysRef.szManager.sendRpcNotice('3.6', { i64WearId: inBag(1)[0]?.i64Id, cardonlyid: card.OnlyID });
    CardPanel.getMe().openCard(card);
    SysRef.szManager.openMe();
  },
  SZTips: () => SysRef.szTips.open(piece(), null, true),
  // Level 13 below a highest of 16 makes the track show lost cells too.
  SZIntensTip: () => SZIntensTip.getMe().open({ ...piece(), swlev: 13, swhislev: 16 }),
  SZRollTip: () =>
    SZRollTip.getMe().open({
      ...piece(),
      swattrid: [20001, 20005],
      swattridpreview: [20001, 20009],
      swrefinepreview: 1,
    }),
  SZRiseTip: () => SZRiseTip.getMe().open(piece()),
  RiseListTips: () => RiseListTips.getMe().open({ info: piece(), select: [], confirmSelect: () => {} }),
  SzMasterTips: () =>
    SzMasterTips.getMe().open({ equips: [0, 1, 2, 3].map((i) => ({ ...(inBag(i)[0] ?? piece()), swhislev: 7 + i })) }),
  SZSkillPanel: () => SZSkillPanel.getMe().openMe(),
  SZMeltTips: () => SZMeltTips.getMe().openAll(),
};
