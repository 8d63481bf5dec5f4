import { execSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = fileURLToPath(new URL('..', import.meta.url));

/**
 * Installs the packages if one is missing, as on a fresh clone. Call it before anything that needs them is imported. The game is
 * built where it is started, so what builds it is installed in production, too.
 */
export function installPackages() {
  const { dependencies, devDependencies } = JSON.parse(readFileSync(`${root}package.json`, 'utf8'));
  const names = Object.keys({ ...dependencies, ...devDependencies });
  if (names.every((name) => existsSync(`${root}node_modules/${name}`))) return;
  console.log('Installing packages …');
  execSync('npm install --include=dev --no-audit --no-fund --loglevel=error', { cwd: root, stdio: 'inherit' });
}
