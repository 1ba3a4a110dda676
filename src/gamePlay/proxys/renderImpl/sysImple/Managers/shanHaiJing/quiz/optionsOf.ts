import type { ShanHaiJingQuizTpl } from '../tpl/ShanHaiJingQuizTpl';
import type { AnswerOption } from './ShanHaiJingAnswerCell';

/** The options of a question, none of them chosen. */
export const optionsOf = ({ options }: ShanHaiJingQuizTpl): AnswerOption[] =>
  options.map((title, i) => ({ title, letter: 'ABCD'[i], chooseIndex: false }));
