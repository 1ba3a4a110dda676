/** The commands of the stargazing tower. */
export class StargazingTowerCmd {
  static readonly STAR_REWARD = '2.210';
  static readonly STAR_INFORM = '2.211';
}
