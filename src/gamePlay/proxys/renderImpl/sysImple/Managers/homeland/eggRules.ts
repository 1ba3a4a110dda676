/** What the client and the server count alike. */

/** How many open at once, and what an egg of each quality adds to the keeper's wish. */
export const MOST_EGGS = 50;
export const EGG_POINTS = [1, 2, 4, 8, 20, 50];
