const { join } = require('node:path');

const OWN_CODE = join(__dirname, 'src');

/** Packages, and files of ours that only name what others hold. In src/platform/ an index file is the module itself. */
const ENTRANCES = /\/node_modules\/|\/src\/(?!platform\/).+\/index\.tsx?$/;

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
    overrides: [
      {
        test: file => ENTRANCES.test(file ?? ''),
        // Most of a test's time goes into loading, so it loads only what it uses of them.
        env: { test: { presets: [['babel-preset-expo', { lazyImports: () => true }]] } },
      },
      {
        test: file => file?.startsWith(OWN_CODE) ?? false,
        env: {
          // Our modules have no circles and export nothing that changes; the linter sees to both. So plain members do
          // instead of the bundler's getters, which packages may rely on: the app is smaller and starts faster. Only what
          // an index passes on stays behind getters, so that it loads no more than is asked of it.
          production: {
            assumptions: {
              enumerableModuleMeta: true,
              noIncompleteNsImportDetection: true,
            },
            plugins: ['@babel/plugin-transform-modules-commonjs'],
          },
        },
      },
    ],
  };
};
