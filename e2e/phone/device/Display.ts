import type { Native } from './engine';
import { type Box, placeViews } from './layout';

export const SCREEN = { x: 0, y: 0, width: 360, height: 800 };
export const INSETS = { top: 24, right: 0, bottom: 24, left: 0 };

export interface View {
  name: string;
  tag: number;
  props: Native;
  children: View[];
  /** React's handle of the view's component. Events are sent to it. */
  owner: unknown;
}

/** The events that a view sends as soon as it has been rendered. */
const FIRST_EVENTS: Record<string, [event: string, details: Native]> = {
  RNCSafeAreaProvider: ['topInsetsChange', { insets: INSETS, frame: SCREEN }],
  RCTModalHostView: ['topShow', {}],
};

/** Keeps the views that React Native renders, and sends it the same events about them as a phone. */
export class Display {
  views: View[] = [];
  private boxes = new Map<number, Box>();
  private dispatch: (owner: unknown, event: string, details: Native) => void = () => {};
  /** Called when a component sends its view a command, such as "focus". */
  onCommand: (view: View, command: string, details: unknown[]) => void = () => {};

  constructor(private readonly checkView: (name: string) => void) {}

  /** React Native creates and changes the views through this object. */
  readonly uiManager: Native = new Proxy(
    {
      createNode: (tag: number, name: string, _root: number, props: Native, owner: unknown): View => {
        this.checkView(name);
        return { name, tag, props: { ...props }, children: [], owner };
      },
      cloneNode: (view: View): View => ({ ...view }),
      cloneNodeWithNewChildren: (view: View, children: View[] = []): View => ({ ...view, children }),
      cloneNodeWithNewProps: (view: View, props: Native): View => ({
        ...view,
        props: { ...view.props, ...props },
      }),
      cloneNodeWithNewChildrenAndProps(view: View, one: View[] | Native, other?: Native): View {
        const [children, props] = Array.isArray(one) ? [one, other] : [[], one];
        return { ...view, children, props: { ...view.props, ...props } };
      },
      appendChild(parent: View, child: View) {
        parent.children = [...parent.children, child];
      },
      createChildSet: () => [],
      appendChildToSet: (children: View[], child: View) => void children.push(child),
      completeRoot: (_root: number, children: View[]) => this.draw(children),
      dispatchCommand: (view: View, command: string, details: unknown[]) =>
        this.onCommand(view, command, details),
      registerEventHandler: (dispatch: typeof this.dispatch) => (this.dispatch = dispatch),
      unstable_DefaultEventPriority: 32,
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 8,
      unstable_IdleEventPriority: 268435456,
      unstable_getCurrentEventPriority: () => 32,
    } as Native,
    { get: (own, name: string) => own[name] ?? (() => undefined) },
  );

  /** Components measure their views through this object. */
  readonly elements: Native = {
    linkRootNode: () => ({}),
    isConnected: () => true,
    getParentNode: () => null,
    getChildNodes: () => [],
    getBoundingClientRect: (view: View) => Object.values(this.boxOf(view)),
    measure: (view: View, tell: (...numbers: number[]) => void) => {
      const { x, y, width, height } = this.boxOf(view);
      tell(x, y, width, height, x, y);
    },
    measureInWindow: (view: View, tell: (...numbers: number[]) => void) =>
      tell(...Object.values(this.boxOf(view))),
  };

  /** Sends the app an event of a view. */
  tell({ tag, owner }: View, event: string, details: Native = {}): void {
    this.dispatch(owner, event, { target: tag, ...details });
  }

  private boxOf({ tag }: View): Box {
    return this.boxes.get(tag) ?? SCREEN;
  }

  private draw(views: View[]): void {
    this.views = views;
    const before = this.boxes;
    const placed = [...placeViews(views, SCREEN)];
    this.boxes = new Map(placed.map(([{ tag }, box]) => [tag, box]));
    // A phone sends these events after rendering, not during it.
    setTimeout(() => placed.forEach(([view, box]) => this.tellOf(view, box, before.get(view.tag))), 0);
  }

  private tellOf(view: View, box: Box, before: Box | undefined): void {
    const { name, props } = view;
    if (!before && FIRST_EVENTS[name]) this.tell(view, ...FIRST_EVENTS[name]);
    const hasMoved = (['x', 'y', 'width', 'height'] as const).some(side => box[side] !== before?.[side]);
    if (props.onLayout && hasMoved) this.tell(view, 'topLayout', { layout: box });
  }
}
