/*
 * Builds a tree of Yoga nodes that mirrors the page's elements, and returns the boxes that Yoga
 * computes for them. Each element's style is copied to its node, and texts are measured by the
 * browser, since Yoga can't do that itself. The layout is calculated once for the whole tree. Only
 * then are the boxes read, and the nodes are freed last. The bench for measuring texts has to be
 * in the document for as long as the calculation runs.
 */
import {
  Align,
  Direction,
  Display,
  Edge,
  FlexDirection,
  Gutter,
  Justify,
  loadYoga,
  MeasureMode,
  type Node,
  Overflow,
  PositionType,
  Wrap,
} from 'yoga-layout/load';

/** An element with the box that the phone's engine gives it. */
export interface LaidOut {
  element: HTMLElement;
  isText: boolean;
  box: { left: number; top: number; width: number; height: number };
  children: LaidOut[];
}

/**
 * The module, and with it whatever imports it, finishes loading only when Yoga is ready. That is
 * why the page's global function can appear some time after the script was added.
 */
const yoga = await loadYoga();

/**
 * A keyword that is missing from one of these tables, such as "normal", gets the default that
 * applyStyle names after "??".
 */
const DIRECTIONS: Record<string, FlexDirection> = {
  row: FlexDirection.Row,
  'row-reverse': FlexDirection.RowReverse,
  column: FlexDirection.Column,
  'column-reverse': FlexDirection.ColumnReverse,
};
const ALIGNMENTS: Record<string, Align> = {
  'flex-start': Align.FlexStart,
  center: Align.Center,
  'flex-end': Align.FlexEnd,
  stretch: Align.Stretch,
  baseline: Align.Baseline,
  'space-between': Align.SpaceBetween,
  'space-around': Align.SpaceAround,
};
const JUSTIFICATIONS: Record<string, Justify> = {
  'flex-end': Justify.FlexEnd,
  center: Justify.Center,
  'space-between': Justify.SpaceBetween,
  'space-around': Justify.SpaceAround,
  'space-evenly': Justify.SpaceEvenly,
};
const SIDES = { left: Edge.Left, top: Edge.Top, right: Edge.Right, bottom: Edge.Bottom };

/** Elements with a size of their own. Their children aren't laid out. */
const FILLED = ['svg', 'input', 'textarea', 'img', 'canvas', 'video', 'iframe'];

/** On a phone, a text shrinks only if its style says so. A browser lets every text shrink. */
const shrinkingSelectors = [...document.styleSheets]
  .flatMap((sheet) => [...sheet.cssRules])
  .filter((rule) => rule instanceof CSSStyleRule && rule.style.flexShrink !== '')
  .map((rule) => (rule as CSSStyleRule).selectorText);
/**
 * The computed style can't tell this, because it holds 1 both for a text whose style asks for it
 * and for one left at the browser's default. So the selectors of the rules that set it are matched
 * instead.
 */
const mayShrink = (element: Element) => shrinkingSelectors.some((one) => element.matches(one));

/** The size that the browser gave an element, before any transform. */
export function sizeOf(element: Element) {
  const { width, height } = getComputedStyle(element);
  return { width: Number.parseFloat(width), height: Number.parseFloat(height) };
}

/** An invisible element in which texts are measured without the styles that position them. */
const bench = document.createElement('div');
// Hidden by visibility, because an element without display has no size to measure. The great width
// keeps the bench itself from wrapping a text that Yoga measures without a limit.
bench.style.cssText = 'position:absolute;visibility:hidden;left:0;top:0;width:4000px';

/**
 * Returns the function that Yoga calls, perhaps several times, with the width on offer. The clone
 * loses its margin, padding and border because Yoga adds those from the node.
 */
function textMeasure(element: HTMLElement) {
  const text = element.cloneNode(true) as HTMLElement;
  // A limit on the number of lines works only with a -webkit-box display, so such a text gets the
  // inline form of it, which still shrinks to its content.
  const isClamped = getComputedStyle(element).display === '-webkit-box';
  text.style.cssText += `;position:static;margin:0;padding:0;border:0;flex:none;
    width:auto;height:auto;min-width:0;min-height:0;max-height:none;transform:none;
    display:${isClamped ? '-webkit-inline-box' : 'inline-block'}`;
  return (width: number, mode: MeasureMode) => {
    // The slight surplus keeps a text from wrapping when it is offered its own width again after
    // rounding.
    text.style.maxWidth = mode === MeasureMode.Undefined ? 'none' : `${width + 0.02}px`;
    text.style.width = mode === MeasureMode.Exactly ? `${width}px` : 'auto';
    bench.append(text);
    const size = text.getBoundingClientRect();
    text.remove();
    // Rounded up to hundredths, so 83.214 becomes 83.22 and the box is never narrower than its
    // text.
    return { width: Math.ceil(size.width * 100) / 100, height: size.height };
  };
}

type Length = number | 'auto' | `${number}%` | undefined;

function lengthOf(style: StylePropertyMapReadOnly, property: string): Length {
  const value = style.get(property);
  // Keywords other than auto, and sums that mix units, give undefined, so the property stays
  // unset. A value of 50% becomes the string "50%", and 12px becomes the number 12.
  if (!(value instanceof CSSUnitValue)) return String(value) === 'auto' ? 'auto' : undefined;
  return value.unit === 'percent' ? `${value.value}%` : value.value;
}
/**
 * For properties on which auto means that nothing is set.
 */
const fixed = (length: Length) => (length === 'auto' ? undefined : length);

function applyStyle(node: Node, element: HTMLElement) {
  // This map keeps auto and percentages, while getComputedStyle gives the width in pixels that the
  // browser has already worked out. With those pixels, Yoga would only repeat the browser's
  // layout.
  const style = element.computedStyleMap();
  const drawn = getComputedStyle(element);
  const keyword = (property: string) => String(style.get(property));
  const length = (property: string) => lengthOf(style, property);

  node.setDisplay(keyword('display') === 'none' ? Display.None : Display.Flex);
  node.setPositionType(
    /absolute|fixed/.test(keyword('position')) ? PositionType.Absolute : PositionType.Relative,
  );
  node.setFlexDirection(DIRECTIONS[keyword('flex-direction')] ?? FlexDirection.Column);
  node.setFlexWrap(keyword('flex-wrap') === 'wrap' ? Wrap.Wrap : Wrap.NoWrap);
  node.setAlignItems(ALIGNMENTS[keyword('align-items')] ?? Align.Stretch);
  node.setAlignSelf(ALIGNMENTS[keyword('align-self')] ?? Align.Auto);
  node.setAlignContent(ALIGNMENTS[keyword('align-content')] ?? Align.FlexStart);
  node.setJustifyContent(JUSTIFICATIONS[keyword('justify-content')] ?? Justify.FlexStart);
  node.setFlexGrow(Number(keyword('flex-grow')));
  node.setFlexShrink(Number(keyword('flex-shrink')));
  node.setFlexBasis(length('flex-basis'));
  node.setWidth(length('width'));
  node.setHeight(length('height'));
  node.setMinWidth(fixed(length('min-width')));
  node.setMinHeight(fixed(length('min-height')));
  node.setMaxWidth(fixed(length('max-width')));
  node.setMaxHeight(fixed(length('max-height')));
  node.setGap(Gutter.Column, fixed(length('column-gap')));
  node.setGap(Gutter.Row, fixed(length('row-gap')));
  for (const [side, edge] of Object.entries(SIDES)) {
    node.setMargin(edge, length(`margin-${side}`));
    node.setPadding(edge, fixed(length(`padding-${side}`)));
    node.setBorder(edge, Number.parseFloat(drawn.getPropertyValue(`border-${side}-width`)));
    node.setPosition(edge, fixed(length(side)));
  }
  // "16 / 9" gives 16 and 9, so about 1.78. A lone number is divided by 1, and "auto" has no
  // digits, so no ratio is set.
  const [width, height = 1] = keyword('aspect-ratio').match(/[\d.]+/g) ?? [];
  if (width) node.setAspectRatio(Number(width) / Number(height));
  const scrolls = /auto|scroll/.test(keyword('overflow-x') + keyword('overflow-y'));
  if (scrolls) node.setOverflow(Overflow.Scroll);
}

interface Branch {
  node: Node;
  finish: () => LaidOut;
}

/**
 * Yoga allows a measure function only on a node without children, so texts and filled elements
 * become leaves, whatever they contain.
 */
function branchOf(element: HTMLElement): Branch {
  const node = yoga.Node.create();
  const isFilled = FILLED.includes(element.tagName.toLowerCase());
  const isText = !isFilled && !/flex|none/.test(getComputedStyle(element).display);
  applyStyle(node, element);

  let children: Branch[] = [];
  if (isText) {
    // Must follow applyStyle, which has just set the browser's value.
    if (!mayShrink(element)) node.setFlexShrink(0);
    node.setMeasureFunc(textMeasure(element));
  } else if (isFilled) {
    const size = sizeOf(element);
    node.setMeasureFunc(() => size);
  } else {
    children = [...element.children]
      .filter((child) => !['STYLE', 'SCRIPT'].includes(child.tagName))
      .map((child) => branchOf(child as HTMLElement));
    children.forEach((child, index) => {
      node.insertChild(child.node, index);
    });
  }
  return {
    node,
    // Called only after the layout was calculated, because the nodes have no boxes before that.
    finish: () => ({
      element,
      isText,
      box: node.getComputedLayout(),
      children: children.map((child) => child.finish()),
    }),
  };
}

/** Lays out everything inside an element as a phone would. */
export function layOut(root: HTMLElement): LaidOut {
  document.body.append(bench);
  const { width, height } = root.getBoundingClientRect();
  const { node, finish } = branchOf(root);
  // These three override what applyStyle took from the root's own style, so both engines start
  // from the same outer box.
  node.setPositionType(PositionType.Relative);
  node.setWidth(width);
  node.setHeight(height);
  node.calculateLayout(width, height, Direction.LTR);
  const result = finish();
  // Nodes live in Yoga's own memory, which the garbage collector doesn't clear. The boxes must
  // have been read by now.
  node.freeRecursive();
  bench.remove();
  return result;
}
