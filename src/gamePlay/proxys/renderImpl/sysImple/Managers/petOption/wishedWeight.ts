/** How often pieces of the wished pet come by chance, beside the weights of the table. */
export const WISHED_WEIGHT = 300;
