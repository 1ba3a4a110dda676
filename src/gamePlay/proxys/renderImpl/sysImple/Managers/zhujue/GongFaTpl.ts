import { record, TplTable, VCus } from '#game';

/** A technique of the main character at each of its levels, from 0 on. */
export class GongFaTpl extends record(
  'mydb_huashengongfa_tbl',
  {
    id: 'ID|d',
    name: '名称|s',
    lev: '等级|d',
    /** 0 at the top. */
    nextlv: '升级后等级|d',
    cost: ['升级资源消耗|s', VCus.splitAsTypeValue],
    itemcost: ['升级道具消耗|s', VCus.splitAsItems],
    resetRwds: ['重置道具返回|s', VCus.splitAsItems],
    horn: '右上角标|d',
    icon: 'icon|s',
    /** Its tier. */
    type: '档次|d',
    /** Points that must be invested before. */
    condition: '解锁需要投入功法点|d',
    attr: ['战斗属性|s', VCus.splitAsTypeValue],
    /** Digits of the jobs that have it; "-1" is none. */
    jobs: '战斗属性生效职业|s',
    sattr: ['非战斗属性|s', VCus.splitAsTypeValue],
    desc: '非战斗属性文本|s',
  },
  { force2Arr: true },
) {
  static all(): readonly (readonly GongFaTpl[])[] {
    return TplTable.getTbl(GongFaTpl).getAll();
  }

  static queryByIDNLevel(id: number, level: number): GongFaTpl | null {
    return TplTable.getTbl(GongFaTpl).getTplInfo(id)?.[level] ?? null;
  }
}
