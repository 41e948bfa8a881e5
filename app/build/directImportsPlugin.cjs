// Imports from a package's public entry load every file that the entry names: the whole app at its
// start. While it is built, `import { Card } from '@yav/ui'` becomes an import of the file that
// defines Card, so that a screen's code brings only what the screen uses.
const fs = require('node:fs');
const path = require('node:path');

const entries = new Map();

/** Name in the entry -> the file behind it, and the name there. */
function readEntry(packageName) {
  if (!entries.has(packageName)) {
    const entry = require.resolve(packageName);
    const exports = fs.readFileSync(entry, 'utf8').matchAll(/export \{([^}]*)\} from '([^']*)'/g);
    const names = [...exports].flatMap(([, list, source]) =>
      list
        .split(',')
        .map((text) => text.trim())
        .filter((text) => text !== '' && !text.startsWith('type '))
        .map((text) => {
          const [imported, exported = imported] = text.split(' as ');
          return [exported, { imported, file: path.join(path.dirname(entry), source) }];
        }),
    );
    entries.set(packageName, new Map(names));
  }
  return entries.get(packageName);
}

function getRelativePath(from, to) {
  const relative = path.relative(path.dirname(from), to).split(path.sep).join('/');
  return relative.startsWith('.') ? relative : `./${relative}`;
}

module.exports = ({ types }) => ({
  name: 'direct-imports',
  visitor: {
    ImportDeclaration(declaration, { filename }) {
      const { source, specifiers, importKind } = declaration.node;
      if (!source.value.startsWith('@yav/') || importKind === 'type') return;

      const files = readEntry(source.value);
      const direct = specifiers
        .filter((specifier) => specifier.importKind !== 'type')
        .map((specifier) => {
          const found = files.get(specifier.imported?.name);
          if (!found) throw declaration.buildCodeFrameError(`${source.value} has no such export.`);
          return types.importDeclaration(
            [types.importSpecifier(specifier.local, types.identifier(found.imported))],
            types.stringLiteral(getRelativePath(filename, found.file)),
          );
        });
      declaration.replaceWithMultiple(direct);
    },
  },
});
