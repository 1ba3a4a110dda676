import { record } from '#src/game/resource/pattern/resource/templates/record';
import { TplTable } from '#src/game/resource/pattern/resource/templates/TplTable';

/** A level of what can befall a fighter. Effects are joined by "|", each an id and whether it lies at the bottom. */
export class StatusTpl extends record(
  'mydb_status_tbl',
  {
    id: '状态id|d',
    level: '状态等级|d',
    team: '状态组id|d',
    name: '状态名称|s',
    bigIcon: '状态大图标|s',
    icon: '状态图标|s',
    show: '是否需要显示|d',
    noAtkRet: '仅表现|d',
    desc: '状态文字说明|s',
    deepColorDesc: '状态文字说明深色底|s',
    toggleEff: '触发特效|s',
    beatEff: '被击特效|s',
    effID: '状态调用特效|s',
    /** In place of `effID`: by the number of stacks, joined by ",". */
    stackableEff: '多层调用特效|s',
    isFrameEff: '状态特效类型|d',
    coverRole: '状态特效层级|d',
    dyeType: '状态染色|d',
    /** What the fighter can't do meanwhile: see `SpEffect`. */
    spEffect: '特殊表现|d',
    lastRound: '持续回合|d',
    hideByDeath: '死亡是否屏蔽|d',
    changeModel: '生效时使用其他模型|s',
    fashionModel: '模型是否受时装影响|d',
    /** Percent; -1 leaves it. */
    changeAlpha: '状态改变alpha|d',
    isRise: '是否仙人状态|d',
    toggleWord: '状态触发飘字|s',
    dieWord: '死亡触发飘字|s',
    retPrefix: '结算前缀|s',
  },
  { viceKey: 'level' },
) {
  /** By level. */
  static queryByID(id: number): Readonly<Record<string, StatusTpl>> | null {
    return TplTable.getTbl(StatusTpl).getTplInfo(id);
  }

  static queryByIDNLevel(id: number, level = 1): StatusTpl | null {
    return StatusTpl.queryByID(id)?.[level] ?? null;
  }

  /** On dark grounds. */
  get desc2(): string {
    return this.deepColorDesc;
  }
}
