/** What a place gets: rows name the last place that they are for. */
export function prizeAt<R extends { readonly '排名|d': number }>(rows: readonly R[], place: number): R | undefined {
  return rows.filter((row) => row['排名|d'] >= place).sort((a, b) => a['排名|d'] - b['排名|d'])[0];
}
