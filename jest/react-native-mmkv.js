// Kept outside the modules: like a phone's files it is still there when a test loads the app afresh.
const files = (globalThis.mmkvFiles ??= new Map());

exports.createMMKV = ({ id, encryptionKey }) => {
  const file = files.get(id) ?? { encryptionKey, values: new Map() };
  files.set(id, file);
  if (file.encryptionKey !== encryptionKey) throw new Error(`The data of "${id}" don't open with this key.`);
  const { values } = file;
  return {
    getString: key => values.get(key),
    set: (key, value) => void values.set(key, value),
    remove: key => values.delete(key),
    clearAll: () => values.clear(),
  };
};

exports.deleteMMKV = id => files.delete(id);
