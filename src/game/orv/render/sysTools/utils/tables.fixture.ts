import { ByteBuffer } from '#engine';
import { packTemplate } from '../../../../../../tools/build/template';
import { TplParser } from '../../../../resource/pattern/resource/templates/TplParser';

const LABELS = {
  mydb_localization_tbl: ['id|d', 'zh_cn|s'],
  mydb_String_tbl: ['序号|d', '内容|s'],
  mydb_tishipiaozi_tbl: ['命令_结果码|s', '内容|s'],
} as const;

/** For tests: the tables of texts, each with these rows. */
export function loadTexts(
  tables: { readonly [T in keyof typeof LABELS]?: Readonly<Record<string | number, string>> },
): void {
  const packed = Object.entries(tables).map(([name, texts]) => {
    const labels = LABELS[name as keyof typeof LABELS];
    const rows = Object.entries(texts).map(([id, text]) => ({
      at: '',
      file: '',
      cells: { [labels[0]]: id, [labels[1]]: text },
    }));
    return [name, { labels: [...labels], rows }] as const;
  });
  TplParser.getIns().parse(new ByteBuffer(packTemplate(new Map(packed))));
}
