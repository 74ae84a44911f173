/*
 * Runs the built bundle of the app in a separate JavaScript context and lets tests use it as a
 * person would. React Native draws through a small renderer that keeps its views as plain objects;
 * the last completed tree is what the tests search. Taps, typing and going back travel the other
 * way, as native events handed to the handler that the bundle registered. Storage, secrets and the
 * finger's answer live on the device object, so opening a second phone on the same device acts as
 * a restart. The bundle has to be built into its folder beforehand.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { createContext, runInContext } from 'node:vm';
import { expect } from 'vitest';
import { cityUrl } from './road';

// A phone's whole bundle, with React Native's own renderer in it, runs here as it is. This file stands for the phone:
// it keeps the views that the app draws, and answers for the native modules that the walks need.

type Handle = (...given: any[]) => any;
/**
 * One native view as the renderer made it. The kind is the native component's name, and the
 * instance is React's own handle, which must be given back with each event so that React finds the
 * component.
 */
interface View {
  tag: number;
  kind: string;
  props: Record<string, any>;
  instance: object;
  children: View[];
}

/** What outlives a restart of the app. */
export const newDevice = (system: 'android' | 'ios') => ({
  system,
  kept: new Map([
    ['firstLoadOver', 'Y'],
    ['UserPrivacyPolicy', 'true'],
  ]),
  secrets: new Map<string, string>(),
  /** How often the secure store refuses before it answers. */
  refusals: 0,
  /** Whether the finger on it is the owner's. */
  knowsFinger: true,
});
type Device = ReturnType<typeof newDevice>;

/** The bundle was built for this server; each file of walks has one of its own. */
const reached = (url: string) => url.replace('http://city', cityUrl);

/**
 * React never changes a drawn view but asks for a copy. Tag and instance stay the same, so an
 * event sent to an older copy still reaches its component; the children get a new array, so that
 * appending to the copy leaves the old tree as it was.
 */
const copy = (view: View, props = {}, children = view.children): View => ({
  ...view,
  props: { ...view.props, ...props },
  children: [...children],
});
/**
 * Joins the raw texts in order, so a sentence with a bold word nested in it reads as one text.
 */
const textOf = ({ kind, props, children }: View): string => (kind === 'RCTRawText' ? props.text : children.map(textOf).join(''));
/** Of the open screens a person sees the top one. */
const shown = ({ kind, children }: View) => (kind === 'RNSScreenStack' ? children.slice(-1) : children);
/**
 * Parents come before their children and earlier siblings before later ones. Searches from the
 * front therefore meet the outermost view first, searches from the end the one drawn last.
 */
const withAll = (view: View): View[] => [view, ...shown(view).flatMap(withAll)];

/** A module of which the walks need only a part. */
const partly = (own: Record<string, unknown> = {}) =>
  new Proxy(own, { get: (_, name: string) => own[name] ?? (name === 'getConstants' ? () => ({}) : () => {}) });

/**
 * Each call runs the bundle afresh with an empty screen and no failures; only the device is
 * carried over.
 */
export function openPhone(device: Device) {
  const isAndroid = device.system === 'android';
  const failures: string[] = [];
  const callable: Record<string, () => any> = {};
  let drawn: View[] = [];
  let dispatch: Handle;

  const renderer = partly({
    unstable_DefaultEventPriority: 32,
    unstable_getCurrentEventPriority: () => 32,
    // The bundle hands over its event handler while it loads, so no event can be sent before the
    // script has run.
    registerEventHandler: (handler: Handle) => void (dispatch = handler),
    createNode: (tag: number, kind: string, _root: number, props: object, instance: object): View => ({
      tag,
      kind,
      props: { ...props },
      instance,
      children: [],
    }),
    cloneNodeWithNewProps: copy,
    cloneNodeWithNewChildren: (view: View, children = []) => copy(view, {}, children),
    // The copy starts without children; React appends the new ones afterwards.
    cloneNodeWithNewChildrenAndProps: (view: View, props: object) => copy(view, props, []),
    createChildSet: () => [],
    appendChild: (parent: View, child: View) => (parent.children.push(child), parent),
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    // Views become visible to the tests only here, when a whole tree is finished and takes the
    // place of the former one.
    completeRoot: (_root: number, set: View[]) => void (drawn = set),
  });

  // The same screen in points and in physical pixels: 390 × 3 = 1170 and 844 × 3 = 2532. Android
  // is told the pixels, iOS the points, and the two lines have to be changed together.
  const [size, pixels] = [
    { width: 390, height: 844, scale: 3, fontScale: 1 },
    { width: 1170, height: 2532, scale: 3, fontScale: 1 },
  ];
  const modules: Record<string, object> = {
    PlatformConstants: { getConstants: () => ({ reactNativeVersion: {}, osVersion: '26.0', Version: 36 }) },
    DeviceInfo: {
      getConstants: () => ({
        Dimensions: isAndroid ? { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels } : { window: size, screen: size },
      }),
    },
    SourceCode: { getConstants: () => ({ scriptURL: 'file:///app/index.bundle' }) },
    NativeMicrotasksCxx: { queueMicrotask },
    ExceptionsManager: { reportException: ({ message }: Error) => void failures.push(message) },
    RNCSafeAreaContext: {
      getConstants: () => ({
        initialWindowMetrics: { insets: { top: 47, bottom: 34, left: 0, right: 0 }, frame: { x: 0, y: 0, ...size } },
      }),
    },
    RNCAsyncStorage: {
      // Answers in the order of the keys, with null for a key that isn't kept. The first argument
      // of the callback is the error, here always null.
      multiGet: (keys: string[], done: Handle) =>
        done(
          null,
          keys.map(key => [key, device.kept.get(key) ?? null]),
        ),
      // Arguments are worked out before the call, so the pairs are stored by the time the callback
      // runs.
      multiSet: (pairs: [string, string][], done: Handle) =>
        done(
          null,
          pairs.forEach(pair => device.kept.set(...pair)),
        ),
      multiRemove: (keys: string[], done: Handle) =>
        done(
          null,
          keys.forEach(key => device.kept.delete(key)),
        ),
    },
    [isAndroid ? 'IntentAndroid' : 'LinkingManager']: partly({ getInitialURL: async () => null }),
    [isAndroid ? 'NativeAnimatedModule' : 'NativeAnimatedTurboModule']: partly({ queueAndExecuteBatchedOperations: null }),
  };
  // The bundle finds these modules, but whatever it calls on them does nothing.
  for (const name of ['ImageLoader', 'KeyboardObserver', 'NativeDOMCxx', 'RNCWebViewModule']) modules[name] = partly();

  // A new context has the language's own objects but not those of Node, so timers and the like are
  // handed in one by one.
  const app: any = createContext({
    console: partly(),
    setTimeout,
    clearTimeout,
    setInterval,
    clearInterval,
    TextEncoder,
    // A frame is an ordinary timer of 16 ms, which is why clearing a timeout also cancels it.
    requestAnimationFrame: (draw: Handle) => setTimeout(draw, 16),
    cancelAnimationFrame: clearTimeout,
    nativePerformanceNow: () => performance.now(),
    nativeFabricUIManager: renderer,
    nativeModuleProxy: modules,
    RN$Bridgeless: true,
    // Only the maker is stored; it is called anew at each use.
    RN$registerCallableModule: (name: string, make: () => any) => void (callable[name] = make),
    RN$LegacyInterop_UIManager_getConstants: () => ({ AccessibilityEventTypes: {} }),
  });
  app.global = app;

  class SharedObject {
    addListener = () => ({ remove() {} });
    removeListener() {}
    removeAllListeners() {}
  }
  // Carries the bundle's requests out with Node's fetch. The answer is put on the response object
  // given at construction, so that object can be read only after the start has resolved.
  class NativeRequest extends SharedObject {
    private readonly stop = new AbortController();
    constructor(readonly response: { answer: Response }) {
      super();
    }
    async start(url: string, request: RequestInit, body?: BodyInit) {
      this.response.answer = await fetch(reached(url), {
        method: request.method,
        headers: request.headers,
        body,
        signal: this.stop.signal,
      });
    }
    /**
     * Makes a running fetch reject, and with it the start that waits for it.
     */
    cancel = () => this.stop.abort();
  }
  class NativeResponse extends SharedObject {
    declare answer: Response;
    get status() {
      return this.answer.status;
    }
    get _rawHeaders() {
      return [...this.answer.headers];
    }
    text = () => this.answer.text();
  }
  const expoModules: Record<string, object> = {
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoDomWebViewModule: { ViewPrototypes: { ExpoDomWebViewModule: { injectJavaScript() {} } } },
    ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: async () => {} },
    ExpoNetwork: { getNetworkStateAsync: async () => ({ type: 'WIFI' }) },
    ...(isAndroid && { ExpoIntentLauncher: {} }),
    ExpoLocation: {
      requestForegroundPermissionsAsync: async () => ({ granted: true }),
      // The position never moves, but its time is always the present, so it doesn't grow old
      // during a test.
      getLastKnownPositionAsync: async () => ({
        timestamp: Date.now(),
        coords: { latitude: 25.329743, longitude: 55.41362, accuracy: 8, altitude: null, altitudeAccuracy: null, heading: null },
      }),
      reverseGeocodeAsync: async () => [{ formattedAddress: 'Copper Street - Building 134 - Al Rabee - Varno' }],
    },
    ExpoCryptoAES: { EncryptionKey: SharedObject, SealedData: SharedObject },
    ExpoCrypto: { randomUUID: () => crypto.randomUUID() },
    ExpoLocalization: { getLocales: () => [{ languageCode: 'en' }] },
    ExpoDevice: { brand: 'google', modelName: 'Pixel' },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => {
        // Counts down at every read and goes on below zero: with 2, the first two reads throw, and
        // the third and all later ones answer.
        if (device.refusals-- > 0) throw new Error('The phone is still locked');
        return device.secrets.get(key) ?? null;
      },
      // The text comes first and the key second, the other way round than in the map.
      setValueWithKeyAsync: async (text: string, key: string) => void device.secrets.set(key, text),
      deleteValueWithKeyAsync: async (key: string) => void device.secrets.delete(key),
    },
    ExpoLocalAuthentication: {
      hasHardwareAsync: async () => true,
      isEnrolledAsync: async () => true,
      // Read at the moment of asking, so a test can change whose finger it is while the app runs.
      authenticateAsync: async () => ({ success: device.knowsFinger }),
    },
  };
  app.expo = {
    EventEmitter: SharedObject,
    NativeModule: SharedObject,
    SharedObject,
    SharedRef: SharedObject,
    modules: expoModules,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  };

  const folder = `dist/phone/_expo/static/js/${device.system}`;
  // Takes the first entry of the folder as the bundle. Running it registers the event handler and
  // the callable modules that the next line and the events rely on.
  runInContext(readFileSync(`${folder}/${readdirSync(folder)[0]}`, 'utf8'), app);
  callable.AppRegistry!().runApplication('main', { rootTag: 1, initialProps: {} });

  const views = () => drawn.flatMap(withAll);
  // A label goes before the text, and only text views are named by what they contain. Each white
  // space becomes a plain space, so a name with a line break or a non-breaking space in it can
  // still be written simply.
  const nameOf = (view: View): string | undefined =>
    (view.props.accessibilityLabel ?? (view.kind === 'RCTText' ? textOf(view) : undefined))?.replace(/\s/g, ' ').trim();
  // An exact name wins over one that merely contains the words: "Next" finds a button "Next" even
  // if "Next submission" is drawn after it. Among equals the last drawn is taken.
  const find = (name: string) => views().findLast(view => nameOf(view) === name) ?? views().findLast(view => nameOf(view)?.includes(name));
  // Polls for up to 30 seconds. On failure the received value tells why: the first exception the
  // app reported, or else the names of everything on the screen. After a reported exception no
  // further look succeeds, even if the name is there.
  const sees = (name: string) =>
    expect.poll(() => failures[0] ?? (find(name) ? name : views().map(nameOf).filter(Boolean).join(' | ')), { timeout: 30_000 }).toBe(name);
  const send = (view: View, event: string, more: object) => dispatch(view.instance, event, { target: view.tag, ...more });
  return {
    views,
    find,
    sees,
    async tap(name: string) {
      await sees(name);
      const view = find(name)!;
      const touch = { identifier: 0, target: view.tag, timestamp: Date.now(), pageX: 0, pageY: 0 };
      send(view, 'topTouchStart', { touches: [touch], changedTouches: [touch] });
      // The finger rests for 150 ms before it is lifted. The app may draw anew meanwhile; the view
      // found before still serves, since its copies share one instance.
      await new Promise(lifted => setTimeout(lifted, 150));
      send(view, 'topTouchEnd', { touches: [], changedTouches: [touch] });
    },
    async type(name: string, text: string) {
      await sees(name);
      // The whole text arrives in one change and replaces what was in the field.
      send(find(name)!, 'topChange', { text, eventCount: 1 });
    },
    /** Android's back button, or a swipe from an iPhone's edge. */
    back() {
      const top = views().find(view => view.kind === 'RNSScreen')!;
      if (isAndroid) callable.RCTDeviceEventEmitter!().emit('hardwareBackPress');
      else if (top.props.gestureEnabled !== false) send(top, 'topDismissed', { dismissCount: 1 });
    },
    /** The page inside the app: a person fills its form in, and its answer leads back to the app. */
    async submit(fields: Record<string, string>) {
      const findPage = () => views().find(({ kind }) => kind === 'RNCWebView');
      // The view of the page comes only after the app has drawn it, and its address is read from
      // its properties.
      await expect.poll(() => !!findPage(), { timeout: 30_000 }).toBe(true);
      const page = findPage()!;
      const answer = await fetch(reached(page.props.newSource.uri), { method: 'POST', body: new URLSearchParams(fields) });
      // The answer must contain a link of the app's own scheme, which is read up to the next
      // quotation mark; without one this line throws.
      const [url] = /cityservices:[^"]+/.exec(await answer.text())!;
      // Acts as if the page were about to follow that link, which gives the app the chance to take
      // it over.
      send(page, 'topShouldStartLoadWithRequest', { url, lockIdentifier: 1 });
    },
  };
}

/** The app begins anew for a new guest; it has begun when its data is in step with the server's. */
export async function startPhone(device: Device) {
  // A status left from an earlier run would end the wait below at once, before this run has
  // fetched anything.
  device.kept.delete('AppSyncStatus');
  const phone = openPhone(device);
  await expect.poll(() => device.kept.has('AppSyncStatus'), { timeout: 30_000 }).toBe(true);
  return phone;
}
