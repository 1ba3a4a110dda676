import { sum } from './sum';

export const mean = (values: readonly number[]): number => sum(values) / values.length;
