import vm from 'node:vm';

import type { Timers } from './Timers';

/** Any object that the app's JavaScript and the native side pass to each other. */
export type Native = Record<string, unknown>;

/** The phone's engine, Hermes, has only these parts of `Intl`. */
const INTL = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];
const ABSENT = ['WebAssembly', 'SharedArrayBuffer', 'Atomics'];

/** Creates a global object like the phone's, without the functions that only Node.js or browsers have. */
export function createEngine({ after, every }: Timers): Native {
  const global: Native = vm.createContext({});
  const intl: Native = vm.runInContext('Intl', global);
  Object.getOwnPropertyNames(intl)
    .filter(name => !INTL.includes(name))
    .forEach(name => delete intl[name]);
  vm.runInContext(ABSENT.map(name => `delete globalThis.${name};`).join(''), global);

  const now = () => performance.now();
  return Object.assign(global, {
    global,
    window: global,
    self: global,
    console: Object.fromEntries(Object.keys(console).map(name => [name, () => {}])),
    setTimeout: after,
    setInterval: every,
    clearTimeout,
    clearInterval,
    requestAnimationFrame: (run: (time: number) => void) => after(() => run(now()), 16),
    cancelAnimationFrame: clearTimeout,
    nativePerformanceNow: now,
    TextEncoder,
    atob,
    btoa,
    HermesInternal: {
      getRuntimeProperties: () => ({}),
      hasPromise: () => true,
      useEngineQueue: () => true,
    },
    nativeRuntimeScheduler: {
      unstable_scheduleCallback(_priority: number, next: Step): Task {
        const task: Task = { next };
        after(() => finish(task));
        return task;
      },
      unstable_cancelCallback: (task: Task) => (task.next = undefined),
      unstable_shouldYield: () => false,
      unstable_requestPaint() {},
      unstable_now: now,
      unstable_getCurrentPriorityLevel: () => 3,
      unstable_ImmediatePriority: 1,
      unstable_UserBlockingPriority: 2,
      unstable_NormalPriority: 3,
      unstable_LowPriority: 4,
      unstable_IdlePriority: 5,
    },
  });
}

/** Returns the next step, or undefined after the last one. */
type Step = (isOverdue: boolean) => Step | undefined;

interface Task {
  next: Step | undefined;
}

function finish(task: Task): void {
  while (typeof task.next === 'function') task.next = task.next(false);
}
