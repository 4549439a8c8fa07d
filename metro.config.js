const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// While developing, the sandbox answers on the bundler's own port: page and back end share one origin.
config.server.enhanceMiddleware = bundler => {
  const { createSandbox } = require('tsx/cjs/api').require('./sandbox/index.ts', __filename);
  const sandbox = createSandbox();
  return (request, response, next) => sandbox(request, response, () => bundler(request, response, next));
};

module.exports = config;
