import { RmbTpl } from '../economy/RmbTpl';
import type { ActivitySubTpl } from './ActivitySubTpl';

/** The packs that the first row of an event names. */
export const packsOf = ([first]: readonly ActivitySubTpl[]): readonly RmbTpl[] => RmbTpl.listOf(first?.bgRes ?? '');
