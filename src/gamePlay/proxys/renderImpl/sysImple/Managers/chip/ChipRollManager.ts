import type { ItemEntry, Reply } from '#game';
import {
  AttrType,
  CardCamp,
  CardJob,
  eGongFaEffect,
  GamePlayTpl,
  IntroPanel,
  ItemTpl,
  ManagerBase,
  MyLogicData,
  OptionPanel,
  pairsOf,
  QueryTools,
  SendMsgTools,
  SpAttrType,
  StrTools,
  SysRef,
  Texts,
  UIStage,
} from '#game';
import { gudong4UI } from '#views';
import type { Antique } from './Antique';
import { linesFor } from './Antique';
import { ChipLevTpl } from './ChipLevTpl';
import { ChipOper } from './ChipOper';
import { ChipRollTpl } from './ChipRollTpl';
import { ALL } from './chipRules';

const GUIDE = 617; // 古玩洗练用的道具
const GUIDES = 618; // 古玩洗练一次用几个道具
const RULES = 1161; // 1. 重洗会更换古玩的职业属性和阵营属性。 2. 使用定向道具可以指定结果。 3…
const ANY_CAMP = 1150; // 随机阵营
const ANY_JOB = 1149; // 随机职业
const GENERAL = 475; // 通用
const NO_CAMP = 1151; // 请先选择阵营
const NO_JOB = 1152; // 请先选择职业
const NO_CAMP_ATTR = 1153;
const NO_JOB_ATTR = 1154;

/** What the player wants of an antique; missing ones aren't chosen yet. */
interface Choice {
  /** `CardCamp.ENUM_MAX` is any. */
  readonly camp?: number;
  /** -1 is any. */
  readonly job?: number;
  readonly campAttr?: number;
  readonly jobAttr?: number;
}

const random: Choice = { camp: CardCamp.ENUM_MAX, job: ALL };

/** Looks at an antique again: it may turn out to be for others. What it is now stays until the player saves the new. */
export class ChipRollManager extends ManagerBase<gudong4UI> {
  private _antique: Antique | null = null;
  private selectData: Choice = random;

  constructor() {
    super(gudong4UI);
  }

  get info(): Antique | null {
    return this._antique;
  }

  open(antique: Antique): void {
    this._antique = antique;
    this.selectData = random;
    this.openMe();
  }

  protected override initManager(): void {
    this.followOpen({
      antiquesChanged: this._again,
      itemCmdUpdateBagItem: this._render,
      '2.6': ({ dwRet, szCmdID }: Reply<'2.6'>) => {
        if (szCmdID === '3.179' && !dwRet) for (const [i, row] of this._ui.listPairs.cells.entries()) row.reveal(i);
      },
    });
  }

  protected override initPanel(): void {
    const { _ui } = this;
    UIStage.getMe().setFree(this);
    _ui.btnTip.on('click', this, () => IntroPanel.getMe().showIntro(RULES));
    _ui.btnRoll.on('click', this, this._roll);
    _ui.btnSave.on('click', this, () => this._ask({ opttype: ChipOper.KEEP }));
    _ui.checkUseProp.on('change', this, this._useProp);
  }

  protected override afterOpen(): void {
    this._ui.checkUseProp.selected = false;
    this._render();
  }

  private _again(): void {
    const now = this._antique && SysRef.chipManager.store.get(this._antique.chipInfo.onlyid);
    if (!now) {
      this.closeMe();
      return;
    }
    // What it was can't be held fast any more, and what was wished for has come.
    if (now.dwBaseId !== this._antique?.dwBaseId) this._forget();
    this._antique = now;
    this._render();
  }

  private get _isWish(): boolean {
    return this._ui.checkUseProp.selected;
  }
  /** The smallest ones are for all jobs. */
  private get _hasJob(): boolean {
    return (this._antique?.chipTpl.gridType ?? 0) > 0;
  }
  private get _prop(): ItemEntry {
    return { dwBaseId: GamePlayTpl.queryValueByID(GUIDE), dwCount: GamePlayTpl.queryValueByID(GUIDES) };
  }

  private _useProp(): void {
    const { checkUseProp } = this._ui;
    if (checkUseProp.selected && MyLogicData.isNotEnough([this._prop], Texts.NOT_ENOUGH_ITEMS))
      checkUseProp.selected = false;
    this._forget();
    this._render();
  }

  private _forget(): void {
    this.selectData = this._isWish ? {} : random;
  }

  private _render(): void {
    const { _antique: antique, _ui } = this;
    if (!antique) return;
    const { baseInfo, chipInfo, chipTpl2 } = antique;
    const later = chipInfo.xilianbaseid ? ChipLevTpl.of(chipInfo.xilianbaseid, chipInfo.level) : null;
    _ui.boxItem.canOperate = false;
    _ui.boxItem.dataSource = antique;
    _ui.labName.text = `${baseInfo.name}${chipInfo.level ? `+${chipInfo.level}` : ''}`;
    _ui.listPairs.array = pairsOf(linesFor(chipTpl2), later ? linesFor(later) : []);
    const { dwBaseId, dwCount } = this._prop;
    _ui.icnProp.dataSource = { dwBaseId, dwCount: 1 };
    _ui.labProp.text = `${ItemTpl.queryByID(dwBaseId)?.name} ${QueryTools.getItemCountByID(dwBaseId)}/${dwCount}`;
    _ui.listWish.array = this._wishes(antique);
    _ui.labFree.visible = !this._isWish;
    for (const [i, cost] of this._costs.entries()) _ui[`boxCost${(i + 1) as 1 | 2}`].setItem(cost);
    _ui.btnSave.visible = later !== null;
    _ui.btnRoll.x = later ? Number(_ui.btnRoll.ui.x) : _ui.btnRoll.parent!.width / 2;
  }

  // --- What the player wants
  private _wishes({ chipTpl2: { attrCamp, attrJob, camp, job, type } }: Antique) {
    const { selectData: chosen, _isWish: isWish } = this;
    const rows = ChipRollTpl.ofType(type);
    const attrName = (id: number | undefined): string => (id ? AttrType.toName(id, false) : '');
    const choose = <K extends keyof Choice>(
      title: string,
      key: K,
      options: readonly number[],
      nameOf: (id: number) => string,
    ) => {
      if (!options.length) {
        SendMsgTools.messageLocalText(key === 'campAttr' ? NO_CAMP : NO_JOB);
        return;
      }
      OptionPanel.getMe().choose(
        title,
        options.map((id) => ({ name: nameOf(id), words: '' })),
        (index) => {
          // Attributes go with their owner.
          const reset = key === 'camp' ? { campAttr: undefined } : key === 'job' ? { jobAttr: undefined } : {};
          this.selectData = { ...this.selectData, ...reset, [key]: options[index] };
          if (this.isOpen) this._render();
        },
      );
    };
    const camps = isWish ? CardCamp.chipRollAllCampNewArr : [camp, CardCamp.ENUM_MAX];
    const jobs = isWish ? [0, 1, 2, 3] : [job, ALL];
    const attrsOf = (key: 'campAttr' | 'jobAttr', fits: (row: ChipRollTpl) => boolean): number[] => [
      ...new Set(rows.filter(fits).flatMap((row) => row[key] || [])),
    ];
    const wish = (old: string, words: string, go: () => void) => ({ old, wish: words, choose: go });
    return [
      wish(campName(camp), chosen.camp === undefined ? '' : campName(chosen.camp), () =>
        choose('阵营', 'camp', camps, campName),
      ),
      ...(isWish
        ? [
            wish(attrName(attrCamp[0]?.[1]), attrName(chosen.campAttr), () =>
              choose(
                '阵营属性',
                'campAttr',
                attrsOf('campAttr', (row) => row.camp === chosen.camp),
                attrName,
              ),
            ),
          ]
        : []),
      ...(this._hasJob
        ? [
            wish(jobName(job), chosen.job === undefined ? '' : jobName(chosen.job), () =>
              choose('职业', 'job', jobs, jobName),
            ),
          ]
        : []),
      ...(this._hasJob && isWish
        ? [
            wish(attrName(attrJob[0]?.[1]), attrName(chosen.jobAttr), () =>
              choose(
                '职业属性',
                'jobAttr',
                attrsOf('jobAttr', (row) => row.job === chosen.job),
                attrName,
              ),
            ),
          ]
        : []),
    ];
  }

  /** What stays costs more, unless the guide sees to it. */
  private get _costs(): readonly ItemEntry[] {
    const { camp, job } = this.selectData;
    const tpl = this._antique!.chipTpl2;
    const keepsCamp = !this._isWish && camp !== CardCamp.ENUM_MAX;
    const keepsJob = !this._isWish && job !== ALL;
    return [
      [tpl.rollCost1, keepsCamp ? tpl.lockCost1 : [], keepsJob ? tpl.lockCost11 : []],
      [tpl.rollCost2, keepsCamp ? tpl.lockCost2 : [], keepsJob ? tpl.lockCost21 : []],
    ].map((costs) => ({
      dwBaseId: costs[0][0].dwBaseId,
      dwCount: SpAttrType.getSpEffAdd(
        eGongFaEffect.GFE_MIBAO_COSTUP,
        costs[0][0].dwBaseId,
        costs.flat().reduce((sum, { dwCount }) => sum + dwCount, 0),
      ),
    }));
  }

  private _roll(): void {
    const { camp, campAttr, job, jobAttr } = this.selectData;
    const isWish = this._isWish;
    const missing = [
      camp === undefined && NO_CAMP,
      this._hasJob && job === undefined && NO_JOB,
      isWish && this._hasJob && !jobAttr && NO_JOB_ATTR,
      isWish && !campAttr && NO_CAMP_ATTR,
    ].find(Boolean);
    if (missing) {
      SendMsgTools.messageLocalText(missing);
      return;
    }
    if (MyLogicData.isNotEnough(isWish ? [...this._costs, this._prop] : this._costs, true)) return;
    const place = { posx: camp, posy: this._hasJob ? job : ALL };
    this._ask({
      opttype: ChipOper.REROLL,
      ...place,
      ...(isWish && { param1: campAttr, param2: jobAttr ?? 0, param3: 1 }),
    });
  }

  private _ask(body: { readonly opttype: number }): void {
    if (this._antique) this.sendRpcNotice('3.179', { ...body, collectiononlyid: this._antique.chipInfo.onlyid });
  }
}

function campName(camp: number): string {
  if (camp === CardCamp.ENUM_MAX) return StrTools.getLocalText(ANY_CAMP);
  return camp === ALL ? StrTools.getLocalText(GENERAL) : CardCamp.getNameTitle(camp, false);
}
const jobName = (job: number): string => (job === ALL ? StrTools.getLocalText(ANY_JOB) : CardJob.getName(job));
