/** Hero camps: so far their flags. */
export class CardCamp {
  /** Of cells. Supreme heroes have flags of their own, other forms of a hero one for all camps. */
  static getGridFlagRes(camp: number, isSupreme = false, isSP = false): string {
    if (isSP) return 'head_jobSP.png';
    return camp >= 0 && camp <= 9 ? `head${isSupreme ? 1 : ''}_job${camp}.png` : '';
  }
}
