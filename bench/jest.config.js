const {
  projects: [app],
} = require('../jest.config');

// The app's own code runs here as in its unit tests, with a phone in memory.
module.exports = {
  ...app,
  displayName: 'bench',
  rootDir: '..',
  testMatch: ['<rootDir>/bench/script-thread.ts'],
  testTimeout: 600_000,
};
