// The nodes of a phone's screen: what they are, what they say, and which of them show.
export const isText = ({ name }) => name === 'RCTText';
export const isField = ({ name }) => name.includes('TextInput');
export const isControl = ({ name, props }) =>
  name === 'RCTView' && props.accessible === true && props.focusable === true;

const textOf = (node) => node.props.text ?? node.children.map(textOf).join('');
/** Icons are letters of a font of their own. */
const plain = (text) =>
  text
    .replace(/\p{Co}/gu, '')
    .replace(/\s+/g, ' ')
    .trim();
export const wordsOf = (node) => plain(textOf(node));
/** By what a member or their screen reader knows it. */
export const nameOf = (node) =>
  plain(node.props.accessibilityLabel ?? (textOf(node) || (node.props.placeholder ?? '')));

const isHidden = ({ props }) => props.display === 'none' || props.activityState === 0;

/** Of screens that lie above each other the last one shows. */
const shownOf = ({ name, children }) => (name === 'RNSScreenStack' ? children.slice(-1) : children);

/**
 * Drawers and dialogs stand elsewhere than in the code: this gives the children that a node has on the screen. A host holds
 * those of each portal in a `Teleported` box of its own.
 */
export function childrenOnScreen(screen) {
  const hosts = new Map();
  const visit = (node) => {
    if (isHidden(node)) return;
    const { hostName } = node.props;
    if (node.name === 'PortalView') {
      const box = { name: 'Teleported', tag: `from ${node.tag}`, portal: node.tag, props: {}, children: node.children };
      hosts.set(hostName, [...(hosts.get(hostName) ?? []), box]);
    }
    shownOf(node).forEach(visit);
  };
  visit(screen);
  return (node) => {
    if (isHidden(node) || node.name === 'PortalView' || isText(node) || isField(node)) return [];
    return node.name === 'PortalHostView' ? (hosts.get(node.props.name) ?? []) : shownOf(node);
  };
}
