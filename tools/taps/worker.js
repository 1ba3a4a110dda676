// Tries the panels that it is told, one after another: node worker.js <bundle>
const { tryPanel } = await import(`${process.cwd()}/${process.argv[2]}/test/taps/tryPanel.js`);

process.on('message', async (name) => process.send(await tryPanel(name)));
