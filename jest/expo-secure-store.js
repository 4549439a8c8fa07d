// Kept outside the modules, for the same reason as the files of react-native-mmkv.
const items = (globalThis.secureItems ??= new Map());

exports.getItem = jest.fn(name => items.get(name) ?? null);
exports.setItem = jest.fn((name, value) => void items.set(name, value));
