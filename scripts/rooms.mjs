import { dirname, relative, resolve } from 'node:path';

/** The rooms of src/, lowest first. Those in one line know nothing of each other. */
const FLOORS = [
  ['platform', 'client-library'],
  ['localization'],
  ['foundation'],
  ['state'],
  ['services'],
  ['navigation', 'analytics'],
  ['notifications'],
  ['hooks'],
  ['design-system'],
  ['components'],
  ['screens'],
  ['app'],
];

const SOURCE = resolve(import.meta.dirname, '../src');
const floorOf = room => FLOORS.findIndex(rooms => rooms.includes(room));

/** Why a file may not import another one; undefined when it may. Both are paths below src/. */
function findObstacle(file, imported) {
  const [own] = file.split('/');
  const [room] = imported.split('/');
  if (room === own) return undefined;
  if (imported.startsWith('../')) {
    return /^\.\.\/(sandbox|journeys|bench)/.test(imported)
      ? 'Only tests reach into the sandbox.'
      : undefined;
  }
  if (floorOf(room) >= floorOf(own))
    return `"${own}" imports nothing from "${room}": it stands below or beside it.`;
  if (own !== 'services' && imported.startsWith('client-library/services')) {
    return 'Only "services" makes calls. Take the function from services/calls/.';
  }
  return undefined;
}

/** Keeps each file to its own room and those below. Tests may import what they like. */
const order = {
  create(context) {
    const file = relative(SOURCE, context.filename);
    if (file.startsWith('..') || !file.includes('/') || /(\.test|\/testing)\.tsx?$/.test(file)) return {};

    const check = ({ source }) => {
      const name = source?.value;
      if (typeof name !== 'string' || !/^(@\/|\.)/.test(name)) return;
      const path = name.startsWith('@/')
        ? name.slice(2)
        : relative(SOURCE, resolve(SOURCE, dirname(file), name));
      const message = findObstacle(file, path);
      if (message) context.report({ node: source, message });
    };
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    };
  },
};

export default { meta: { name: 'rooms' }, rules: { order } };
