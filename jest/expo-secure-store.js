// Kept outside the modules, for the same reason as the files of react-native-mmkv.
const items = (globalThis.secureItems ??= new Map());

/** The keychains whose key the phone can't read. The usual one has no name. */
exports.broken = new Set();

function place(name, { keychainService = '' } = {}) {
  if (!exports.broken.has(keychainService)) return `${keychainService}/${name}`;
  throw Object.assign(new Error('Could not decrypt the value'), { code: 'ERR_DECRYPT' });
}

exports.getItem = jest.fn((name, options) => items.get(place(name, options)) ?? null);
exports.setItem = jest.fn((name, value, options) => void items.set(place(name, options), value));
