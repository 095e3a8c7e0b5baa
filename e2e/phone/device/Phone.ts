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
  /** The address that the app opens first. */
  address: string;
  /** The stored data: secrets are encrypted on a phone, preferences are not. */
  secrets: Entry[];
  preferences: Entry[];
  onFailure: (failure: unknown) => void;
}

export interface Evaluated {
  modules: number;
  letters: number;
}

/** A JavaScript module whose functions the native side can call. */
type Callable = Record<string, (...details: unknown[]) => void>;

interface Router {
  getRouteInfo?: () => { segments: string[] };
}

type Evaluate = (...parts: { exports?: { store?: Router } }[]) => void;
type Define = (evaluate: Evaluate, ...rest: unknown[]) => void;

/** The parts of an Android phone that the app's JavaScript needs to render its screens. */
export class Phone {
  readonly display: Display;
  readonly keyboard: Keyboard;
  readonly network: Network;
  readonly evaluated: Evaluated = { modules: 0, letters: 0 };
  private readonly timers = new Timers();
  private readonly global: Native;
  private readonly callable: Record<string, () => Callable> = {};
  private readonly scheme: string;
  /** The router's store. Nothing on the native side knows the open route. */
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
      // Reanimated starts its animations through this. None runs here, so each shared value keeps its first value.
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

  /** Opens a link as if the user had tapped it in another app. */
  openLink(address: string): void {
    this.emit('url', { url: this.linkTo(address) });
  }

  /** The router's name of the open route: "(app)/products/[id]". */
  openRoute(): string {
    return this.router?.getRouteInfo?.().segments.join('/') ?? '';
  }

  /** Closes the keyboard, or else the uppermost sheet, or else the screen. */
  goBack(): void {
    const sheet = uppermostSheet(this.display.views);
    if (this.keyboard.isOpen) this.keyboard.close();
    else if (sheet) this.display.tell(sheet, 'topRequestClose');
    else this.emit('hardwareBackPress');
  }

  /** Switches to this app, or to another one, which closes the keyboard. */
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

  /** The bundle passes each module to `__d`, as a function that evaluates the module when it is first needed. */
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
