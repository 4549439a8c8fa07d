/**
 * A lint rule that reports JSX elements whose name marks them as scrolling, unless they spread
 * `tapsOnList`.
 */
const SCROLLS = /Scroll(View)?$|^(Flat|Section|Flash|Virtualized)List$/;

/** Keeps what scrolls from passing for a button: see `tapsOnList`. */
const tellTaps = {
  create(context) {
    if (/\.test\.tsx?$/.test(context.filename)) return {};
    return {
      JSXOpeningElement(element) {
        // Also of `Animated.FlatList`.
        const name = element.name.property?.name ?? element.name.name;
        // Only a spread has an `argument`, and its name must match exactly: `{...tapsOnList}`
        // passes, an attribute `tapsOnList={...}` doesn't.
        if (!SCROLLS.test(name) || element.attributes.some(({ argument }) => argument?.name === 'tapsOnList'))
          return;
        const message = `${name} takes touches that press nothing. Give it {...tapsOnList} of "@/platform/taps".`;
        context.report({ node: element, message });
      },
    };
  },
};

export default { meta: { name: 'lists' }, rules: { 'tell-taps': tellTaps } };
