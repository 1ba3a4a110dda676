/** A score is worth a star for each threshold that it reaches. */
export const starsOf = (score: number, goals: Readonly<Record<'goal1' | 'goal2' | 'goal3', number>>): number =>
  [goals.goal1, goals.goal2, goals.goal3].filter((goal) => score >= goal).length;
