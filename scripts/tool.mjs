import { install } from './install.mjs';
import { start } from './shell.mjs';

// For commands that may be the first ones in a new clone: `node scripts/tool.mjs FOLDER COMMAND ...`
const [cwd, ...command] = process.argv.slice(2);
await install();
start(command.join(' '), { cwd, interactive: true });
