/*
 * Gives, under the name of each of two panels, a call that opens it with fixed sample arguments.
 */
import { AllComPanel } from './AllComPanel';
import { BatchComPanel } from './BatchComPanel';

export default {
  BatchComPanel: () => BatchComPanel.getMe().showPanel(4, 521001),
  AllComPanel: () =>
    AllComPanel.getMe().showPanel(
      [
        { dwBaseId: 110060, dwCount: 1 },
        { dwBaseId: 110090, dwCount: 2 },
      ],
      0,
      48_000,
    ),
};
