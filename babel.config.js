module.exports = function (api) {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    env: {
      // Jest runs the code in node, which can't import a module that Jest has to transform first.
      test: { plugins: ['@babel/plugin-transform-dynamic-import'] },
      // Takes single components of the kit instead of all.
      production: { plugins: ['react-native-paper/babel'] },
    },
  };
};
