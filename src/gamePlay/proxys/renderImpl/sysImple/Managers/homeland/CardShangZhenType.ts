/** Who works in a building. */
export class CardShangZhenType {
  static readonly PET = 1;
  static readonly HERO = 2;
}
