const names = ['同门', '副宗主', '宗主'];

/** Positions in a guild; higher ones have more rights. */
export class ClanJobType {
  static readonly MEMBER = 0;
  static readonly VICE = 1;
  static readonly MASTER = 2;

  static getJobName(power: number): string {
    return names[power] ?? names[0];
  }
}
