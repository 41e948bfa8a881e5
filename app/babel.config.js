module.exports = (api) => {
  // Kept out of the development server, which doesn't see that an entry names another file now.
  const isBuild = api.caller((caller) => caller?.isDev === false);
  const isPhone = api.caller((caller) => caller?.platform !== 'web');

  return {
    presets: ['babel-preset-expo'],
    plugins: [
      require.resolve('../packages/ui/scripts/iconMarkupPlugin.cjs'),
      ...(isBuild ? [[require.resolve('./build/directImportsPlugin.cjs'), { isPhone }]] : []),
    ],
  };
};
