/** Takes the app's log out of the output of files that pass. Warnings and errors stay, and a file that runs alone tells all. */
module.exports = class QuietReporter {
  onTestFileResult(_, result) {
    if (result.numFailingTests > 0 || result.testExecError) return;
    const rest = result.console?.filter(({ type }) => type !== 'log');
    result.console = rest?.length ? rest : undefined;
  }
};
