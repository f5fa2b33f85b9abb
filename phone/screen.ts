// Stands in for the native views. It keeps the tree that React draws, without a layout: each view is as large as its
// style says, or as the window.
import { fail } from './fail.ts';

type Props = Record<string, unknown>;
type Measured = (...numbers: number[]) => void;

/** What a view keeps when React replaces its node. */
interface View {
  tag: number;
  type: string;
  /** React's own object for the view, which its events name. */
  handle: object;
  parent?: View;
  isShown?: boolean;
}

/** A class, because React Native's animations would try to copy a plain object. */
export class Node {
  readonly view: View;
  readonly props: Props;
  readonly children: Node[];
  constructor(view: View, props: Props, children: Node[]) {
    this.view = view;
    this.props = props;
    this.children = children;
  }
}

export const window = { width: 390, height: 800 };
let shown: Node[] = [];
let listener: (handle: object, event: string, payload: object) => void;

const isText = (view?: View) => view?.type === 'RCTText' || view?.type === 'RCTVirtualText';

function sizeOf({ props }: Node) {
  const { width, height } = props;
  return {
    width: typeof width === 'number' ? width : window.width,
    height: typeof height === 'number' ? height : window.height,
  };
}

/** Sends an event of a view to the application. */
export const send = ({ view }: Node, event: string, payload: object = {}) =>
  setTimeout(() => listener(view.handle, event, { target: view.tag, ...payload }));

/** What native views tell the application when they appear. */
const firstEvents: Record<string, [event: string, payload: object]> = {
  RNCSafeAreaProvider: [
    'topInsetsChange',
    { insets: { top: 24, right: 0, bottom: 24, left: 0 }, frame: { x: 0, y: 0, ...window } },
  ],
  ViewManagerAdapter_ExpoCamera: ['topCameraReady', {}],
};

function show(node: Node, parent?: View) {
  const { view, props, children } = node;
  view.parent = parent;
  if (view.type === 'RCTRawText' && !isText(parent)) fail(`A text outside of a Text: "${props.text}"`);
  if (!view.isShown) {
    view.isShown = true;
    // Android's native view throws without this number, which the native module gives out at its start.
    if (view.type === 'RNGestureHandlerRootView' && props.moduleId === undefined) {
      fail('The first view of react-native-gesture-handler has no moduleId');
    }
    if (props.onLayout) send(node, 'topLayout', { layout: { x: 0, y: 0, ...sizeOf(node) } });
    const first = firstEvents[view.type];
    if (first) send(node, ...first);
  }
  for (const child of children) show(child, view);
}

const clone = ({ view, props }: Node, changed: Props, children: Node[]) =>
  new Node(view, { ...props, ...changed }, children);

const nothing = () => undefined;

/** Through these functions, React draws and measures. */
export const uiManager = {
  createNode: (tag: number, type: string, _root: number, props: Props | null, handle: object) =>
    new Node({ tag, type, handle }, props ?? {}, []),
  cloneNodeWithNewChildren: (node: Node, children: Node[] = []) => clone(node, {}, children),
  cloneNodeWithNewProps: (node: Node, props: Props) => clone(node, props, node.children),
  cloneNodeWithNewChildrenAndProps: (node: Node, ...[children, props]: [Node[], Props] | [Props]) =>
    props ? clone(node, props, children as Node[]) : clone(node, children as Props, []),
  appendChild: (node: Node, child: Node) => {
    node.children.push(child);
    return node;
  },
  createChildSet: () => [],
  appendChildToSet: (set: Node[], child: Node) => void set.push(child),
  completeRoot(_root: number, set: Node[]) {
    shown = set;
    for (const node of set) show(node);
  },
  registerEventHandler(handler: typeof listener) {
    listener = handler;
  },
  measure(node: Node, done: Measured) {
    const { width, height } = sizeOf(node);
    done(0, 0, width, height, 0, 0);
  },
  measureLayout(node: Node, _relative: Node, _failed: () => void, done: Measured) {
    const { width, height } = sizeOf(node);
    done(0, 0, width, height);
  },
  dispatchCommand: nothing,
  setNativeProps: nothing,
  setIsJSResponder: nothing,
  sendAccessibilityEvent: nothing,
  unstable_DefaultEventPriority: 0,
  unstable_DiscreteEventPriority: 1,
  unstable_ContinuousEventPriority: 2,
  unstable_IdleEventPriority: 3,
  unstable_getCurrentEventPriority: () => 0,
};

export const textOf = (node: Node): string =>
  node.view.type === 'RCTRawText' ? `${node.props.text}` : node.children.map(textOf).join('');

/** The nodes on the screen, the ones in front last. */
export const allNodes = (nodes = shown): Node[] => nodes.flatMap((node) => [node, ...allNodes(node.children)]);
