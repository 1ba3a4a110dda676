/*
 * Opens each of the tomb's panels directly with fixed sample data, without playing up to it.
 */
import { ItemTool, SysRef, standBattle, TplTable } from '#game';
import { TombFightPlanel } from './TombFightPlanel';
import { TombFormat } from './TombFormat';
import { TombOfSwordTpl } from './TombOfSwordTpl';
import { TombRetPlanel } from './TombRetPlanel';
import { TombRwdPanel } from './TombRwdPanel';

const FIRST = 65252001;
const TOMB = 52;
const rwds = ItemTool.splitAsItems('206072_2|206006_20|701002_15|701001_3900');
const tpl = () => TplTable.getTbl(TombOfSwordTpl).getTplInfo(1)!;

export default {
  TombField: () => standBattle(FIRST, SysRef.tombField),
  // 0b101 stands for the first and third star, so the panel shows a gap between them.
  TombFightPlanel: () => TombFightPlanel.getMe().open({ tpl: tpl(), bits: 0b101 }),
  TombFormat: () => {
    // The stage is set on the shared instance before it opens.
    TombFormat.getMe().stage = tpl();
    TombFormat.getMe().openID(0, null, { battle: tpl().FBid }, true);
  },
  TombRetPlanel: () => TombRetPlanel.getMe().showPanel({ rwds }, TOMB, false, FIRST),
  TombRwdPanel: () => TombRwdPanel.getMe().showMe(1),
};
