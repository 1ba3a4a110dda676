import { SkillTpl, TplTable } from '#game';
import { keep } from '#src/game/resource/pattern/resource/templates/RowBase';
import type { TplBase } from '#src/game/resource/pattern/resource/templates/TplBase';

/** A column of a skill's row. */
export interface Argument {
  readonly field: string;
  /** The column's name in the table. */
  readonly argInfo: string;
  value: string;
}

/** The values of a row, texts included. */
export type Row = Readonly<Record<string, unknown>> & { readonly id: number; readonly level: number };

/** Read apart: what is changed in memory leaves it alone. */
class SkillInTable extends SkillTpl {}

const KEYS = ['id', 'level'];

function columns() {
  const labels: Record<string, string> = {};
  const converters: Parameters<TplBase['makeCusFmt']>[1] = {};
  new SkillTpl.tpl().makeCusFmt(labels, converters);
  return { labels, converters };
}

export function argumentsOf(row: SkillTpl | Row): Argument[] {
  return Object.entries(columns().labels)
    .filter(([field]) => !KEYS.includes(field))
    .map(([field, argInfo]) => ({ field, argInfo, value: `${(row as Row)[field]}` }));
}

export function copyOf(row: SkillTpl): Row {
  const fields = Object.keys(columns().labels);
  return Object.fromEntries(fields.map((field) => [field, (row as unknown as Row)[field]])) as Row;
}

export function write(row: SkillTpl, { field, argInfo, value }: Argument): void {
  const typed = argInfo.endsWith('|s') ? value : Number(value) || 0;
  const convert = columns().converters[field];
  keep(row, field, convert ? convert(row as never, typed as never) : typed);
}

/** The columns that differ from the table's, with their names above them. */
export function asTable({ id, level }: SkillTpl, typed: readonly Argument[]): string {
  const row = TplTable.getTbl(SkillInTable).getTplInfo(id)?.[level];
  const old = row ? argumentsOf(row) : [];
  const changed = typed.filter(({ value }, i) => value !== old[i]?.value);
  const { labels } = columns();
  const names = [...KEYS.map((key) => labels[key]), ...changed.map(({ argInfo }) => argInfo)];
  return [names, [id, level, ...changed.map(({ value }) => value)]].map((cells) => cells.join('\t')).join('\n');
}
