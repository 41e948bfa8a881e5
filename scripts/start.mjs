import { install } from './install.mjs';
import { start } from './shell.mjs';

// A phone reaches this machine's loopback through `adb reverse`; the emulator at 10.0.2.2.
await install();
start(`node tools/stand-in-server/src/main.ts --port ${process.env.PORT ?? 8080}`);
start('expo start', { cwd: 'app', interactive: true });
