/*
 * Packs rows given by a test into a template and has the shared TplParser parse it. loadTexts
 * turns records of id and text into such rows and hands them to loadTables, which does the
 * packing.
 */
import { ByteBuffer } from '#engine';
import { TplParser } from '#src/game/resource/pattern/resource/templates/TplParser';
import { packTemplate } from '#tools/build/template';

const LABELS = {
  mydb_localization_tbl: ['id|d', 'zh_cn|s'],
  mydb_String_tbl: ['序号|d', '内容|s'],
  mydb_tishipiaozi_tbl: ['命令_结果码|s', '内容|s'],
} as const;

type Row = Readonly<Record<string, string | number>>;

/** For tests: these tables, with rows of cells by their labels. */
export function loadTables(tables: Readonly<Record<string, readonly Row[]>>): void {
  const packed = Object.entries(tables).map(([name, rows]) => {
    const cells = rows.map((row) => ({ at: '', file: '', cells: row as Record<string, string> }));
    // The labels come from the first row alone, so the rows of a table need the same keys.
    return [name, { labels: Object.keys(rows[0] ?? {}), rows: cells }] as const;
  });
  TplParser.getMe().parse(new ByteBuffer(packTemplate(new Map(packed))));
}

/** The tables of texts, each with these rows. */
export function loadTexts(
  tables: { readonly [T in keyof typeof LABELS]?: Readonly<Record<string | number, string>> },
): void {
  const rows = Object.entries(tables).map(([name, texts]) => {
    // The first label takes the key, the second the text: { 7: 'x' } for mydb_String_tbl becomes {
    // 序号: '7', 内容: 'x' }.
    const [id, text] = LABELS[name as keyof typeof LABELS];
    return [name, Object.entries(texts).map(([key, value]) => ({ [id]: key, [text]: value }))];
  });
  loadTables(Object.fromEntries(rows));
}
