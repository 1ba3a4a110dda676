/** Steps of the roads between forts, by how many of both ends the player's guild holds. */
export class FortLinesStatus {
  static readonly FREE = 0;
  static readonly HALF = 1;
  static readonly OWN = 2;

  static getFortLineResByStatus(status: number): string {
    return steps[status] ?? steps[0];
  }
}

/** Of the marches of enemies. */
export const FOE_STEP = 'roadFoe.png';
const steps = ['roadFree.png', 'roadHalf.png', 'roadOwn.png'];
export const allSteps: readonly string[] = [...steps, FOE_STEP];
