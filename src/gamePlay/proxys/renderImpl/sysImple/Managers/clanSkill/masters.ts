/** Places on a master in the sky, by what a star there lights. */
const seats = {
  torso: [330, 405],
  guard: [205, 385],
  weapon: [510, 320],
  skirt: [265, 535],
  legs: [385, 630],
  head: [320, 215],
} as const;
type Part = keyof typeof seats;

const master = (picture: string, ...order: readonly Part[]) => ({
  figure: picture.replace(/^icon\/|_0\.webp$/g, ''),
  seats: order.map((part) => seats[part]),
});

/** Who shows the stances of each job, in the order of its six steps. */
export const masters = [
  master('icon/starry_mace_0.webp', 'torso', 'guard', 'weapon', 'skirt', 'legs', 'head'),
  master('icon/starry_sword_0.webp', 'weapon', 'torso', 'guard', 'skirt', 'legs', 'head'),
  master('icon/starry_staff_0.webp', 'weapon', 'torso', 'guard', 'skirt', 'legs', 'head'),
  master('icon/starry_lute_0.webp', 'torso', 'weapon', 'guard', 'skirt', 'legs', 'head'),
];
