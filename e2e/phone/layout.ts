import type { Tree, View } from './view';

export const WINDOW = { x: 0, y: 0, width: 411, height: 891 };
const LINE = 40;

const isScroller = ({ name }: View) => name.endsWith('ScrollView');

/** Whether a scroll view scrolls up and down. */
export const scrollsPage = (view: View) => view.name === 'RCTScrollView';

const holdsList = (view: View): boolean => isScroller(view) || view.children.some(holdsList);

const linesIn = ({ name, children }: View): number =>
  name === 'RCTText' ? 1 : children.reduce((sum, child) => sum + linesIn(child), 0);

/** The height of a view in a column of views. Each text has one line. */
function heightInColumn({ name, props, children }: View): number {
  if (props.display === 'none' || props.position === 'absolute') return 0;
  if (typeof props.height === 'number') return props.height;
  if (name === 'RCTText') return LINE;
  const heights = children.map(heightInColumn);
  const height =
    props.flexDirection === 'row'
      ? Math.max(0, ...heights)
      : heights.reduce((sum, one) => sum + one, 0);
  return Math.max(height, Number(props.minHeight ?? 0));
}

/** The height of everything above and below a view, such as notices and the tabs. */
function heightAround(view: View, tree: Tree): number {
  const parent = tree.get(view.identity)?.parent;
  if (!parent) return 0;
  const isInColumn = parent.props.flexDirection !== 'row' && view.props.position !== 'absolute';
  const others = parent.children.filter(({ identity }) => isInColumn && identity !== view.identity);
  return others.map(heightInColumn).reduce((sum, one) => sum + one, heightAround(parent, tree));
}

/** The height of the visible part of a page, which gets what the views around it don't need. */
export const heightOfPage = (page: View, tree: Tree) =>
  Math.max(LINE, WINDOW.height - heightAround(page, tree));

/** Everything that a view scrolls. */
export const contentHeight = ({ children }: View) =>
  children.reduce((sum, child) => sum + heightInColumn(child), 0);

/** The distance from the top of a view to one of its children, if the view isn't scrolled. */
export function topInside(parent: View, child: View): number {
  if (child.props.position === 'absolute') return Number(child.props.top ?? 0);
  if (parent.props.flexDirection === 'row') return 0;
  const index = parent.children.findIndex(({ identity }) => identity === child.identity);
  return parent.children.slice(0, index).reduce((sum, one) => sum + heightInColumn(one), 0);
}

/**
 * A rough estimate in place of a real layout. Each view is as wide as the window, and as high as
 * its texts need. Lists use the height of their rows to decide how many to draw.
 */
export function sizeOf(view: View, tree: Tree) {
  if (view.name === 'RCTVirtualText') return { width: 0, height: 0 };
  const { width } = WINDOW;
  const parent = tree.get(view.identity)?.parent;
  if (scrollsPage(view)) return { width, height: heightOfPage(view, tree) };
  if (parent && scrollsPage(parent)) return { width, height: heightInColumn(view) };
  const height = holdsList(view) ? WINDOW.height : Math.max(1, linesIn(view)) * LINE;
  return { width, height };
}
