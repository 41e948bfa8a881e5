/*
 * Starts the server from the command line: options are read and checked, the server is started
 * with them, and its address is printed. A failure in either step lands in the same catch, which
 * prints one line and ends the process with code 1.
 */
import { parseArgs } from 'node:util';
import { startStandInServer } from './startStandInServer.ts';

const usage = `Stand-in server of the YAV mobile app, for development and tests only.
It holds sample data in memory and answers this computer only.

  --port N         port (PORT, else 8090; 0 takes any free one)
  --web DIR        folder of the app's web build, served from the same address
  --deliveries N   customer deliveries to add for measuring
  --quiet          don't list the requests`;

function readOptions() {
  // An unknown option makes parseArgs throw. A given --port wins over PORT, which is only the
  // default.
  const { values } = parseArgs({
    options: {
      port: { type: 'string', default: process.env.PORT ?? '8090' },
      web: { type: 'string' },
      deliveries: { type: 'string', default: '0' },
      quiet: { type: 'boolean', default: false },
      help: { type: 'boolean', default: false },
    },
  });
  // Handled before the checks below, so --help works even beside a wrong port.
  if (values.help) {
    console.log(usage);
    process.exit(0);
  }
  const [port, bulkDeliveries] = [Number(values.port), Number(values.deliveries)];
  // Number turns "80a" into NaN, which isInteger refuses, as it does 80.5.
  if (!Number.isInteger(port) || port < 0 || port > 65_535) {
    throw new Error(`"${values.port}" is no port.`);
  }
  if (!Number.isInteger(bulkDeliveries) || bulkDeliveries < 0) {
    throw new Error(`"${values.deliveries}" is no number of deliveries.`);
  }
  return { port, bulkDeliveries, webRoot: values.web, quiet: values.quiet };
}

try {
  const { url } = await startStandInServer(readOptions());
  console.log(`Stand-in server on ${url} (user "demo", password "demo").`);
  console.log(
    'For development only: it answers this computer and forgets everything when it ends.',
  );
} catch (error) {
  const { code, port, message } = error as NodeJS.ErrnoException & { port?: number };
  // Errors thrown by readOptions have their own message, which is printed as it is.
  const isBusy = code === 'EADDRINUSE';
  console.error(isBusy ? `Port ${port} is in use: set PORT to another one.` : message);
  process.exit(1);
}
