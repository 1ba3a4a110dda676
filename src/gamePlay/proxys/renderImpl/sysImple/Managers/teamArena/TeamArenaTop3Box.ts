import type { TopEntry } from '#game';
import { RankTop3Cell } from '#game';
import { TeamArenaLevelTpl } from './TeamArenaLevelTpl';

/** One of the first three of the team arena, with their tier. */
export class TeamArenaTop3Box extends RankTop3Cell {
  protected override render(entry: TopEntry): void {
    super.render(entry);
    const { playVal = 0 } = entry;
    this.nodes.point.text = `${TeamArenaLevelTpl.at(playVal).name} · ${playVal}`;
  }
}
