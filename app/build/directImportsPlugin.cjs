// Imports from a package's public entry load every file that the entry names: the whole app at its
// start. While it is built, `import { Card } from '@yav/ui'` becomes an import of the file that
// defines Card, so that a screen's code brings only what the screen uses.
const fs = require('node:fs');
const path = require('node:path');
const packages = require('./packages.cjs');

// One element to a file, under its name. In browsers they all stand in one file, a small one.
const SVG = 'react-native-svg';
const SVG_ELEMENTS = path.join(
  path.dirname(require.resolve(`${SVG}/package.json`)),
  'src/elements',
);

const entries = new Map();

/** Name in the entry -> the file behind it, and the name there. */
function readEntry(packageName) {
  if (!entries.has(packageName)) {
    const entry = require.resolve(packageName);
    const exports = fs.readFileSync(entry, 'utf8').matchAll(/export \{([^}]*)\} from '(\.[^']*)'/g);
    const names = [...exports].flatMap(([, list, source]) =>
      list
        .split(',')
        .map((text) => text.trim())
        .filter((text) => text !== '' && !text.startsWith('type '))
        .map((text) => {
          const [name, exported = name] = text.split(' as ');
          return [exported, { name, file: path.join(path.dirname(entry), source) }];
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

function importSvgElements(declaration, filename, types) {
  const imports = declaration.node.specifiers.map(({ imported, local }) => {
    const file = path.join(SVG_ELEMENTS, imported?.name ?? 'Svg');
    return types.importDeclaration(
      [types.importDefaultSpecifier(local)],
      types.stringLiteral(getRelativePath(filename, file)),
    );
  });
  declaration.replaceWithMultiple(imports);
}

module.exports = ({ types }, { isPhone }) => ({
  name: 'direct-imports',
  visitor: {
    ImportDeclaration(declaration, { filename }) {
      const { source, specifiers, importKind } = declaration.node;
      if (source.value === SVG && isPhone) {
        importSvgElements(declaration, filename, types);
        return;
      }
      if (importKind === 'type' || !packages.includes(source.value)) return;

      const files = readEntry(source.value);
      const isDirect = ({ imported }) => files.has(imported?.name);
      if (!specifiers.some(isDirect)) return;

      const direct = specifiers.filter(isDirect).map(({ imported, local }) => {
        const { file, name } = files.get(imported.name);
        return types.importDeclaration(
          [types.importSpecifier(local, types.identifier(name))],
          types.stringLiteral(getRelativePath(filename, file)),
        );
      });
      const others = specifiers.filter((specifier) => !isDirect(specifier));
      declaration.replaceWithMultiple([
        ...direct,
        ...(others.length > 0 ? [types.importDeclaration(others, source)] : []),
      ]);
    },
  },
});
