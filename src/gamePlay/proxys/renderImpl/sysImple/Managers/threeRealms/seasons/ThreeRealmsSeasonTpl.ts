import { StrTools } from '#src/game/orv/render/sysTools/utils/StrTools';
import { record } from '#src/game/resource/pattern/resource/templates/record';

/** A season of the war of the three realms. */
export class ThreeRealmsSeasonTpl extends record('mydb_sanjieSeasonbase_tbl', {
  seasonId: '赛季ID|d',
  name: '赛季名称|s',
  content: '说明|s',
  specialContent: '特殊文本|s',
  specialParams: '特殊参数|s',
}) {
  /** The fields of each option, by its number. */
  get specialContentObj(): Record<number, string[]> {
    return StrTools.splitAsThreeRealmsStr(this.specialContent);
  }

  get specialParamsObj(): Record<number, string[]> {
    return StrTools.splitAsThreeRealmsStr(this.specialParams);
  }
}
