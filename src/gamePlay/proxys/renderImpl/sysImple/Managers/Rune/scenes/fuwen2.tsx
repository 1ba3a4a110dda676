/*
 * The shared reforging layout with a title alone, without tabs or wishes.
 */
import { reforge } from './_reforge';

export default reforge({ title: '符文重洗' });
