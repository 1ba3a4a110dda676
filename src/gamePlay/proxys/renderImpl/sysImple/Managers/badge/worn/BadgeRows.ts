import type { pbBadgeInfo } from '#netData';
import type { Player } from '#sample';

/** What the tables say of badges. */
export class BadgeRows {
  constructor(private readonly _player: Player) {}

  levelOf({ baseId, expVal }: pbBadgeInfo) {
    const levels = this._player.rowsWith('mydb_wenzhang_tbl', { '纹章id|d': baseId });
    return levels.findLast((row) => row['升级累计经验|d'] <= expVal);
  }

  starOf(baseId: number, star: number) {
    return this._player.rowWith('mydb_wenzhangjuexing_tbl', { '纹章id|d': baseId, '星级|d': star });
  }

  /** What all of a hero's badges give, their suits included. */
  attrsOf(badges: readonly pbBadgeInfo[]): string {
    return [...badges.flatMap((badge) => this._ownAttrsOf(badge)), ...this._suitAttrsOf(badges)]
      .filter(Boolean)
      .join('|');
  }

  private _ownAttrsOf(badge: pbBadgeInfo): string[] {
    return [
      this.levelOf(badge)?.['属性|s'] ?? '',
      this.starOf(badge.baseId, badge.starVal)?.['觉醒附加提供属性|s'] ?? '',
      ...badge.attr.map(({ attrtype, attrvalue }) => `${attrtype}_${attrvalue}`),
    ];
  }

  /** Skills of suits do nothing else than strengthen their owner. */
  private _suitAttrsOf(badges: readonly pbBadgeInfo[]): string[] {
    const pieces = badges.map((badge) => ({ star: badge.starVal, suit: this.levelOf(badge)?.['套装id|d'] }));
    const reached = this._player.table('mydb_wenzhangtz_tbl').filter((row) => {
      const counted = pieces.filter(({ star, suit }) => suit === row['套装ID|d'] && star >= row['星级|d']);
      return counted.length >= row['套装收集进度|d'];
    });
    // Rows come by their stars: the last one of a stage counts.
    const best = new Map(reached.map((row) => [`${row['套装ID|d']}_${row['套装收集进度|d']}`, row['套装技能|s']]));
    return [...best.values()].map((skill) => {
      const [id, level] = skill.split('_').map(Number);
      return this._player.rowWith('mydb_skillinfo_tbl', { 'id|d': id, 'level|d': level })?.['attrs|s'] ?? '';
    });
  }
}
