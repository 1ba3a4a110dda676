import { ItemTool, SysRef, standBattle, TplTable } from '#game';
import { GemFightPanel } from './GemFightPanel';
import { GemInsRetPanel } from './GemInsRetPanel';
import { GemTpl } from './GemTpl';
import { SecretFmtPanel } from './SecretFmtPanel';
import { SecretInsRetPanel } from './SecretInsRetPanel';
import { StarRwdPanel } from './StarRwdPanel';

const BOUNTY = 65240001;
const PASSAGE = 65244001;
const GEM = 17;
const SECRET_ROAD = 48;
const rwds = ItemTool.splitAsItems('701002_10|701001_8200|206006_4|209102_1');
const tpl = () => TplTable.getTbl(GemTpl).getTplInfo(1)!;

export default {
  GemFightPanel: () => GemFightPanel.getMe().open({ board: SysRef.gemInsManager, tpl: tpl(), bits: 0b101 }),
  GemFormat: () => SysRef.gemInsManager.challenge(tpl()),
  GemInsManager: () => {
    const leveldoneinfos = [7, 3, 7, 5, 7, 7, 7, 1].map((doneinfo, i) => ({ insindex: i + 1, doneinfo }));
    const state = { dailyprizegetlog: 0, firstdoneusecount: 2, chapterprize: [], starsprizegetlog: [9] };
    SysRef.gemInsManager.refreshData({ ...state, leveldoneinfos });
    SysRef.gemInsManager.openMe();
  },
  GemInsField: () => standBattle(BOUNTY, SysRef.gemInsField),
  GemInsRetPanel: () => GemInsRetPanel.getMe().showPanel({ rwds }, GEM, false, BOUNTY),
  SecretField: () => standBattle(PASSAGE, SysRef.secretField),
  SecretFmtPanel: () => {
    SecretFmtPanel.getMe().stage = tpl();
    SecretFmtPanel.getMe().showMe(3, () => {});
  },
  SecretInsRetPanel: () => SecretInsRetPanel.getMe().showPanel({ rwds }, SECRET_ROAD, false, PASSAGE),
  StarRwdPanel: () => StarRwdPanel.getMe().showMe(SysRef.gemInsManager),
};
