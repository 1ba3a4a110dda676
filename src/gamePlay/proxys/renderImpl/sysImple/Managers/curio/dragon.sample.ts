import { sample } from '#sample';
import { DRAGON } from './digPrice';
import { drawsFrom } from './drawsFrom';

/** Wakes the gold dragon. */
export default sample(drawsFrom(DRAGON, 14));
