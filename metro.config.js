const { readdirSync } = require('node:fs');
const { dirname, join } = require('node:path');

const { getDefaultConfig } = require('expo/metro-config');
const { getRoutes } = require('expo-router/build/getRoutes');

const config = getDefaultConfig(__dirname);

// The settings of app.json are written into the code. Without them in its key the bundler's cache would keep old ones.
config.cacheVersion = JSON.stringify(require('./app.json'));

// Where a debug build on a phone finds the sandbox: the emulator's name for this machine, unless told otherwise. Only
// settings with Expo's prefix reach the app.
process.env.EXPO_PUBLIC_SANDBOX_ORIGIN = process.env.SANDBOX_ORIGIN ?? 'http://10.0.2.2:8081';

// While developing, the sandbox answers on the bundler's own port: page and back end share one origin.
config.server.enhanceMiddleware = bundler => {
  const { liveSandbox } = require('tsx/cjs/api').require('./sandbox/live.ts', __filename);
  const sandbox = liveSandbox();
  return (request, response, next) => sandbox(request, response, () => bundler(request, response, next));
};

// A module loads when something of it is first used, as with React Native's own template. So a start pays for no screen
// that nobody has opened. It also means that no module may count on being loaded: what has to run at the start is called
// from src/entry.ts or from the root layout.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: { blockList: errorPage() } },
});

// The page that opens for an uncaught error takes over the styles that are there at that moment, so all have to be.
function errorPage() {
  const folder = dirname(require.resolve('@expo/log-box/package.json'));
  const files = readdirSync(join(folder, 'src'), { recursive: true });
  return Object.fromEntries(files.map(file => [join(folder, 'src', file), true]));
}

const isForPhones = (platform, isDevelopment) => platform === 'android' && !isDevelopment;

// At each start the router makes out from the names of its files how the pages lie in each other, and there are over a
// hundred. A release knows it from the bundle.
const bundledRoutes = join(__dirname, 'src/navigation/bundled-routes.ts');
config.resolver.resolveRequest = (context, name, platform) =>
  name === '../getRoutes' && isForPhones(platform, context.dev)
    ? { type: 'sourceFile', filePath: bundledRoutes }
    : context.resolveRequest(context, name, platform);

function routeTree() {
  const files = readdirSync(join(__dirname, 'src/app'), { recursive: true });
  const pages = Object.assign(() => ({}), { keys: () => files.filter(isCode).map(file => `./${file}`) });
  return getRoutes(pages, { platform: 'android', skipGenerated: true, ignoreEntryPoints: true });
}

const isCode = file => /\.tsx?$/.test(file);

// A phone runs through the whole bundle before it shows anything, and most modules are for later. So the bundle of a
// release only holds a function that makes a module known when it is first asked for. Nothing may be added but at the
// ends of lines, or the source map would no longer fit.
const { customSerializer } = config.serializer;
config.serializer.customSerializer = (entry, polyfills, graph, options) => {
  if (!isForPhones(graph.transformOptions.platform, options.dev)) {
    return customSerializer(entry, polyfills, graph, options);
  }
  if (!graph.dependencies.has(bundledRoutes)) {
    throw new Error(
      'The router asks for its routes by another name than "../getRoutes": see resolveRequest.',
    );
  }
  const modules = [...graph.dependencies.values()]
    .map(module => ({ module, id: options.createModuleId(module.path) }))
    .toSorted((one, other) => one.id - other.id);
  const dependencies = modules.map(({ module }, place) => {
    const next = modules[place + 1];
    return [module.path, withEnd(module, next ? `return;case ${next.id}:` : '}}')];
  });
  const routes = `;globalThis.routeTree=${JSON.stringify(routeTree())}`;
  const start = `${routes};__registerSegment(0,defineModule);function defineModule(id){switch(id){case ${modules[0].id}:`;
  const before = [...polyfills.slice(0, -1), withEnd(polyfills.at(-1), start)];
  return customSerializer(entry, before, { ...graph, dependencies: new Map(dependencies) }, options);
};

function withEnd(module, end) {
  const output = module.output.map(({ type, data }) => ({ type, data: { ...data, code: data.code + end } }));
  return { ...module, output };
}

module.exports = config;
