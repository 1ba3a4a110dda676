import { SysRef, standBattle, TplTable } from '#game';
import { GemFightPanel } from './GemFightPanel';
import { GemInsRetPanel } from './GemInsRetPanel';
import { GemTpl } from './GemTpl';
import { SecretFmtPanel } from './SecretFmtPanel';
import { SecretInsRetPanel } from './SecretInsRetPanel';
import { StarRwdPanel } from './StarRwdPanel';

const [BOUNTY, PASSAGE] = [65240001, 65244001];
const [GEM, SECRET_ROAD] = [17, 48];
const tpl = () => TplTable.getTbl(GemTpl).getTplInfo(1)!;

export default {
  GemFightPanel: () => GemFightPanel.getInstance().open({ board: SysRef.gemInsManager, tpl: tpl(), bits: 0b101 }),
  GemFormat: () => SysRef.gemInsManager.challenge(tpl()),
  GemInsField: () => standBattle(BOUNTY, SysRef.gemInsField),
  GemInsRetPanel: () => GemInsRetPanel.getMe().showPanel({ rwds: [] }, GEM, false, BOUNTY),
  SecretField: () => standBattle(PASSAGE, SysRef.secretField),
  SecretFmtPanel: () => {
    SecretFmtPanel.getMe().stage = tpl();
    SecretFmtPanel.getMe().showMe(3, () => {});
  },
  SecretInsRetPanel: () => SecretInsRetPanel.getMe().showPanel({ rwds: [] }, SECRET_ROAD, false, PASSAGE),
  StarRwdPanel: () => StarRwdPanel.getMe().showMe(SysRef.gemInsManager),
};
