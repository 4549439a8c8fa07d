// Kept outside the modules, for the same reason as the files of react-native-mmkv.
const items = (globalThis.secureItems ??= new Map());

exports.getItem = name => items.get(name) ?? null;
exports.setItem = (name, value) => void items.set(name, value);
exports.deleteItemAsync = async name => void items.delete(name);
