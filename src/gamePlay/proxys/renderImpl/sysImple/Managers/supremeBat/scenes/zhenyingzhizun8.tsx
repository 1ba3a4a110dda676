import { BracketPlace } from '#kit';

/** The last eight of each camp. */
export default <BracketPlace stages={['仙', '人', '妖', '魔', '神']} />;
