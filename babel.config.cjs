// For the tests; the app is built with app/babel.config.js.

// The bundler loads `import('./x')` by itself; the test runner only knows `require`.
const requireDynamicImports = ({ template }) => {
  const build = template.expression('Promise.resolve().then(() => require(SOURCE))');
  return {
    visitor: {
      CallExpression(call) {
        if (call.get('callee').isImport()) {
          call.replaceWith(build({ SOURCE: call.node.arguments[0] }));
        }
      },
    },
  };
};

module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    plugins: [require.resolve('./packages/ui/scripts/iconMarkupPlugin.cjs'), requireDynamicImports],
  };
};
