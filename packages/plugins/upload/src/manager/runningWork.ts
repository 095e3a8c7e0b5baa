/**
 * The running tasks of one kind, at most one for each entry. A task that was stopped, or replaced by a newer one for
 * the same entry, is no longer current, and its result is ignored.
 */
export class RunningWork {
  private readonly handles = new Map<string, AbortController>();

  get count(): number {
    return this.handles.size;
  }

  get ids(): string[] {
    return [...this.handles.keys()];
  }

  has(id: string): boolean {
    return this.handles.has(id);
  }

  begin(id: string): AbortController {
    this.stop(id);
    const handle = new AbortController();
    this.handles.set(id, handle);
    return handle;
  }

  isCurrent(id: string, handle: AbortController): boolean {
    return this.handles.get(id) === handle;
  }

  /** For a task that has ended by itself. False if it was no longer current. */
  finish(id: string, handle: AbortController): boolean {
    return this.isCurrent(id, handle) && this.handles.delete(id);
  }

  stop(id: string): void {
    const handle = this.handles.get(id);
    this.handles.delete(id);
    handle?.abort();
  }

  stopAll(): void {
    this.ids.forEach(id => this.stop(id));
  }
}
