interface Rule {
  readonly freeNum: number;
  readonly buyNum: number;
  readonly baseCost: number;
  readonly bonusCost: number;
}

/** Challenges and purchases left today, and the price of the next one. Client and server count alike. */
export const triesOfBoss = ({ baseCost, bonusCost, buyNum, freeNum }: Rule, used: number, bought: number) => ({
  left: Math.max(0, freeNum + bought - used),
  buys: Math.max(0, buyNum - bought),
  price: baseCost + bonusCost * bought,
});
