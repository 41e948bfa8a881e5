const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');
const packages = require('./build/packages.cjs');
const copyIconSheet = require('../packages/ui/scripts/copyIconSheet.cjs');

copyIconSheet();

// What a file becomes depends on these too: see build/directImportsPlugin.cjs.
const SOURCES = [
  './babel.config.js',
  './build/directImportsPlugin.cjs',
  '../packages/ui/scripts/iconMarkupPlugin.cjs',
  ...packages,
];

const config = getDefaultConfig(__dirname);
const hash = createHash('sha256');
for (const source of SOURCES) hash.update(readFileSync(require.resolve(source)));
config.cacheVersion = hash.digest('hex');

// A file is run when something of it is first used, not when it is named.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Where an import became a `require`, they would come a second time, as another build of theirs.
const ONCE = new Set(['immer', 'react-redux']);
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(
    ONCE.has(name) ? { ...context, isESMImport: true } : context,
    name,
    platform,
  );

module.exports = config;
