const { dependencies } = require('../package.json');

/** The packages of this repository that the app is made of. */
module.exports = Object.keys(dependencies).filter((name) => name.startsWith('@yav/'));
