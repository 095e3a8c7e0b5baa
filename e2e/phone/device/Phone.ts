import type vm from 'node:vm';

import type { InstalledNatives } from '../installedNatives';
import { Display } from './Display';
import { createEngine, type Native } from './engine';
import { expoGlobal } from './expoModules';
import { Keyboard } from './Keyboard';
import { nativeModules, silentBut } from './nativeModules';
import { Network } from './Network';
import { uppermostSheet } from './shownTexts';
import { Timers } from './Timers';

interface Entry {
  name: string;
  value: string;
}

export interface PhoneSettings {
  /** The app's configuration, as the build embeds it. */
  manifest: string;
  installed: InstalledNatives;
  platformPort: number;
  /** Where the app opens. */
  address: string;
  /** What the phone has kept from earlier, safe and open. */
  secrets: Entry[];
  preferences: Entry[];
  onFailure: (failure: unknown) => void;
}

/** How much of the app's JavaScript has been run. */
export interface Evaluated {
  modules: number;
  letters: number;
}

/** What React Native lets the native side call. */
type Callable = Record<string, (...details: unknown[]) => void>;

interface Router {
  getRouteInfo?: () => { segments: string[] };
}

type Evaluate = (...parts: { exports?: { store?: Router } }[]) => void;
type Define = (evaluate: Evaluate, ...rest: unknown[]) => void;

/** As much of an Android phone as the app's JavaScript needs to draw its screens. */
export class Phone {
  readonly display: Display;
  readonly keyboard: Keyboard;
  readonly network: Network;
  readonly evaluated: Evaluated = { modules: 0, letters: 0 };
  private readonly timers = new Timers();
  private readonly global: Native;
  private readonly callable: Record<string, () => Callable> = {};
  private readonly scheme: string;
  /** The router's record of what is open; nothing on the native side knows. */
  private router: Router | undefined;

  constructor(settings: PhoneSettings) {
    const { installed, platformPort, onFailure } = settings;
    this.scheme = JSON.parse(settings.manifest).scheme;
    const names = new Set(installed.names);
    this.display = new Display(view => {
      const expoModule = /^ViewManagerAdapter_([^_]+)/.exec(view)?.[1];
      const isInstalled = expoModule
        ? expoModule in installed.expoModules
        : names.has(view) || names.has(view.replace(/^RCT/, ''));
      if (!isInstalled) onFailure(`No installed package draws the view ${view}`);
    });
    this.keyboard = new Keyboard(this.display, (event, details) => this.emit(event, details));
    this.network = new Network(platformPort, (event, details) => this.emit(event, details));

    const modules = nativeModules({
      link: this.linkTo(settings.address),
      preferences: mapOf(settings.preferences),
      display: this.display,
      network: this.network,
    });
    const findModule = (name: string) => (names.has(name) ? (modules[name] ??= silentBut({})) : null);

    this.global = Object.assign(createEngine(this.timers), {
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, find: () => Callable) => (this.callable[name] = find),
      RN$handleException(failure: unknown) {
        onFailure(failure);
        return true;
      },
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
      RN$LegacyInterop_UIManager_getDefaultEventTypes: () => [],
      __turboModuleProxy: findModule,
      nativeModuleProxy: new Proxy({}, { get: (_, name) => findModule(String(name)) }),
      __nativeComponentRegistry__hasComponent: () => true,
      nativeFabricUIManager: this.display.uiManager,
      expo: expoGlobal({ ...settings, secrets: mapOf(settings.secrets), network: this.network }),
      // Reanimated's way to where its animations run. Nothing runs there: each shared value stays at its first.
      __workletsModuleProxy: new Proxy(
        {},
        { get: (_, name) => (name === 'synchronizableGetBlocking' ? () => false : () => ({})) },
      ),
      __reanimatedModuleProxy: silentBut({
        getStaticFeatureFlag: (name: string) => name === 'USE_SYNCHRONIZABLE_FOR_MUTABLES',
      }),
    });
    this.watchModules();
  }

  start(app: vm.Script): void {
    app.runInContext(this.global);
    this.callable.AppRegistry().runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
  }

  switchOff(): void {
    this.timers.stop();
  }

  /** Another app hands over a link. */
  openLink(address: string): void {
    this.emit('url', { url: this.linkTo(address) });
  }

  /** As the router names it. */
  openRoute(): string {
    return this.router?.getRouteInfo?.().segments.join('/') ?? '';
  }

  /** Back closes the keyboard, or else the uppermost sheet, or else the screen. */
  goBack(): void {
    const sheet = uppermostSheet(this.display.views);
    if (this.keyboard.isOpen) this.keyboard.close();
    else if (sheet) this.display.tell(sheet, 'topRequestClose');
    else this.emit('hardwareBackPress');
  }

  /** Whether the app is the one that the user sees. Another one puts the keyboard away. */
  setInFront(isInFront: boolean): void {
    this.emit('appStateDidChange', { app_state: isInFront ? 'active' : 'background' });
    if (!isInFront) this.keyboard.close();
  }

  private linkTo(address: string): string {
    return `${this.scheme}://${address}`;
  }

  private emit(event: string, details?: unknown): void {
    this.callable.RCTDeviceEventEmitter().emit(event, details);
  }

  /** The bundle hands each module to `__d`, with a function that evaluates it when it is first needed. */
  private watchModules(): void {
    let define: Define;
    Object.defineProperty(this.global, '__d', {
      get: () => define,
      set: (original: Define) => {
        define = (evaluate, ...rest) =>
          original(
            (...parts) => {
              this.evaluated.modules += 1;
              this.evaluated.letters += String(evaluate).length;
              evaluate(...parts);
              const { exports } = parts[4];
              if (exports?.store?.getRouteInfo) this.router = exports.store;
            },
            ...rest,
          );
      },
    });
  }
}

function mapOf(entries: Entry[]): Map<string, string> {
  return new Map(entries.map(({ name, value }) => [name, value]));
}
