/** What these give can change at any time, and no component hears of it. */
const READERS =
  /^(globalState|getStorage(Boolean|String|Array)|getRegionCode|isRentalSavedLocally|getSavedRentalDetail)$/;

/** Whether a component or a hook does it while drawing, and not in a function that runs later. */
function isDrawing({ parent }) {
  while (parent && !/Function/.test(parent.type)) parent = parent.parent;
  if (!parent) return false;
  const place = parent.parent;
  // What is called on the spot the compiler takes apart, as if it stood around it.
  if (place.callee === parent || place.callee?.name === 'useMemo') return isDrawing(place);
  return /^(use)?[A-Z]/.test(parent.id?.name ?? place.id?.name);
}

/** Keeps components from reading what they would never see change. */
const noReads = {
  create(context) {
    if (/\.test\.tsx?$/.test(context.filename)) return {};
    return {
      CallExpression(call) {
        const { name } = call.callee;
        if (!READERS.test(name) || !isDrawing(call)) return;
        const message = `The compiler keeps the first answer of ${name}() for all later drawings. Use a hook.`;
        context.report({ node: call, message });
      },
    };
  },
};

export default { meta: { name: 'drawing' }, rules: { 'no-reads': noReads } };
