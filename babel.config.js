module.exports = function (api) {
  api.cache(true);
  return {
    presets: ['babel-preset-expo'],
    // Jest runs the code in node, which can't import a module that Jest has to transform first.
    env: { test: { plugins: ['@babel/plugin-transform-dynamic-import'] } },
  };
};
