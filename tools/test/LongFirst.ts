import type { TestSpecification } from 'vitest/node';
import { BaseSequencer } from 'vitest/node';

/** Each of them takes a minute or more: whoever begins one last waits for it alone. */
const LONG =
  /\/(hostile|breeze|gale|squall|storm|pace|reach|reward|threeRealms|cardReward|monthFund|clanBattle|kingsRoad)\.test\.ts$/;

/**
 * Begins with the files that take longest, and ends with the shortest, those without a client. All stories come in a row: a worker
 * that meets another kind of file ends, and the next one needs half a minute of computing until its client runs as fast again.
 */
export class LongFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const sorted = await super.sort(files);
    return sorted.sort((a, b) => turnOf(a) - turnOf(b));
  }
}

function turnOf({ moduleId, project }: TestSpecification): number {
  const isStory = project.name === 'stories';
  if (LONG.test(moduleId)) return isStory ? 1 : 0;
  return isStory ? 2 : 3;
}
