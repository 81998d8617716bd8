export type Props = Record<string, unknown>;

/** A view as the app has described it to the native side. */
export class View {
  /** Animation libraries recognize a native view by this property. */
  readonly REANIMATED_MAGIC_KEY = true;

  constructor(
    readonly name: string,
    private readonly rendered: Props,
    readonly children: View[],
    /** React copies a view for each change. All copies share this object. */
    readonly identity: { tag: number; instance: unknown; animated?: Props },
  ) {}

  /** Animations replace what React has rendered. */
  get props(): Props {
    const { animated } = this.identity;
    return animated ? { ...this.rendered, ...animated } : this.rendered;
  }

  copy(props: Props | null = {}, children: View[] = []) {
    return new View(this.name, { ...this.rendered, ...props }, children, this.identity);
  }
}

export const wordsOf = ({ props, children }: View): string =>
  String(props.text ?? '') + children.map(wordsOf).join('');

/** The native views of a kind, such as "RNCWebView". */
export const viewsOfKind = (kind: string, views: View[]): View[] =>
  views.flatMap((view) => (view.name === kind ? [view] : viewsOfKind(kind, view.children)));

export const isHidden = ({ props }: View) =>
  props.display === 'none' ||
  props.activityState === 0 ||
  props.importantForAccessibility === 'no-hide-descendants';

/** Finds the present copy of a view, and the view around it. */
export type Tree = Map<View['identity'], { view: View; parent?: View }>;

function addTo(tree: Tree, view: View, parent?: View): Tree {
  tree.set(view.identity, { view, parent });
  for (const child of view.children) addTo(tree, child, view);
  return tree;
}

export const treeOf = (views: View[]) =>
  views.reduce((tree, view) => addTo(tree, view), new Map() as Tree);
