/**
 * Says what comes for sure with the draw of a number: "20次内必得大奖，最多还差7次".
 *
 * @param since Draws since it came last.
 */
export const sureWithin = (what: string, draws: number, since: number): string =>
  `${draws}次内必得${what}，最多还差${Math.max(1, draws - since)}次`;
