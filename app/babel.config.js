module.exports = (api) => {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    plugins: [require.resolve('../packages/ui/scripts/iconPathsPlugin.cjs')],
  };
};
