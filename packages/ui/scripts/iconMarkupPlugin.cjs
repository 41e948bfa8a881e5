// Puts the drawings of published icons into the code while it is built: a call of
// `readIconMarkup(['x-lg'])` becomes the table of these icons. No copy of them has to be kept here.
const fs = require('node:fs');
const path = require('node:path');

const folder = path.join(path.dirname(require.resolve('bootstrap-icons/package.json')), 'icons');

function readIcon(name) {
  const svg = fs.readFileSync(path.join(folder, `${name}.svg`), 'utf8');
  return svg.match(/<(path|circle|rect)\s[^>]*>/g).join('');
}

module.exports = ({ types }) => ({
  name: 'icon-markup',
  visitor: {
    CallExpression(call) {
      if (!call.get('callee').isIdentifier({ name: 'readIconMarkup' })) {
        return;
      }
      const names = call.node.arguments[0].elements.map((element) => element.value);
      const table = Object.fromEntries(names.map((name) => [name, readIcon(name)]));
      // Engines read a large table much faster as JSON than as code.
      call.replaceWith(
        types.callExpression(
          types.memberExpression(types.identifier('JSON'), types.identifier('parse')),
          [types.stringLiteral(JSON.stringify(table))],
        ),
      );
    },
  },
});
