import type { TestSpecification } from 'vitest/node';
import { BaseSequencer } from 'vitest/node';

/** Each of them takes a minute or more: whoever begins one last waits for it alone. */
const LONG =
  /\/(hostile|robots|breeze|gale|squall|storm|pace|reach|reward|threeRealms|cardReward|monthFund|clanBattle|kingsRoad)\.test\.ts$/;

/** The shortest come last. */
const KINDS = ['stories', 'parts', 'sources', 'alone'];

/**
 * Begins with the files that take longest. Each kind comes in a row: a worker that meets another one ends, and the next one needs
 * half a minute of computing until its client runs as fast again.
 */
export class LongFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const sorted = await super.sort(files);
    return sorted.sort((a, b) => turnOf(a) - turnOf(b));
  }
}

function turnOf({ moduleId, project }: TestSpecification): number {
  const kind = KINDS.indexOf(project.name);
  if (!LONG.test(moduleId)) return kind + 1;
  return project.name === 'stories' ? 0 : -1;
}
