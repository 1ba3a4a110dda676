import { CardTool, SysRef } from '#game';
import type { Antique } from './Antique';
import { ChipAttrPanel } from './ChipAttrPanel';
import { ChipIntenTip } from './ChipIntenTip';
import { ChipOper } from './ChipOper';
import { ChipRollManager } from './ChipRollManager';

const hero = () => CardTool.getCards().find(({ Level, Star }) => Level >= 40 && Star >= 6) ?? CardTool.getCards()[0];
const large = (): Antique => SysRef.chipManager.bag.find(({ chipTpl }) => chipTpl.gridType === 3)!;

export default {
  ChipItemTips: () => SysRef.chipItemTips.openId(150200),
  ChipManager: () => {
    SysRef.chipManager.autoSet(hero());
    SysRef.chipManager.openCard(hero());
  },
  ChipTips: () => SysRef.chipTips.open(large()),
  ChipAttrPanel: () => ChipAttrPanel.getMe().open(hero()),
  ChipIntenTip: () => ChipIntenTip.getMe().open(large()),
  ChipRollManager: () => {
    const antique = large();
    SysRef.chipManager.sendRpcNotice('3.179', {
      opttype: ChipOper.REROLL,
      collectiononlyid: antique.chipInfo.onlyid,
      posx: 7,
      posy: -1,
    });
    ChipRollManager.getMe().open(antique);
  },
};
