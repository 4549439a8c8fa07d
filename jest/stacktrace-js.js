// For a native module jest-expo looks through the stack for the package that asks for it. Names of files do for that:
// the library would also read the source maps of all of them, which takes longer than loading most packages.
exports.getSync = () => {
  const { prepareStackTrace, stackTraceLimit } = Error;
  Error.stackTraceLimit = 10;
  Error.prepareStackTrace = (_, calls) => calls;
  const { stack } = new Error();
  Object.assign(Error, { prepareStackTrace, stackTraceLimit });
  return stack.map(call => ({ fileName: call.getFileName() ?? '' }));
};
