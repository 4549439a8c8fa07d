interface Overlay {
  /** Hides the boxes. The page about an error that nobody caught still opens. */
  ignoreAllLogs: () => void;
}
interface Bundler {
  log: (level: 'error', data: unknown[]) => void;
}

/**
 * All errors stand in the browser's console. The bundler would also lay a box over the page and write into the terminal
 * for each, though most are a refused or cancelled call, which are nobody's fault. So it gets only what nobody caught.
 */
function keepErrorsInConsole(): void {
  // Neither has a public entrance.
  const { default: overlay } = require('@expo/log-box/src/LogBox') as { default: Overlay };
  const { default: bundler } = require('expo/src/async-require/hmr') as { default: Bundler };

  overlay.ignoreAllLogs();

  const { log } = bundler;
  bundler.log = () => {};
  const tell = (error: unknown) => {
    // A refusal of the server is a record, and the app's own business.
    if (error instanceof Error) log('error', [error.stack ?? error.message]);
  };
  window.addEventListener('error', event => tell(event.error));
  window.addEventListener('unhandledrejection', event => tell(event.reason));
}

if (__DEV__) keepErrorsInConsole();
