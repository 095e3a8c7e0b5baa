type Run = (...details: unknown[]) => void;

/** The phone's timers. Their ids are numbers, and all of them end when the phone is switched off. */
export class Timers {
  private readonly running = new Set<NodeJS.Timeout>();
  private isStopped = false;

  readonly after = (run: Run, ms?: number, ...details: unknown[]) =>
    this.keep(setTimeout(run, ms, ...details));

  readonly every = (run: Run, ms?: number, ...details: unknown[]) =>
    this.keep(setInterval(run, ms, ...details));

  stop(): void {
    this.isStopped = true;
    this.running.forEach(clearTimeout);
  }

  private keep(timer: NodeJS.Timeout): number {
    if (this.isStopped) clearTimeout(timer);
    else this.running.add(timer);
    return Number(timer);
  }
}
