import { StrTools } from './StrTools';
import { Texts } from './Texts';

/** For a list where any button takes all gifts that wait. */
export const claimLabel = (waiting: number): string =>
  StrTools.getLocalText(waiting > 1 ? Texts.CLAIM_ALL : Texts.CLAIM);
