/** What is claimed for a riddle: its own reward, or the gift of its chapter. */
export const OP_NORMAL = 0;
export const OP_CHAPTER = 1;
