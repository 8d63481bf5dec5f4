/*
 * Runs the type checks, the linter, a trial build and the test projects side by side as child
 * processes, and adds their results to one shared count. Packages and the browser come first,
 * because the commands depend on them. The totals are printed once all have ended, and decide the
 * exit code.
 */
import { spawn } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { installPackages } from './packages.js';

/** `npm test`: everything that must hold. Its last line says how many tests and checks have passed and failed. */
const root = fileURLToPath(new URL('..', import.meta.url));
/**
 * Takes the trial build as well as the test reports, so the `dist` that `npm start` serves stays
 * untouched.
 */
const scratch = mkdtempSync(join(tmpdir(), 'test-'));
const count = { passed: 0, failed: 0 };

installPackages();
const hasBrowser = await findBrowser();
// All at once: none fills the cores by itself, and the journeys take longest.
await Promise.all([
  check('types', 'tsc --noEmit'),
  check('types of the tools', 'tsc --noEmit --project tools/jsconfig.json'),
  check('lint and format', 'biome check --diagnostic-level=error .'),
  check('production build', `vite build --logLevel warn --outDir ${join(scratch, 'dist')}`),
  runTests('unit'),
  hasBrowser && runTests('journeys'),
]);
rmSync(scratch, { recursive: true });

console.log(`\n${count.passed} passed, ${count.failed} failed`);
process.exitCode = count.failed ? 1 : 0;

async function check(name, command) {
  const { code, output } = await run(command);
  report(name, code === 0, output);
}

/**
 * Has to end before the journeys start: `run` copies the environment, and `CHROMIUM_PATH` with it,
 * for each child. Without a browser the journeys are left out, but count as one failure.
 */
async function findBrowser() {
  const { findChromium } = await import('./chromium.js');
  try {
    process.env.CHROMIUM_PATH = findChromium();
    return true;
  } catch (error) {
    report('browser journeys', false, error.message);
    return false;
  }
}

/**
 * Counts single tests: 50 passed and 2 failed add just that, while a failing exit code without any
 * failed test adds 1.
 */
async function runTests(project) {
  const file = join(scratch, `${project}.json`);
  const reports = `--reporter=default --reporter=json --outputFile.json=${file}`;
  const { code, output } = await run(`vitest run --project ${project} ${reports}`);
  console.log(output);
  const results = readResults(file);
  count.passed += results.numPassedTests;
  // A file that cannot even be loaded has no tests that could fail.
  count.failed += Math.max(results.numFailedTests, code === 0 ? 0 : 1);
}

function readResults(file) {
  try {
    return JSON.parse(readFileSync(file, 'utf8'));
  } catch {
    return { numPassedTests: 0, numFailedTests: 0 };
  }
}

function report(name, isGood, output) {
  console.log(`${isGood ? '✓' : '✗'} ${name}`);
  if (!isGood) console.log(output);
  count[isGood ? 'passed' : 'failed']++;
}

/** Runs a program of the installed packages. */
function run(command) {
  const colours = process.stdout.isTTY && { FORCE_COLOR: '1' };
  const env = { ...process.env, ...colours, PATH: `${root}node_modules/.bin${delimiter}${process.env.PATH}` };
  const child = spawn(command, { shell: true, cwd: root, stdio: ['ignore', 'pipe', 'pipe'], env });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream.on('data', (data) => {
      output += data;
    });
  }
  // Unlike `exit`, `close` waits until both streams have ended, so the output is whole. A child
  // killed by a signal gives null, which counts as failed.
  return new Promise((done) => child.on('close', (code) => done({ code, output })));
}
