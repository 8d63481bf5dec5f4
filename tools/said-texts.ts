import { UIPackage } from '@uikit';

const packages = Object.keys(import.meta.glob('/assets/*/*/package.ts'));
const sources = import.meta.glob<string>(['/src/**/*.ts', '!/src/**/*.test.ts'], {
  query: '?raw',
  import: 'default',
  eager: true,
});

export function loadPackages(): Promise<UIPackage[]> {
  return Promise.all(
    packages.map((file) => {
      const [, , bundle, name] = file.split('/');
      return UIPackage.load(bundle!, name!);
    }),
  );
}

/** What UI packages say, in Chinese → the package whose file of translations it belongs into. */
export function saidByPackages(packages: readonly UIPackage[]): Map<string, string> {
  const said = new Map<string, string>();
  for (const { name, texts } of packages) for (const text of texts) said.set(text, said.has(text) ? 'Common' : name);
  return said;
}

/** Keys that code names → their feature, which is the folder that names them first. */
export function saidByCode(): Map<string, string> {
  const said = new Map<string, string>();
  for (const [file, source] of Object.entries(sources)) {
    for (const [, key] of source.matchAll(KEYS)) if (!said.has(key!)) said.set(key!, featureOf(file));
  }
  return said;
}

/** Keys look like KEY_…, but for a few that stand where only a key can. */
const KEYS = /(?:'(?=KEY_\w+')|\b(?:I18n\.t|fakeProgress|fullProgress|setStateTips)\(\s*')([^']+)'/g;

/** '/src/ui/shop/…' → 'shop'. */
function featureOf(file: string) {
  const [, , layer, feature] = file.split('/');
  return ['models', 'world', 'ui'].includes(layer!) && !feature!.includes('.') ? feature! : 'common';
}
