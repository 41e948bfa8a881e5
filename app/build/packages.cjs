const { existsSync } = require('node:fs');
const { dependencies } = require('../package.json');

/** The packages of this repository that the app is made of. */
module.exports = Object.keys(dependencies).filter(
  (name) =>
    name.startsWith('@yav/') &&
    existsSync(`${__dirname}/../../packages/${name.slice('@yav/'.length)}/src/index.ts`),
);
