import { sample } from '#sample';
import { TOMB } from './digPrice';
import { drawsFrom } from './drawsFrom';

/** Digs in the tomb. */
export default sample(drawsFrom(TOMB, 27));
