import { type Display, SCREEN, type View } from './Display';

const HEIGHT = 276;

/** The on-screen keyboard, and the field that it writes into. */
export class Keyboard {
  isOpen = false;
  private field: View | undefined;
  private isTextSelected = false;
  /** Infinity is the end of the text. */
  private cursor = Infinity;
  private changes = 0;

  constructor(
    private readonly display: Display,
    private readonly emit: (event: string, details: unknown) => void,
  ) {
    display.onCommand = (view, command, [, , cursor]) => {
      // The app gets the events only after its current work.
      if (command === 'focus') setTimeout(() => this.enter(view));
      if (command === 'setTextAndSelection' && Number(cursor) >= 0) this.putCursor(Number(cursor));
      if (command === 'blur' && view.tag === this.field?.tag) setTimeout(() => this.leave());
    };
  }

  enter(field: View): void {
    if (field.tag !== this.field?.tag) {
      if (this.field) this.display.tell(this.field, 'topBlur');
      this.field = field;
      this.isTextSelected = Boolean(field.props.selectTextOnFocus);
      this.cursor = Infinity;
      this.display.tell(field, 'topFocus');
    }
    this.show(true);
  }

  /** Like a tap between two letters. */
  moveCursor(cursor: number): void {
    this.isTextSelected = false;
    this.putCursor(cursor);
  }

  /** Needs the field as it was last rendered, with its current text. */
  press(key: string, { props }: View): void {
    // Android selects the text again after each new layout of a focused field, which can happen before any key.
    const isReplaced = this.isTextSelected || props.selectTextOnFocus;
    const old = isReplaced ? '' : String(props.text ?? '');
    const text = old.slice(0, this.cursor) + key + old.slice(this.cursor);
    const cursor = Math.min(this.cursor, old.length) + key.length;
    const selection = { start: cursor, end: cursor };
    this.isTextSelected = false;
    this.changes += 1;
    if (this.field) this.display.tell(this.field, 'topChange', { text, selection, eventCount: this.changes });
    this.putCursor(cursor);
  }

  /** The field keeps the focus. */
  close(): void {
    this.show(false);
  }

  private putCursor(cursor: number): void {
    this.cursor = cursor;
    const selection = { start: cursor, end: cursor };
    if (this.field) this.display.tell(this.field, 'topSelectionChange', { selection });
  }

  private leave(): void {
    if (this.field) this.display.tell(this.field, 'topBlur');
    this.field = undefined;
    this.show(false);
  }

  private show(isOpen: boolean): void {
    if (isOpen === this.isOpen) return;
    this.isOpen = isOpen;
    const height = isOpen ? HEIGHT : 0;
    this.emit(isOpen ? 'keyboardDidShow' : 'keyboardDidHide', {
      endCoordinates: { screenX: 0, screenY: SCREEN.height - height, width: SCREEN.width, height },
      easing: 'keyboard',
      duration: 0,
    });
  }
}
