import { record, TplTable, VCus } from '#game';

export const CharaType = { PLAYER: 0, FIGHTER: 1, ORDINARY: 2 } as const;

/** Whoever or whatever stands on the field: the player, fighters, passers-by, things to break. */
export class MGknifeNpcTpl extends record('mydb_MGknifeNpc', {
  id: 'id|d',
  name: 'name|s',
  type: 'type|d',
  aiId: 'aiId|d',
  hp: 'hp|d',
  speed: 'speed|d',
  colliderR: 'colliderR|d',
  knifeR: 'knifeR|d',
  knifeNum: 'knifeNum|d',
  knifeId: 'knifeId|d',
  knifeLv: 'knifeLv|d',
  /** Lower turns faster, down to `maxKnifeSpeed`. */
  knifeSpeed: 'knifeSpeed|d',
  maxKnifeSpeed: 'maxKnifeSpeed|d',
  hitType: 'hitType|d',
  /** To the knives of fighters. */
  isImmune: 'isImmune|d',
  colliderDmg: 'colliderDmg|d',
  killIntegral: 'killIntegral|d',
  dropTactics: 'dropTactics|d',
  hitSound: 'hitSound|s',
  dieSound: 'dieSound|s',
  model: 'model|d',
  behavior: 'behavior|d',
  imgUrl: 'imgUrl|s',
  hitImgs: ['getHitImgByNum|s', VCus.split('|')],
}) {
  static getNpcById(id: number): MGknifeNpcTpl | null {
    return TplTable.getTbl(MGknifeNpcTpl).getTplInfo(id);
  }

  /** How it looks after so many hits. */
  getHitImgByNum(hits: number): string {
    return this.hitImgs[Math.min(hits, this.hitImgs.length) - 1] ?? this.imgUrl;
  }
}
