// The published set as one file beside the code, for icons that are not among the common ones.
// The bundler takes an .svg for a picture, and refuses one that has no size: hence the other name.
const fs = require('node:fs');
const path = require('node:path');

const folder = path.join(__dirname, '../assets/generated');

module.exports = () => {
  fs.mkdirSync(folder, { recursive: true });
  fs.copyFileSync(
    require.resolve('bootstrap-icons/bootstrap-icons.svg'),
    path.join(folder, 'icons.html'),
  );
};
