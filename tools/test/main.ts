import { execFile } from 'node:child_process';
import bundleClient from '#test/setup/bundle';
import { load } from '../load';
import { Notice } from '../Notice';
import { progress } from '../progress';
import { canWalkBeside } from '../room';
import type { Count } from './Count';
import { drawOnDemand } from './drawOnDemand';
import { findTests } from './findTests';
import { Walk } from './Walk';

/** Ms: tests that take longer are told, since they come near their limit. */
const SLOW = 60_000;

/**
 * Files that have ended when the walk begins. They take more than half of the time, and the rest of it is as long as the walk: a later
 * one would go on alone.
 */
const LONG = 1 / 5;

/** Bytes of what a check may print. */
const MOST_OUTPUT = 1e8;

/** Checks types and style, runs all tests, then walks through the game. With words, only the tests of files that hold one. */
export default async function main(words: string[]): Promise<number> {
  const wanted = words.filter((word) => !word.startsWith('-'));
  const isCI = !!process.env.CI;
  if (wanted.length) return (await drawOnDemand(() => runTests(wanted, isCI))).failed ? 1 : 0;
  const { prepareChromium } = await load<typeof import('../chromium')>('tools/chromium.ts');
  const resources = finishResources();
  const walk = new Walk(Promise.all([prepareChromium(), resources]));
  const checks = [resources, checkTypes('.'), checkTypes('tools'), checkStyle()];
  const tests = await runTests([], isCI, () => canWalkBeside && walk.begin());
  const counts = [...(await Promise.all(checks)), tests, await walk.end()];
  const passed = counts.reduce((sum, count) => sum + count.passed, 0);
  const failed = counts.reduce((sum, count) => sum + count.failed, 0);
  console.log(`\n${passed} passed, ${failed} failed`);
  return failed ? 1 : 0;
}

/** Draws what the tests wait for when they come to it. */
const finishResources = (): Promise<Count> => runCheck('resources', 'tools/run.js', 'tools/build/main.ts');
/** In one thread it takes half of the work, and the tests need the other cores. */
const checkTypes = (project: string): Promise<Count> =>
  runCheck(`types of ${project}`, 'node_modules/typescript/bin/tsc', '-p', project, '--singleThreaded');
const checkStyle = (): Promise<Count> =>
  runCheck('style', 'node_modules/@biomejs/biome/bin/biome', 'check', '--error-on-warnings');

function runCheck(name: string, ...script: readonly string[]): Promise<Count> {
  return new Promise((done) => {
    execFile(process.execPath, script, { maxBuffer: MOST_OUTPUT }, (error, stdout, stderr) => {
      console.log(error ? `✗ ${name}\n${stdout}${stderr}` : `✓ ${name}`);
      done({ passed: error ? 0 : 1, failed: error ? 1 : 0 });
    });
  });
}

/** `longDone` is called when the long files have ended. */
async function runTests(words: string[], isCI: boolean, longDone: () => void = () => {}): Promise<Count> {
  const wanted = findTests(words);
  const files = Object.values(wanted).flat().length;
  if (!files) throw new Notice(`No test has ${words.join(' or ')} in its path.`);
  for (const word of words)
    if (!Object.values(findTests([word])).flat().length) console.log(`No test has ${word} in its path.`);
  process.env.TEST_WORDS = words.join(' ');
  // Begins while the test runner starts, which then waits for it and tells what is wrong.
  if (wanted.stories.length + wanted.parts.length) bundleClient().catch(() => {});
  const { startVitest } = await import('vitest/node');
  let printed = 0;
  let ended = 0;
  // On a screen the test runner counts by itself.
  const tell = words.length || process.stdout.isTTY ? () => {} : progress(`Running ${files} test files`, files);
  const vitest = await startVitest('test', [], {
    run: true,
    reporters: [
      isCI ? 'dot' : 'default',
      {
        onUserConsoleLog: () => void printed++,
        onTestModuleEnd: () => {
          tell(++ended);
          if (ended === Math.ceil(files * LONG)) longDone();
        },
      },
    ],
    slowTestThreshold: SLOW,
  });
  const tests = vitest.state.getTestModules().flatMap((module) => [...module.children.allTests()]);
  const failedFiles = vitest.state.getTestModules().filter((module) => module.state() === 'failed').length;
  const passed = tests.filter((test) => test.result().state === 'passed').length;
  const failed = tests.filter((test) => test.result().state === 'failed').length;
  await vitest.close();
  // Who looks for a fault in a few files may print; a whole run that goes well has nothing to tell.
  const told = words.length ? 0 : printed;
  if (told) console.log(`✗ tests printed ${told} times: mend what they tell, or let them expect it`);
  const faults = failed || failedFiles;
  return { passed, failed: faults || vitest.state.getUnhandledErrors().length || told };
}
