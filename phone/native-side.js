/**
 * What the phone gives the app's code, as a script for the world that the code runs in: so everything that it hands
 * over is made of that world's own objects. Its value is a function that takes the outside and gives back the phone's
 * switches.
 *
 * Functions that no line here answers do nothing, as most of them would on a phone that nobody touches.
 */
outside => {
  const world = globalThis;
  const start = outside.now();
  const sinceStart = () => outside.now() - start;

  // Modules that only answer questions about the phone.

  const WINDOW = { width: 411, height: 890, scale: 2.625, fontScale: 1, densityDpi: 420 };
  const PIXELS = { ...WINDOW, width: 1080, height: 2337 };
  const INSETS = {
    insets: { top: 24, right: 0, bottom: 24, left: 0 },
    frame: { x: 0, y: 0, width: WINDOW.width, height: WINDOW.height },
  };
  const NOT_ASKED = { status: 'undetermined', granted: false, canAskAgain: true, expires: 'never' };

  const [major, minor, patch] = outside.reactNativeVersion.split('.').map(Number);
  const constants = {
    AppState: { initialAppState: 'active' },
    BlobModule: { BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: 'blobs' },
    DeviceInfo: {
      Dimensions: { windowPhysicalPixels: PIXELS, screenPhysicalPixels: PIXELS },
      isEdgeToEdge: true,
    },
    I18nManager: { isRTL: false, doLeftAndRightSwapInRTL: true },
    PlatformConstants: {
      Version: 36,
      Release: '16',
      Model: 'Phone',
      Brand: 'phone',
      Manufacturer: 'phone',
      uiMode: 'normal',
      isTesting: false,
      reactNativeVersion: { major, minor, patch },
    },
    RNCSafeAreaContext: { initialWindowMetrics: INSETS },
    SourceCode: { scriptURL: 'assets://index.android.bundle' },
    StatusBarManager: { HEIGHT: INSETS.insets.top, DEFAULT_BACKGROUND_COLOR: 0 },
  };

  /** Facilities that React Native has for iOS alone, or that need more than a release brings. */
  const ABSENT = [
    'AccessibilityManager',
    'ActionSheetManager',
    'EXDevLauncher',
    'ExpoAppMetrics',
    'ExpoObserve',
    'LinkingManager',
    'NativeAnimatedTurboModule',
    'PushNotificationManager',
    'RNEdgeToEdge',
  ];

  /** A module of which each function can be called. */
  const quiet = (own = {}) =>
    new Proxy(own, {
      get: (target, name) =>
        name in target || typeof name === 'symbol' || name === 'then' || name === 'default'
          ? target[name]
          : (target[name] = () => undefined),
    });

  const turboModules = {
    AccessibilityInfo: {
      isReduceMotionEnabled: tell => tell(false),
      isTouchExplorationEnabled: tell => tell(false),
    },
    Appearance: { getColorScheme: () => 'light' },
    AppState: { getCurrentAppState: tell => tell({ app_state: 'active' }) },
    ExceptionsManager: {
      reportException: ({ message, stack }) =>
        outside.fail(
          [message, ...stack.map(({ methodName, lineNumber }) => `at ${methodName}:${lineNumber}`)].join(
            '\n',
          ),
        ),
    },
    IntentAndroid: { getInitialURL: async () => outside.link ?? null },
    NativeIdleCallbacksCxx: {
      requestIdleCallback: run => world.setTimeout(() => run({ didTimeout: false, timeRemaining: () => 50 })),
      cancelIdleCallback: id => world.clearTimeout(id),
    },
    NativeMicrotasksCxx: { queueMicrotask: run => void Promise.resolve().then(run) },
    NativePerformanceCxx: { now: sinceStart, getSupportedPerformanceEntryTypes: () => [] },
    NativeDOMCxx: { getParentNode },
    KeyboardController: {
      viewPositionInWindow: async () => ({ x: 0, y: 0, width: WINDOW.width, height: 100 }),
    },
    Networking: { sendRequest },
    NitroModules: { install: installStorage },
    ReanimatedModule: { installTurboModule: () => installWorklets('__reanimatedModuleProxy') },
    RNGestureHandlerModule: { install: () => true },
    WorkletsModule: { installTurboModule: () => installWorklets('__workletsModuleProxy') },
  };

  const opened = {};
  world.__turboModuleProxy = name => {
    if (ABSENT.includes(name)) return null;
    const getConstants = () => constants[name] ?? {};
    return (opened[name] ??= quiet({ getConstants, ...turboModules[name] }));
  };
  world.nativeModuleProxy = new Proxy({}, { get: (_, name) => world.__turboModuleProxy(String(name)) });

  // What the phone calls in the app.

  const callable = {};
  world.RN$Bridgeless = true;
  world.RN$registerCallableModule = (name, create) => {
    callable[name] = create;
  };
  const emit = (...event) => callable.RCTDeviceEventEmitter().emit(...event);

  // Time, and the log.

  const timers = new Map();
  let lastTimer = 0;
  let isClosed = false;
  const addTimer = (run, ms, again) => {
    const id = (lastTimer += 1);
    // The app may be closed in the middle of its work, which then still asks for more.
    if (isClosed) return id;
    const ring = () => {
      if (again) timers.set(id, outside.setTimeout(ring, ms));
      else timers.delete(id);
      try {
        run();
      } catch (error) {
        world.ErrorUtils.reportError(error);
      }
    };
    timers.set(id, outside.setTimeout(ring, ms));
    return id;
  };
  const removeTimer = id => {
    outside.clearTimeout(timers.get(id));
    timers.delete(id);
  };
  world.setTimeout = (run, ms = 0, ...values) => addTimer(() => run(...values), ms, false);
  world.setInterval = (run, ms = 0, ...values) => addTimer(() => run(...values), Math.max(ms, 1), true);
  world.requestAnimationFrame = run => addTimer(() => run(sinceStart()), 16, false);
  world.clearTimeout = world.clearInterval = world.cancelAnimationFrame = removeTimer;
  world.nativePerformanceNow = sinceStart;
  world.nativeLoggingHook = (text, level) => outside.log(text, ['debug', 'info', 'warning', 'error'][level]);

  // The phone's engine has a little more than the language, and lacks a few things of it.
  for (const name of ['Atomics', 'FinalizationRegistry', 'SharedArrayBuffer', 'WebAssembly'])
    delete world[name];
  world.HermesInternal = { hasPromise: () => true };
  world.atob = outside.atob;
  world.btoa = outside.btoa;
  world.TextEncoder = class {
    encode(text) {
      return Uint8Array.from(outside.encode(text));
    }
  };

  // Storage and movement reach the app as functions of their own, beside the modules.

  function installStorage() {
    const createMMKV = ({ id }) => {
      const { texts } = outside.openStore(id);
      return {
        id,
        getString: key => texts.get(key),
        set: (key, text) => void texts.set(key, text),
        remove: key => texts.delete(key),
        clearAll: () => texts.clear(),
      };
    };
    const MMKVFactory = {
      defaultMMKVInstanceId: 'mmkv.default',
      initializeMMKV: () => undefined,
      createMMKV,
      deleteMMKV: id => outside.openStore(id).texts.clear(),
    };
    const objects = {
      MMKVFactory,
      MMKVPlatformContext: { getBaseDirectory: () => '/mmkv' },
    };
    world.NitroModulesProxy = { createHybridObject: name => objects[name] };
  }

  function installWorklets(name) {
    const answers = {
      getStaticFeatureFlag: flag => outside.movementFlags[flag],
      getSettledUpdates: () => [],
    };
    // The app keeps what it makes there, and looks no further into it.
    const answer = (_, member) =>
      answers[member] ??
      (typeof member === 'string' && member.startsWith('create') ? () => ({}) : () => undefined);
    world[name] = new Proxy({}, { get: answer });
    return true;
  }
  world.__RUNTIME_KIND = 1;
  world._getAnimationTimestamp = sinceStart;

  // The network.

  async function sendRequest(method, url, id, sentHeaders, data) {
    try {
      const { status, headers, text } = await outside.send({
        method,
        url,
        headers: sentHeaders,
        body: data?.string,
      });
      emit('didReceiveNetworkResponse', [id, status, JSON.parse(headers), url]);
      emit('didReceiveNetworkData', [id, text]);
      emit('didCompleteNetworkResponse', [id, null]);
    } catch (error) {
      emit('didCompleteNetworkResponse', [id, error.message]);
    }
  }

  // Views. A node never changes: each draw makes new ones of those that stood before. The app only holds plain, empty
  // objects, which it may hand on: what a node is stays with the phone.

  const ROOT = 11;
  const laidOut = new Set();
  let page = [];
  let dispatch;
  /** The view that the screen reader was led to. */
  let focused;

  const drawnNodes = new WeakMap();
  const handOut = node => {
    const handle = {};
    drawnNodes.set(handle, node);
    return handle;
  };
  const change = (handle, props, children = []) => {
    const node = drawnNodes.get(handle);
    return handOut({ ...node, props: { ...node.props, ...props }, children });
  };
  world.nativeFabricUIManager = quiet({
    createNode: (tag, view, _root, props, instance) =>
      handOut({ tag, view, instance, props: props ?? {}, children: [] }),
    cloneNode: node => handOut(drawnNodes.get(node)),
    cloneNodeWithNewChildren: (node, children) => change(node, {}, children),
    cloneNodeWithNewProps: (node, props) => change(node, props, drawnNodes.get(node).children),
    // The children come first only when they were drawn beforehand.
    cloneNodeWithNewChildrenAndProps: (node, first, second) =>
      Array.isArray(first) ? change(node, second, first) : change(node, first),
    createChildSet: () => [],
    appendChild: (parent, child) => (drawnNodes.get(parent).children.push(child), parent),
    appendChildToSet: (children, child) => void children.push(child),
    completeRoot: (_root, children) => {
      page = children;
      world.setTimeout(layOut);
      outside.drawn();
    },
    registerEventHandler: handler => {
      dispatch = handler;
    },
    // Nobody hears of a view that the phone doesn't have yet.
    sendAccessibilityEvent: node => {
      const { tag } = drawnNodes.get(node);
      if (!laidOut.has(tag)) return;
      focused = tag;
      outside.drawn();
    },
    // Of a view that only groups others Android has none.
    setIsJSResponder: (handle, isResponder) => {
      const { tag, props } = drawnNodes.get(handle);
      mover = isResponder && props.display !== 'contents' ? tag : undefined;
    },
    getBoundingClientRect: () => [0, 0, WINDOW.width, 100],
    unstable_DiscreteEventPriority: 1,
    unstable_ContinuousEventPriority: 4,
    unstable_DefaultEventPriority: 16,
    unstable_IdleEventPriority: 536870912,
    unstable_getCurrentEventPriority: () => 16,
  });
  world.__nativeComponentRegistry__hasComponent = () => true;
  world.RN$LegacyInterop_UIManager_getConstants = () => ({ ViewManagerNames: [] });
  world.RN$LegacyInterop_UIManager_getConstantsForViewManager = () => null;
  world.RN$LegacyInterop_UIManager_getDefaultEventTypes = () => ({});

  const nodes = (handles = page) =>
    handles.map(handle => drawnNodes.get(handle)).flatMap(node => [node, ...nodes(node.children)]);

  const textOf = handles =>
    nodes(handles)
      .filter(({ view }) => view === 'RCTRawText')
      .map(({ props }) => props.text)
      .join('\n');

  /** Where a screen reader stops: at what is accessible, for the texts in it too, and at texts that stand free. */
  const findStops = (handles = page, isInStop = false) =>
    handles.flatMap(handle => {
      const { tag, view, props, instance, children } = drawnNodes.get(handle);
      const { importantForAccessibility: importance, accessible, accessibilityLabel, display } = props;
      if (importance === 'no-hide-descendants' || display === 'none') return [];
      const isStop = accessible || view === 'AndroidTextInput' || (view === 'RCTText' && !isInStop);
      const text = textOf(children) || props.text || props.placeholder;
      const name = isStop && importance !== 'no' && (accessibilityLabel ?? text);
      // Of the screens in a stack the phone holds only the last one.
      const inside = findStops(view === 'RNSScreenStack' ? children.slice(-1) : children, isInStop || isStop);
      return name ? [{ name, tag, instance }, ...inside] : inside;
    });

  /** Tells each view once where it stands. */
  function layOut() {
    const layout = { x: 0, y: 0, width: WINDOW.width, height: 100 };
    for (const { tag, view, props, instance } of nodes()) {
      if (laidOut.has(tag)) continue;
      laidOut.add(tag);
      if (props.onLayout) dispatch(instance, 'topLayout', { layout });
      if (view === 'RNCSafeAreaProvider') dispatch(instance, 'topInsetsChange', INSETS);
    }
  }

  /** The node with this tag and all that it lies in, from the inside out. */
  function pathOf(tag, handles = page) {
    for (const handle of handles) {
      const node = drawnNodes.get(handle);
      const path = node.tag === tag ? [] : pathOf(tag, node.children);
      if (path) return [...path, node];
    }
    return undefined;
  }

  function getParentNode(handle) {
    return pathOf(drawnNodes.get(handle).tag)?.[1]?.instance;
  }

  // Fingers.

  /** The view that Android hands all further movement of a finger to. */
  let mover;
  let lastTouch = 0;

  /** What shows a text, where several do the one drawn last. */
  const findText = text =>
    nodes().findLast(({ children }) => children.some(child => drawnNodes.get(child).props.text === text));

  /** A finger comes down on what shows a text. Gives what lifts it again. */
  function touch(text, msLater) {
    lastTouch = msLater === undefined ? sinceStart() : lastTouch + msLater;
    const { tag, instance } = findText(text);
    const place = { pageX: 200, pageY: 600, locationX: 10, locationY: 10, force: 1 };
    const finger = { ...place, target: tag, identifier: 0, timestamp: lastTouch };
    const tell = (event, touches) =>
      dispatch(instance, event, { ...finger, touches, changedTouches: [finger] });
    const path = pathOf(tag);
    tell('topTouchStart', [finger]);
    return { path, end: event => tell(event, []) };
  }

  const tap = (...place) => touch(...place).end('topTouchEnd');

  /** Says whether the list around the text scrolls: what lies further outside gets the movement first. */
  function swipe(...place) {
    const { path, end } = touch(...place);
    const taker = path.findLast(({ tag, view }) => tag === mover || view === 'RCTScrollView');
    const scrolls = taker?.view === 'RCTScrollView';
    end(scrolls ? 'topTouchCancel' : 'topTouchEnd');
    return scrolls;
  }

  /** The list around the text comes to rest. For a moment it still takes each touch. */
  function settle(text) {
    const { tag } = findText(text);
    const { instance } = pathOf(tag).find(({ view }) => view === 'RCTScrollView');
    dispatch(instance, 'topMomentumScrollBegin', {});
    dispatch(instance, 'topMomentumScrollEnd', {});
  }

  // Expo's modules: those that the packages bring, with the functions that their sources name.

  class EventEmitter {
    #listeners = new Map();
    addListener(name, listener) {
      const listeners = this.#listeners.get(name) ?? new Set();
      this.#listeners.set(name, listeners.add(listener));
      return { remove: () => listeners.delete(listener) };
    }
    removeListener(name, listener) {
      this.#listeners.get(name)?.delete(listener);
    }
    removeAllListeners(name) {
      this.#listeners.delete(name);
    }
    listenerCount(name) {
      return this.#listeners.get(name)?.size ?? 0;
    }
    emit(name, ...event) {
      this.#listeners.get(name)?.forEach(listener => listener(...event));
    }
  }
  class NativeModule extends EventEmitter {}
  class SharedObject extends EventEmitter {
    release() {}
  }
  class SharedRef extends SharedObject {}

  const secrets = outside.openStore('secrets').texts;
  const expoAnswers = {
    ExpoApplication: {
      applicationId: 'com.kvx.kovara.android',
      nativeApplicationVersion: '8.1.0',
      nativeBuildVersion: '1',
    },
    ExponentConstants: { manifest: outside.manifest, executionEnvironment: 'bare', systemFonts: ['Roboto'] },
    ExpoCrypto: { getRandomValues: list => list.map((_, index) => (list[index] = Math.random() * 256)) },
    ExpoDevice: { osName: 'Android', osVersion: '16' },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoLocalization: {
      getLocales: () => [
        {
          languageTag: 'en-US',
          languageCode: 'en',
          regionCode: 'US',
          languageRegionCode: 'US',
          textDirection: 'ltr',
          measurementSystem: 'us',
        },
      ],
      getCalendars: () => [{ calendar: 'gregory', timeZone: 'America/New_York', uses24hourClock: false }],
    },
    ExpoNetwork: {
      getNetworkStateAsync: () => ({ type: 'WIFI', isConnected: true, isInternetReachable: true }),
    },
    ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
    ExpoNotificationScheduler: { getAllScheduledNotificationsAsync: () => [] },
    ExpoSecureStore: {
      getValueWithKeySync: key => secrets.get(key) ?? null,
      getValueWithKeyAsync: key => secrets.get(key) ?? null,
      setValueWithKeySync: (value, key) => void secrets.set(key, value),
      setValueWithKeyAsync: (value, key) => void secrets.set(key, value),
      deleteValueWithKeyAsync: key => void secrets.delete(key),
    },
    ExpoTaskManager: { EVENT_NAME: 'TaskManager.executeTask', isTaskRegisteredAsync: () => false },
  };

  const expoModules = {};
  function openExpoModule(name) {
    const members = outside.expoModules[name];
    if (!members || expoModules[name]) return expoModules[name];
    const answers = expoAnswers[name] ?? {};
    const answer = (member, values) => {
      outside.called(`${name}.${member}`, JSON.stringify(values));
      if (answers[member]) return answers[member](...values);
      return member.endsWith('PermissionsAsync') ? NOT_ASKED : undefined;
    };
    const module = (expoModules[name] = Object.assign(new NativeModule(), answers, {
      __expo_module_name__: name,
    }));
    for (const member of members.classes) module[member] = class extends SharedObject {};
    for (const member of members.functions) module[member] = (...values) => answer(member, values);
    for (const member of members.asyncFunctions) module[member] = async (...values) => answer(member, values);
    return module;
  }
  world.expo = {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    modules: new Proxy({}, { get: (_, name) => openExpoModule(String(name)) }),
  };

  return {
    /** As when somebody presses the app's icon. */
    open: () =>
      callable.AppRegistry().runApplication('main', { rootTag: ROOT, initialProps: {}, fabric: true }),
    /** What can be read on the page. */
    tap,
    swipe,
    settle,
    text: () => textOf(page),
    /** The names at which a screen reader stops, in their order. */
    stops: () => JSON.stringify(findStops().map(({ name }) => name)),
    /** What it was led to last. */
    heard: () => findStops().find(({ tag }) => tag === focused)?.name,
    /** As a double tap on the first stop with this text in its name. Says whether there is one. */
    press: text => {
      const stop = findStops().find(({ name }) => name.includes(text));
      if (stop) dispatch(stop.instance, 'topClick', {});
      return Boolean(stop);
    },
    /** Runs one of the app's tasks, also when nobody has opened it. */
    runTask: (taskName, data) =>
      openExpoModule('ExpoTaskManager').emit('TaskManager.executeTask', {
        data: JSON.parse(data),
        error: null,
        executionInfo: { eventId: '1', taskName },
      }),
    close: () => {
      isClosed = true;
      timers.forEach((_, id) => removeTimer(id));
    },
  };
};
