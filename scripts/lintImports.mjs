import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative, resolve } from 'node:path';
import { fileURLToPath } from 'node:url';

const root = resolve(dirname(fileURLToPath(import.meta.url)), '..');

/** The packages, from the bottom up: each may use the entries of those before it, if named. */
const packages = {
  ui: [],
  core: ['ui'],
  stock: ['ui', 'core'],
  manufacturing: ['ui', 'core', 'stock'],
  crm: ['ui', 'core'],
  helpdesk: ['ui', 'core'],
  hr: ['ui', 'core'],
  quality: ['ui', 'core'],
  intervention: ['ui', 'core', 'crm'],
  sale: ['ui', 'core', 'crm', 'stock'],
  project: ['ui', 'core', 'hr'],
};

/** The folders of the core, from the bottom up: each may use those before it. */
const coreFolders = [
  ...['platform', 'values', 'storage', 'translations', 'device', 'server', 'store', 'languages'],
  ...[
    'screens',
    'selections',
    'permissions',
    'scanning',
    'files',
    'recordViews',
    'dates',
    'planning',
  ],
  ...['searchLists', 'printing', 'anomalies', 'codeHighlighter', 'forms', 'processes', 'modules'],
  ...['toolbox', 'header', 'attachments', 'messages', 'customFields', 'recordTools', 'session'],
  ...['errors', 'menus', 'dashboards', 'userArea', 'drawer', 'application', 'testing'],
];

const nativeLibrary = /^(expo-|react-native-|@react-native-community\/|@shopify\/)/;
const imported = /(?:\bfrom|\bimport|\bimport\()\s*'([^']+)'/g;

const findings = [];

function sourcesIn(folder) {
  return readdirSync(folder, { recursive: true })
    .map((file) => join(folder, file))
    .filter((file) => /\.tsx?$/.test(file) && !/\.test\.|__mocks__|node_modules/.test(file));
}

/** What is wrong with an import; nothing if it is right. */
function findFault(name, source, file, target) {
  const inPackage = target.match(/^@yav\/([^/]+)(\/.*)?$/);
  if (inPackage) {
    if (inPackage[2]) return 'use the public entry of the package';
    return packages[name].includes(inPackage[1])
      ? null
      : `${name} doesn't stand on ${inPackage[1]}`;
  }
  const place = relative(source, file);
  if (!target.startsWith('.')) {
    const isFree = !nativeLibrary.test(target) || place.startsWith('platform/');
    return isFree ? null : 'call native libraries from platform/ only';
  }
  const found = relative(source, resolve(dirname(file), target));
  if (found === 'index') return 'import the defining file, not the entry';
  if (name !== 'core' || !place.includes('/') || !found.includes('/')) return null;
  const [from, to] = [place, found].map((path) => coreFolders.indexOf(path.split('/')[0]));
  if (from < 0) return 'give its folder a place in the order';
  return to <= from ? null : `${coreFolders[to]} stands above ${coreFolders[from]}`;
}

for (const name of readdirSync(join(root, 'packages'))) {
  const source = join(root, 'packages', name, 'src');
  if (!packages[name])
    findings.push(`packages/${name}: say in scripts/lintImports.mjs what it uses`);
  else {
    for (const file of sourcesIn(source)) {
      for (const [, target] of readFileSync(file, 'utf8').matchAll(imported)) {
        const fault = findFault(name, source, file, target);
        if (fault) findings.push(`${relative(root, file)}: '${target}': ${fault}`);
      }
    }
  }
}

for (const finding of findings) console.error(finding);
process.exit(findings.length === 0 ? 0 : 1);
