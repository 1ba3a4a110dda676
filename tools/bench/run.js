// One benchmark in a process of its own: what others left in memory doesn't count.
const { default: bench } = await import(process.argv[2]);
process.send(await bench());
