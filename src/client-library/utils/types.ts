/** What kind of value something is. */
export function types(value: unknown) {
  return {
    isDefined: value !== undefined,
    isBoolean: typeof value === 'boolean',
    isString: typeof value === 'string',
    /** Neither a list nor null. */
    isObject: typeof value === 'object' && value !== null && !Array.isArray(value),
    isNull: value === null,
    isNumber: typeof value === 'number',
    isFunction: typeof value === 'function',
    isArray: Array.isArray(value),
  };
}
