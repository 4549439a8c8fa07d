/** A session for which the server has no length has no end. That is not the same as an answer that tells none. */
const tellsByNull = new Set(['timeout', 'session_timeout']);

/**
 * Takes out of an answer, in place, all that the server sends as null. Servers write a missing list or record that way,
 * too, and for what is missing everybody who reads an answer is prepared.
 */
export function dropNulls<Answer>(answer: Answer): Answer {
  if (Array.isArray(answer)) dropFromList(answer);
  else if (typeof answer === 'object' && answer !== null) dropFromRecord(answer as Record<string, unknown>);
  return answer;
}

function dropFromList(items: unknown[]): void {
  for (let index = items.length - 1; index >= 0; index -= 1) {
    if (items[index] === null) items.splice(index, 1);
    else dropNulls(items[index]);
  }
}

function dropFromRecord(record: Record<string, unknown>): void {
  for (const name of Object.keys(record)) {
    if (record[name] !== null) dropNulls(record[name]);
    else if (!tellsByNull.has(name)) delete record[name];
  }
}
