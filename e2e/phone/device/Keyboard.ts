import { type Display, SCREEN, type View } from './Display';

const HEIGHT = 276;

/** The on-screen keyboard, and the field that it writes into. */
export class Keyboard {
  isOpen = false;
  private field: View | undefined;
  private isTextSelected = false;
  private changes = 0;

  constructor(
    private readonly display: Display,
    private readonly emit: (event: string, details: unknown) => void,
  ) {
    display.onCommand = (view, command) => {
      // The app hears of it once it has finished what it is at.
      if (command === 'focus') setTimeout(() => this.enter(view));
      if (command === 'blur' && view.tag === this.field?.tag) setTimeout(() => this.leave());
    };
  }

  enter(field: View): void {
    if (field.tag !== this.field?.tag) {
      if (this.field) this.display.tell(this.field, 'topBlur');
      this.field = field;
      this.isTextSelected = Boolean(field.props.selectTextOnFocus);
      this.display.tell(field, 'topFocus');
    }
    this.show(true);
  }

  /** Takes the field as it is drawn by now. */
  press(key: string, { props }: View): void {
    // Android selects again when a focused field is laid out anew. That can happen before any key.
    const isReplaced = this.isTextSelected || props.selectTextOnFocus;
    const text = (isReplaced ? '' : String(props.text ?? '')) + key;
    this.isTextSelected = false;
    this.changes += 1;
    if (this.field) this.display.tell(this.field, 'topChange', { text, eventCount: this.changes });
  }

  /** The field keeps the focus. */
  close(): void {
    this.show(false);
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
