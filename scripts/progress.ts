/** Tells on one line of the terminal how far something is. In a file, say, each quarter gets a line of its own. */
export function showProgress(title: string) {
  const { stdout } = process;
  let quarters = 0;
  const write = (text: string) => stdout.write(stdout.isTTY ? `\r\u001B[K${text}` : `${text}\n`);
  write(title);
  return {
    show(done: number, total: number): void {
      const reached = Math.floor((4 * done) / total);
      if (stdout.isTTY || reached > quarters) write(`${title} ${Math.floor((100 * done) / total)} %`);
      quarters = reached;
    },
    /** Leaves an empty line in the terminal, for what comes next. */
    end(): void {
      if (stdout.isTTY) write('');
    },
  };
}

export type Progress = ReturnType<typeof showProgress>;
