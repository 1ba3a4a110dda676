import type { PointerInput } from '#engine';
import {
  FeatureTool,
  ItemTool,
  ManagerBase,
  MyLogicData,
  ownDuelist,
  rewardTiers,
  SexType,
  SysRef,
  toBytes,
  UIStage,
} from '#game';
import type { pbSimpleRankInfo } from '#netData';
import { tianti3UI } from '#views';
import { LadderRwdTpl } from './LadderRwdTpl';
import { LadderQuery } from './ladderRules';

const PODIUM = 3;

/** The ranks of the ladder, what they get, and the best three, whom others like. */
export class LadderRankPanel extends ManagerBase<tianti3UI> {
  constructor() {
    super(tianti3UI);
  }

  protected override initManager(): void {
    super.initManager();
    this.followOpen({ '31.36': this._render, '31.21': this._render });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabType.on('select', this, this._render);
  }

  protected override afterOpen(): void {
    this._render();
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    SysRef.ladderManager.query(LadderQuery.QT_UI);
  }

  protected override mouse_click({ target: { name } }: PointerInput): void {
    const hero = SysRef.ladderManager.info?.heros[Number(name.at(-1))];
    if (name.startsWith('btnVote') && hero?.display)
      this.sendRpcNotice('31.20', { querytype: LadderQuery.QT_VOTE, parm3: hero.display.onlyId });
  }

  private _render(): void {
    const { info, myrank } = SysRef.ladderManager;
    if (!info) return;
    const { _ui } = this;
    const page = _ui.tabType.selectedIndex;
    const showsRanks = page === 0;
    _ui.boxRank.visible = showsRanks;
    _ui.boxRwd.visible = !showsRanks;
    for (let i = 0; i < PODIUM; i++) {
      const { display, votes = 0 } = info.heros[i] ?? {};
      const entry = display && { name: display.myname, bodyId: display.bodyId, onlyId: display.onlyId, playVal: i + 1 };
      _ui[`box${i}` as 'box0'].dataSource = (entry ?? null) as never;
      const likes = `赞 ${votes}`;
      // Nobody likes themselves: they read how many others do.
      const isOwn = `${display?.onlyId}` === `${MyLogicData.roleOnlyId}`;
      _ui[`box${i}` as 'box0'].nodes.point.text = isOwn ? likes : '';
      const button = _ui[`btnVote${i}` as 'btnVote0'];
      button.visible = !!display && !isOwn;
      button.label = likes;
    }
    _ui.listRank.array = info.simpleranks.slice(PODIUM);
    const { name, power } = ownDuelist();
    _ui.boxMy.dataSource = {
      rank: myrank,
      fightscore: power,
      onlyid: MyLogicData.roleOnlyId,
      name: toBytes(name),
      headid: SexType.myLook,
      botid: 0,
      sex: MyLogicData.sex,
      headframeid: FeatureTool.getMyCosBorderID(),
    } as pbSimpleRankInfo;
    const tiers = LadderRwdTpl.all.map(({ rank, rwd, weekRwd }) => ({
      id: rank,
      rwd: ItemTool.splitAsItems(page === 1 ? rwd : weekRwd).map(({ dwBaseId: type, dwCount: value }) => ({
        type,
        value,
      })),
    }));
    _ui.listRwd.array = rewardTiers(tiers, myrank + 1);
  }
}
