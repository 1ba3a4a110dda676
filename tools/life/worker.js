// Lives once: node worker.js <kind> <days> <luck>
import { load } from '../load.js';

const { default: live } = await load('tools/life/live.ts');
live(process.argv.slice(2));
