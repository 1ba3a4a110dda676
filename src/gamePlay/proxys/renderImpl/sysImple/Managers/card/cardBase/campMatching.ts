import { CardCamp } from '../type/CardCamp';

const ANY = -1;
const { ALL, ALLCAMP, campSortArr, ENUM_MAX, MAX, NORMAL, NORMALS, YINYANG, YINYANGS } = CardCamp;

/** Camps whose items may stand in for heroes of this camp or group, in the order of choice. */
export function getCampArr1(camp: number): number[] {
  if (camp === ANY || camp === MAX) return Array.from({ length: MAX - ANY + 1 }, (_, i) => ANY + i);
  const camps = [ALL, ...(groups[camp] ?? [])];
  if (YINYANGS.includes(camp)) camps.push(ENUM_MAX);
  if (NORMALS.includes(camp)) camps.push(NORMAL);
  if (camp < CardCamp.CHAOS) camps.push(ALLCAMP);
  return [...camps, camp, MAX];
}

const groups: Readonly<Record<number, readonly number[]>> = {
  [YINYANG]: [...YINYANGS, ALLCAMP],
  [NORMAL]: [...NORMALS, ALLCAMP],
  [ALLCAMP]: [...campSortArr, NORMAL, YINYANG],
};

/** Camps whose heroes pay a cost of this camp or group. */
export function getCampArr2(camp: number): readonly number[] {
  if (camp === YINYANG) return YINYANGS;
  if (camp === NORMAL) return NORMALS;
  return camp === ALLCAMP ? campSortArr : [camp];
}

/** Whether a hero's camp and star are those that are asked for; -1 takes any. */
export function isSameByCamp(camp: number, askedCamp: number, star: number, askedStar: number): boolean {
  if (askedStar !== ANY && star !== askedStar) return false;
  return askedCamp === ANY || getCampArr2(askedCamp).includes(camp);
}
