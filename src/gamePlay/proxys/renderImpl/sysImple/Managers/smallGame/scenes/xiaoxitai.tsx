/*
 * Lays out the gallery with a door for each small game.
 */
import { SmallGameDoor } from '#classes';
import { DoorGallery } from '#kit';

export default <DoorGallery title="小戏台" list="listGames" as={SmallGameDoor} gap={44} />;
