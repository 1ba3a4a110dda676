/** What is known of the player. The gameplay code says what that is. */
// biome-ignore lint/suspicious/noEmptyInterface: a type couldn't be added to.
export interface PlayerData {}
