// Puts the drawings of the published icon set into the code while it is built: a call of
// `readIconPaths(['x-lg'])` becomes the table of these icons, a call without names that of all.
// No copy of the set has to be kept here, and it is only as large as what is asked for.
const fs = require('node:fs');
const path = require('node:path');

const folder = path.join(path.dirname(require.resolve('bootstrap-icons/package.json')), 'icons');

const attribute = (tag, name) => new RegExp(`\\s${name}="([^"]*)"`).exec(tag)?.[1];
const numbers = (tag, ...names) => names.map((name) => Number(attribute(tag, name) ?? 0));

const shapes = {
  path: (tag) => attribute(tag, 'd'),
  circle: (tag) => {
    const [x, y, r] = numbers(tag, 'cx', 'cy', 'r');
    return `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;
  },
  rect: (tag) => {
    const [x, y, width, height, r] = numbers(tag, 'x', 'y', 'width', 'height', 'rx');
    // The set only ever mirrors a rectangle upwards and moves it.
    const [, left, bottom] = /matrix\(1 0 0 -1 (\S+) (\S+)\)/.exec(tag) ?? [];
    const [startX, startY] = bottom ? [x + Number(left), Number(bottom) - y - height] : [x, y];
    const corner = (dx, dy) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
    return [
      `M${startX + r} ${startY}h${width - 2 * r}${corner(r, r)}v${height - 2 * r}`,
      `${corner(-r, r)}h${2 * r - width}${corner(-r, -r)}v${2 * r - height}${corner(r, -r)}z`,
    ].join('');
  },
};

function readIcon(name) {
  const svg = fs.readFileSync(path.join(folder, `${name}.svg`), 'utf8');
  return [...svg.matchAll(/<(path|circle|rect)\s[^>]*>/g)].map(([tag, shape]) => ({
    d: shapes[shape](tag),
    ...(tag.includes('fill-rule="evenodd"') && { evenOdd: true }),
  }));
}

const readAllNames = () => fs.readdirSync(folder).map((file) => path.basename(file, '.svg'));

module.exports = ({ types }) => ({
  name: 'icon-paths',
  visitor: {
    CallExpression(call) {
      if (!call.get('callee').isIdentifier({ name: 'readIconPaths' })) {
        return;
      }
      const names = call.node.arguments[0]?.elements.map((element) => element.value);
      const table = Object.fromEntries(
        (names ?? readAllNames()).map((name) => [name, readIcon(name)]),
      );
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
