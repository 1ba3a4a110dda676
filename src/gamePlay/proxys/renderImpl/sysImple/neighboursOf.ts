import { SysRef } from './SysRef';

/** What is there must be as expected; what isn't there yet may be anything. */
type Fits<N> = {
  [K in keyof N]: K extends keyof SysRef ? (SysRef[K] extends N[K] ? N[K] : never) : N[K];
};

/**
 * Other features, by the names that they give themselves and with what this one needs of them. Those to come are
 * optional. A feature that doesn't offer what is expected fails the type check here, by its name.
 */
export const neighboursOf = <N extends Fits<N>>(): N => SysRef as unknown as N;
