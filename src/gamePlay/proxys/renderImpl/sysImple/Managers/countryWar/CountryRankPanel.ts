import type { Reply } from '#game';
import { itemTiers, ManagerBase, MyLogicData, SysRef, TplTable, UIStage } from '#game';
import { guozhanzi3UI } from '#views';
import { CountryOperType } from './CountryOperType';
import { CountryRwdTpl } from './CountryRwdTpl';

/** Its tabs; the latter two are also the types of rewards. */
const Tab = { RANKING: 0, PEOPLE: 1, CAMPS: 2 } as const;
/** In the ranking, the type of camps. */
const CAMP = 1;

/** Camps and players, by what they have done for the war, and what their places bring. */
export class CountryRankPanel extends ManagerBase<guozhanzi3UI> {
  private _infos: Reply<'31.163'>['infos'] = [];

  constructor() {
    super(guozhanzi3UI);
  }

  protected override initManager(): void {
    this.followOpen({
      '31.163': ({ infos }) => {
        this._infos = infos;
        this._render();
      },
    });
  }

  protected override initPanel(): void {
    UIStage.getMe().setFree(this);
    this._ui.tabRank.on('select', this, this._render);
  }

  protected override afterOpen(): void {
    this._ui.tabRank.selectedIndex = Tab.RANKING;
    this.keepAsking(this._ask);
  }

  private _ask(): void {
    this.sendRpcNotice('31.158', { qType: CountryOperType.REQ_RANK });
  }

  private _render(): void {
    const { boxRank, boxRwd, listRank, listRwd, tabRank } = this._ui;
    const tab = tabRank.selectedIndex;
    boxRank.visible = tab === Tab.RANKING;
    boxRwd.visible = !boxRank.visible;
    listRank.array = [...this._infos];
    const isCamp = tab === Tab.CAMPS;
    const rows = this._infos.filter(({ type }) => (type === CAMP) === isCamp);
    const { myCamp, points } = SysRef.countryWar;
    // Only those who have points share what their camp gets.
    const own = isCamp
      ? rows.find(({ nCamp }) => points > 0 && nCamp === myCamp)
      : rows.find(({ onlyId }) => `${onlyId}` === `${MyLogicData.roleOnlyId}`);
    const tiers = TplTable.getTbl(CountryRwdTpl).getFlattenList();
    listRwd.array = itemTiers(
      tiers.filter(({ type }) => type === tab).map(({ rank, rwd }) => ({ rank, rwds: rwd })),
      own?.rank,
    );
  }
}
