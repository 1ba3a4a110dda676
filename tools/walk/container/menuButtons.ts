/** Buttons that one of the hosts lays over the top right of the game, in page pixels. The others leave its pictures free. */
export const menuButtons = { host: 'tt', top: 24, bottom: 56 };
