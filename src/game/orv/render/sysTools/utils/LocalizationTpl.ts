import { record } from '#src/game/resource/pattern/resource/templates/record';

/** Texts by number, a column for each language. */
export class LocalizationTpl extends record('mydb_localization_tbl', { id: 'id|d', zh_cn: 'zh_cn|s' }) {}
