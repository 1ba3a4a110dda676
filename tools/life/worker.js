// Works in a process of its own: node worker.js <file of this folder> <what it is told>
import { load } from '../load.js';

const [file, ...words] = process.argv.slice(2);
const { default: work } = await load(`tools/life/${file}`);
work(words);
